using System.Numerics;

namespace Fenggu.Engine;

/// <summary>Sparks, snow, petals: born anywhere in the node's box, flying and fading. Ranges are (least, most).</summary>
public class Particles : Node
{
    readonly List<Particle> alive = [];
    float owed;

    /// <summary>None draws dots.</summary>
    public string? Picture { get; set; }
    public Color Color { get; set; } = Color.White;
    public Color? EndColor { get; set; }

    /// <summary>Births a second; 0 for bursts only.</summary>
    public float Rate { get; set; }
    public (float Min, float Max) Lifetime { get; set; } = (0.5f, 1);
    public (float Min, float Max) Speed { get; set; } = (100, 300);

    /// <summary>Degrees clockwise from the right: 90 is down.</summary>
    public (float Min, float Max) Direction { get; set; } = (0, 360);
    public (float Min, float Max) Diameter { get; set; } = (8, 16);

    /// <summary>Degrees a second.</summary>
    public (float Min, float Max) Spin { get; set; }
    public Vector2 Gravity { get; set; }

    /// <summary>For a single burst: the node goes when its last particle has.</summary>
    public bool DestroyWhenDone { get; set; }

    public int Count => alive.Count;

    public void Burst(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Roll(Direction)));
            var birthplace = Size * new Vector2(Roll((0, 1)), Roll((0, 1)));
            alive.Add(new(birthplace, new Vector2(cos, sin) * Roll(Speed), Roll(Lifetime), Roll(Diameter), Roll(Spin)));
        }
    }

    protected internal override void OnFrame(float seconds)
    {
        if (alive.Count > 0) Redraw();
        foreach (var particle in alive) particle.Age += seconds;
        alive.RemoveAll(particle => particle.Age >= particle.Lifetime);
        owed += Rate * seconds;
        Burst((int)owed);
        owed %= 1;
        if (DestroyWhenDone && Rate == 0 && alive.Count == 0) Destroy();
    }

    protected override void Draw(ICanvas canvas)
    {
        foreach (var particle in alive)
        {
            var age = particle.Age;
            var part = age / particle.Lifetime;
            var place = particle.Birthplace + particle.Velocity * age + Gravity * age * age / 2;
            var box = Rect.Around(Vector2.Zero, new(particle.Diameter));
            var color = Color.Lerp(Color, EndColor ?? Color, part);
            var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Spin * age));
            canvas.Push(turn * Matrix3x2.CreateTranslation(place), opacity: Math.Min(1, 3 * (1 - part)));
            if (Picture == null) canvas.DrawBox(box, color, particle.Diameter / 2);
            else canvas.DrawPicture(Picture, box, new(Fit.Contain, color));
            canvas.Pop();
        }
    }

    static float Roll((float Min, float Max) range) => Looks.Range(range.Min, range.Max);

    sealed record Particle(Vector2 Birthplace, Vector2 Velocity, float Lifetime, float Diameter, float Spin)
    {
        public float Age { get; set; }
    }
}
