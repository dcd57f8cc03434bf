namespace Fenggu.Game;

/// <summary>The course from the side, rolling past beneath the leading horse.</summary>
sealed class RaceTrack : Stack
{
    const string Scenery = "Texture/Background/Race";
    const float Length = 11_500, StartX = 520, LeaderX = 1650, FinishX = 1900, Nose = 215, WidestGap = 1400;

    SaoMaHorse? horse1, horse2;

    /// <summary>How far the view has moved along the course.</summary>
    float Scroll { get; set => Repaint(ref field, value); }

    public void LineUp(SaoMaHorse player, SaoMaHorse enemy)
    {
        DestroyChildren();
        Add(horse2 = enemy, horse1 = player);
        Show(0, 0);
    }

    /// <summary>A horse far behind is drawn nearer than it is, so that both stay in view.</summary>
    public void Show(float playerShare, float enemyShare)
    {
        var lead = Math.Max(playerShare, enemyShare) * Length;
        Scroll = Math.Clamp(lead - (LeaderX - StartX), 0, Length - (FinishX - StartX));
        float X(float share) => StartX + lead - Scroll - WidestGap * MathF.Tanh((lead - share * Length) / WidestGap);
        horse1!.MoveOn(X(playerShare), playerShare, isAhead: playerShare > enemyShare);
        horse2!.MoveOn(X(enemyShare), enemyShare, isAhead: enemyShare > playerShare);
    }

    protected override void Draw(ICanvas canvas)
    {
        // Every other copy is mirrored, so that their edges meet.
        var width = Stage.Canvas.Width;
        for (var copy = (int)(Scroll / width); copy * width < Scroll + width; copy++)
            canvas.DrawPicture(Scenery, Stage.Canvas with { X = copy * width - Scroll }, new(FlipX: copy % 2 == 1));
        Mark(canvas, StartX + Nose - Scroll, Theme.Cream);
        Mark(canvas, StartX + Nose + Length - Scroll, Theme.Vermilion);
    }

    static void Mark(ICanvas canvas, float x, Color color)
    {
        canvas.DrawLine([new(x, 785), new(x, 1345)], color.WithAlpha(0.85f), 18);
        canvas.DrawLine([new(x, 785), new(x, 400)], Theme.Ebony, 10);
        canvas.DrawPolygon([new(x, 400), new(x + 220, 470), new(x, 560)], color);
        canvas.DrawLine([new(x, 400), new(x + 220, 470), new(x, 560)], Theme.Gold, 5);
    }
}

/// <summary>A running horse with its owner in the saddle, under a tag with its name.</summary>
sealed class SaoMaHorse : Node
{
    const float Stature = 1.75f, DustEvery = 0.012f;

    readonly Rider Horse;
    readonly Chip Arrow = new();
    readonly string name;
    readonly bool isPlayer;
    float lastDust;

    public SaoMaHorse(M_S_WuJiang owner, M_S_BaoWu horse, bool isPlayer)
    {
        this.isPlayer = isPlayer;
        name = horse.f_showname;
        Horse = new(owner, Rider.Unarmed, horse.f_baowu!.f_color, Stature, "Rear");
        Add(Horse, Arrow.At(-120, -330, Anchor.Right));
    }

    public void MoveOn(float x, float share, bool isAhead)
    {
        Position = new(x, isPlayer ? 1300 : 1020);
        Arrow.Show(isAhead && share < 1 ? $"{name} · 领先" : name, Sides.ColorOf(isPlayer));
        if (share is 0 or 1) Horse.Hold(isAhead ? "Rear" : "Rest");
        else Horse.Gallop();
        if (share - lastDust < DustEvery || share == 1) return;
        lastDust = share;
        this.Flash("Dust", new(-250, -70), 220, seconds: 0.3f);
    }
}
