namespace Fenggu.Game;

/// <summary>The plate under an army: commander, formation, soldiers and morale. Golden edge and seal mean that it can act.</summary>
public sealed class ArmyInfo : Box
{
    readonly Army army;
    readonly Text ZhenXingLabel = new("", Theme.Small, Theme.Gold) { Wrap = false, LineSpacing = 1.1f };
    readonly Counter ShiBingShu;
    readonly ProgressBar ShiQiBar = new() { Height = 7, Track = new(Color.Black.WithAlpha(0.5f), 3), Fill = new(Theme.Gold, 3) };
    readonly Seal awaitsOrders = new("令", 54) { Rotation = 8 };
    readonly Picture finger = new(Art.Arrow, 90, 90) { Tint = Theme.Vermilion, Active = false };

    public ArmyInfo(Army army) : base(army.armyType.BannerColor().WithAlpha(0.92f), 10)
    {
        this.army = army;
        ShiBingShu = new(army.ShiBing, Theme.Small) { Align = Align.End, Grow = 1, ShrinkToFit = true };
        ShiQiBar.Value = army.ShiQi / 100;
        var figures = new VBox(2) { new HBox(8) { ZhenXingLabel, ShiBingShu }, ShiQiBar };
        var portrait = army.Attribute.TouXiangKuang(62).Anchored(Anchor.BottomLeft);
        Add(figures.Padded((74, 3, 8, 6)), portrait);
        Add(awaitsOrders.Anchored(Anchor.TopRight, 10, -50), finger.Anchored(Anchor.Bottom, 0, 96));
        this.Sized(236, 56);
        ShowReady(false);
        ShowFormation();
    }

    public void updateInfo()
    {
        ShowFormation();
        ShiQiBar.StopTweens();
        ShiQiBar.FillTo(army.ShiQi / 100, Counter.Seconds);
        ShiBingShu.CountTo(army.ShiBing).Then(() => Active = army.IsAlive);
    }

    public void ShowReady(bool isReady)
    {
        Background = Background with { Edge = isReady ? Color.Rgb(0xFFE27A) : Theme.Ebony, EdgeWidth = isReady ? 4 : 2 };
        awaitsOrders.Active = isReady && army.armyType == ArmyType.自军;
    }

    public void ShowHideFinger(bool isShow) => finger.Active = isShow;

    /// <summary>The first character tells every formation from the others.</summary>
    void ShowFormation() => ZhenXingLabel.Value = $"{army.ZhenXing}"[..1];
}

/// <summary>The plate beneath a wall: its name and what is left of it.</summary>
public sealed class CityInfo : Box
{
    static readonly Color Fallen = Color.Bytes(255, 83, 96);

    readonly Army wall;
    readonly Text CityType;
    readonly Counter NaiJiu;

    public CityInfo(Army wall) : base(Theme.Ebony.WithAlpha(0.85f), 22)
    {
        this.wall = wall;
        CityType = new(wall.armyName, Theme.Small, Theme.Gold) { Face = FontFace.Brush, Wrap = false };
        NaiJiu = new(wall.ShiBing, Theme.Small);
        Add(new HBox(12) { CityType, NaiJiu });
        Height = 44;
        Padding = (14, 0);
        if (!wall.IsAlive) ShowFallen();
    }

    public void updateInfo() => NaiJiu.CountTo(wall.ShiBing).Then(() =>
    {
        if (!wall.IsAlive) ShowFallen();
    });

    void ShowFallen()
    {
        NaiJiu.Value = "已陷落";
        NaiJiu.Color = Fallen;
        CityType.Color = Fallen;
    }
}

/// <summary>A light figure that counts to each new value.</summary>
public sealed class Counter : Text
{
    public const float Seconds = 0.5f;

    int shown;

    public Counter(int value, float size) : base($"{value}", size, Theme.Cream)
    {
        shown = value;
        Wrap = false;
        LineSpacing = 1.1f;
    }

    public Job CountTo(int value)
    {
        StopTweens();
        return value == shown ? Animate(0, _ => { }) : Animate(shown, value, Seconds, Show);
    }

    void Show(float now)
    {
        shown = Mathf.RoundToInt(now);
        Value = $"{shown}";
    }
}
