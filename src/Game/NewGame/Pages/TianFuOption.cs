namespace Fenggu.Game;

/// <summary>A talent's tile: its character, its level, what it gives, and a dot when the next level can be paid for.</summary>
public sealed class TianFuOption : Button
{
    readonly Text NameText = new("", 170) { Face = FontFace.Brush, Align = Align.Center, LineSpacing = 1.25f };
    readonly Text LvText = new("", 44) { Align = Align.Center };
    readonly Text DetailText = new("", Theme.Small, Theme.Gold) { Align = Align.Center, Height = 96, LineSpacing = 1.35f };
    readonly AlertDot Alert = new();
    readonly Stars stars;
    bool isCurrent;

    public TianFuOption(string type, Action<string> SelectEvent) : base(() => SelectEvent(type))
    {
        Type = type;
        AccessibleName = type;
        Background = Art.DarkPanel;
        Skin = Skins.Glimmer;
        Grow = 1;
        stars = new(count: Talents.Current(type)!.f_maxlv, size: 44) { AlignSelf = Align.Center };
        stars.Background = new Surface(Theme.Cream.WithAlpha(0.4f), 22);
        Add(new VBox(18) { Justify = Align.Center, Padding = 24, Children = { NameText, stars, LvText, DetailText } }, Alert);
    }

    public string Type { get; }

    public void UpdateInfo()
    {
        var level = Talents.Current(Type)!;
        NameText.Value = Type;
        LvText.Value = $"{level.f_lv}/{level.f_maxlv}";
        stars.Lit = level.f_lv;
        DetailText.Value = "· " + Talents.Fill(level.f_desc, level);
        DetailText.Opacity = level.f_lv > 0 ? 1 : 0.6f;
        Alert.Active = Talents.CanBeRaised(Type);
    }

    public void SetCurrent(string? type)
    {
        Repaint(ref isCurrent, type == Type);
        NameText.Color = isCurrent ? Color.Bytes(255, 255, 0) : Color.White;
        LvText.Color = isCurrent ? Color.Bytes(255, 235, 4) : Color.Bytes(239, 232, 214);
    }

    protected override void Draw(ICanvas canvas)
    {
        if (isCurrent) canvas.DrawBox(LocalBounds.Inset(8), Theme.Oxblood.WithAlpha(0.8f), 4);
        base.Draw(canvas);
    }
}
