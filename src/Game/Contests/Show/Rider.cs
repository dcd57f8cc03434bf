namespace Fenggu.Game;

/// <summary>A person on horseback, with his own face and colours. His position is where the hooves meet the ground.</summary>
public class Rider : Node
{
    public const string Unarmed = "无";
    const float StridesASecond = 13;

    /// <summary>The frames reach so far around the hooves, in the painter's units.</summary>
    static readonly Rect View = new(-210, -340, 420, 356);
    static readonly string[] Strides = ["0", "1", "2", "3"];

    readonly string look;
    readonly Rect box;
    readonly string[] framesToCome;
    Job? gallop;

    /// <param name="weapon">As the items' pictures name it; any other word gives him the weapon of his portrait.</param>
    /// <param name="poses">The frames he will need besides resting and galloping.</param>
    public Rider(M_S_WuJiang person, string weapon, BaoWuColor coat, float scale, params string[] poses)
    {
        look = $"{weapon}/{coat}/{person.TouXiang().Split('/')[^1]}";
        box = new(View.TopLeft * scale, View.Size * scale);
        framesToCome = [.. Strides.Append("Rest").Concat(poses).Select(PathOf)];
    }

    public bool FacesLeft { get; set => Repaint(ref field, value); }

    string Frame { get; set => Repaint(ref field, value); } = "Rest";

    public void Hold(string frame)
    {
        gallop?.Stop();
        Frame = frame;
    }

    public void Gallop()
    {
        if (gallop is { IsRunning: true }) return;
        var stride = Looks.Below(Strides.Length);
        Frame = Strides[stride];
        gallop = Every(1 / StridesASecond, () =>
        {
            stride = (stride + 1) % Strides.Length;
            Frame = Strides[stride];
        });
    }

    protected override void Draw(ICanvas canvas)
    {
        canvas.DrawPicture(PathOf(Frame), box, new(FlipX: FacesLeft) { StandIn = PathOf("Rest") });
        foreach (var path in framesToCome) canvas.PaintAhead(path, box.Size);
    }

    string PathOf(string frame) => $"Texture/Champion/{frame}/{look}";
}
