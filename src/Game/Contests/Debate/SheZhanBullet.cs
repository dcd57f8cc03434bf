namespace Fenggu.Game;

/// <summary>A virtue's character that flies at an argument of the other side, with a trail of ink.</summary>
sealed class SheZhanBullet : Node
{
    public const float FlightSeconds = 0.4f;
    const int TrailPoints = 10;
    const float TrailLength = 0.35f, Scatter = 50;

    static readonly string[] texts = ["仁", "义", "礼", "智", "信", "忠", "孝", "廉", "勇", "诚", "勤", "雅", "和"];

    readonly Text character = Sides.Brush(Looks.Pick(texts), Looks.Range(110, 130));
    readonly Color ink;
    Func<float, Vector2> course = _ => default;

    public SheZhanBullet(bool isPlayer)
    {
        ink = Sides.ColorOf(isPlayer);
        character.Outline = ink;
        Add(character.At(0, 0, Anchor.Center));
    }

    float Flown { get; set => Repaint(ref field, value); }

    public void Shot(Vector2 startposition, Vector2 position)
    {
        startposition += new Vector2(Looks.Range(-Scatter, Scatter), Looks.Range(-Scatter, Scatter));
        var rise = Looks.Range(200, 900);
        course = t => Vector2.Lerp(startposition, position, t) - new Vector2(0, rise * t * (1 - t));
        character.Position = startposition;
        character.Rotation = Looks.Range(0, 180);
        character.RotateTo(Looks.Range(0, 360), FlightSeconds);
        Animate(FlightSeconds, FlyTo).Eased(Ease.Linear).Then(Destroy);
    }

    void FlyTo(float part)
    {
        Flown = part;
        character.Position = course(part);
    }

    protected override void Draw(ICanvas canvas)
    {
        var outline = new Vector2[2 * TrailPoints];
        for (var point = 0; point < TrailPoints; point++)
        {
            var share = point / (TrailPoints - 1f);
            var place = course(Math.Max(0, Flown - TrailLength * (1 - share)));
            var half = new Vector2(0, 30 * share);
            (outline[point], outline[^(point + 1)]) = (place - half, place + half);
        }
        canvas.DrawPolygon(outline, ink.WithAlpha(0.55f));
    }
}

/// <summary>The ring of light around an argument that acts.</summary>
sealed class SheZhanHalo : Box
{
    const float Seconds = 0.5f, Diameter = 230;

    public SheZhanHalo(Vector2 place) : base(Color.Clear, Diameter / 2)
    {
        Edge = Color.White;
        EdgeWidth = 8;
        this.Sized(Diameter, Diameter).At(place, Anchor.Center);
        ScaleTo(2, Seconds);
        FadeTo(0, Seconds).Eased(Ease.In).Then(Destroy);
    }
}
