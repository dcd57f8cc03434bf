namespace Fenggu.Game;

/// <summary>The course from the side, rolling past beneath the leading horse.</summary>
sealed class RaceTrack : Stack
{
    const float Length = 11_500, StartX = 520, LeaderX = 1650, FinishX = 1900, Nose = 215, WidestGap = 1400;

    readonly Node start = Post("起点", Theme.Ebony), finish = Post("终点", Theme.Vermilion);
    SaoMaHorse? horse1, horse2;

    public RaceTrack() => Add(start, finish);

    /// <summary>How far the view has moved along the course.</summary>
    float Scroll { get; set => Repaint(ref field, value); }

    public void LineUp(SaoMaHorse player, SaoMaHorse enemy)
    {
        horse1?.Destroy();
        horse2?.Destroy();
        horse1 = player;
        horse2 = enemy;
        Add(enemy, player);
        Show(0, 0);
    }

    /// <summary>A horse far behind is drawn nearer than it is, so that both stay in view.</summary>
    public void Show(float playerShare, float enemyShare)
    {
        var lead = Math.Max(playerShare, enemyShare) * Length;
        Scroll = Math.Clamp(lead - (LeaderX - StartX), 0, Length - (FinishX - StartX));
        float X(float share) => StartX + lead - Scroll - WidestGap * MathF.Tanh((lead - share * Length) / WidestGap);
        start.Position = new(StartX + Nose - Scroll, 0);
        finish.Position = new(StartX + Nose + Length - Scroll, 0);
        horse1!.MoveOn(X(playerShare), playerShare, isAhead: playerShare > enemyShare);
        horse2!.MoveOn(X(enemyShare), enemyShare, isAhead: enemyShare > playerShare);
    }

    protected override void Draw(ICanvas canvas)
    {
        // Every other copy is mirrored, so that their edges meet.
        var width = Stage.Canvas.Width;
        for (var copy = (int)(Scroll / width); copy * width < Scroll + width; copy++)
            canvas.DrawPicture(Backdrops.Racecourse, Stage.Canvas with { X = copy * width - Scroll }, new(FlipX: copy % 2 == 1));
    }

    /// <summary>A chalk line across the course, and a banner on a pole beside it.</summary>
    static Node Post(string words, Color cloth)
    {
        var name = new Text(words, 100, Theme.Cream) { Face = FontFace.Brush, Vertical = true, Wrap = false, Anchor = Anchor.Center };
        return new Node
        {
            new Box(Color.White.WithAlpha(0.8f), 8).Sized(20, 550).At(0, 785, Anchor.Top),
            new Box(Theme.Ebony, 6).Sized(14, 480).At(0, 785, Anchor.Bottom),
            new Box(cloth, 4) { Edge = Theme.Gold, EdgeWidth = 6, Children = { name } }.Sized(160, 310).At(12, 335),
            new Box(Theme.Ebony, 5).Sized(210, 12).At(-20, 326),
        };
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
    bool hasArrived;

    public SaoMaHorse(M_S_WuJiang owner, M_S_BaoWu horse, bool isPlayer)
    {
        this.isPlayer = isPlayer;
        name = horse.f_showname;
        Horse = new(owner, ChampionPicture.Unarmed, horse.f_baowu.f_color, Stature, RidingPose.Rear);
        Add(Horse, Arrow.At(-190, -250, Anchor.Right));
    }

    public void MoveOn(float x, float share, bool isAhead)
    {
        if (hasArrived) return;
        hasArrived = share == 1;
        Position = new(x, isPlayer ? 1295 : 1035);
        Arrow.Show(isAhead && share < 1 ? $"{name} · 领先" : name, Sides.ColorOf(isPlayer));
        if (share is 0 or 1) Horse.Hold(isAhead ? RidingPose.Rear : RidingPose.Rest);
        else Horse.Gallop();
        if (share - lastDust < DustEvery || share == 1) return;
        lastDust = share;
        this.Flash(Effect.Dust, new(-250, -70), 220, seconds: 0.3f);
    }
}
