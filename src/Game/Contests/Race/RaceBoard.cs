namespace Fenggu.Game;

/// <summary>One side of a race in its corner of the screen: the owner and his three horses.</summary>
sealed class RaceBoard : HBox
{
    public RaceBoard(M_S_WuJiang owner, List<M_S_BaoWu> horses, bool isPlayer) : base(gap: 12)
    {
        Background = Art.DarkPanel;
        BaoWus = [.. horses.Take(HorseRace.Rounds).Select(horse => new SaiMaBaoWu(horse))];
        var name = new Text(owner.FullName(), 36, Theme.Cream) { Align = Align.Center, Wrap = false, ShrinkToFit = true };
        var face = new PortraitFrame(140, path: owner.TouXiang(facesLeft: !isPlayer)).Aligned(Align.Center);
        Add(BaoWus);
        Insert(isPlayer ? 0 : BaoWus.Count, new VBox { face, name }.Sized(width: 170));
        this.Sized(width: 1000).Padded((28, 20)).At(Sides.X(isPlayer, 750), 24, Anchor.Top);
    }

    public List<SaiMaBaoWu> BaoWus { get; }
}

/// <summary>A horse's card on the board, marked when its round is over.</summary>
sealed class SaiMaBaoWu : VBox
{
    readonly ItemIcon icon = new(140);
    Seal? mark;

    public SaiMaBaoWu(M_S_BaoWu baoWu)
    {
        Grow = 1;
        var ink = baoWu.f_baowu.f_rare.LightColor();
        var ItemName = new Text(baoWu.f_showname, 36, ink) { Align = Align.Center, Wrap = false, ShrinkToFit = true };
        Add(icon.Show(baoWu.f_baowu).Aligned(Align.Center), ItemName);
    }

    public void SetResult(bool isWin)
    {
        mark?.Destroy();
        mark = icon.Add(new Seal(isWin ? "胜" : "负", 60).Anchored(Anchor.TopRight, -4, 4));
        if (!isWin) mark.Background = new Surface(Theme.Faded, 8, Theme.Cream);
    }
}

/// <summary>The banner that sweeps across before a round.</summary>
sealed class SaiMaHuiHeFlow : Box
{
    public const float Seconds = 1;

    readonly Text huihe = Sides.Brush("", 130, Theme.Gold), kaishi = Sides.Brush("开始", 90);

    public SaiMaHuiHeFlow() : base(Theme.Ebony.WithAlpha(0.8f))
    {
        Active = false;
        this.Sized(height: 300).Anchored(Anchor.TopEdge, y: 340).Add(huihe.Anchored(Anchor.Center), kaishi.Anchored(Anchor.Center));
    }

    public void ShowHuiHe(int round)
    {
        huihe.Value = $"第{round + 1}回合";
        Active = true;
        Animate(Seconds, t =>
        {
            var x = 1600 * MathF.Pow(1 - 2 * t, 9) + 10 * (1 - 2 * t);
            huihe.Position = new(x, -55);
            kaishi.Position = new(-x, 75);
        }).Eased(Ease.Linear).Then(() => Active = false);
    }
}
