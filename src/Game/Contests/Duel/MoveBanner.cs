namespace Fenggu.Game;

/// <summary>The name of a move, called out on a stroke of ink above its rider. The rarer it is, the larger.</summary>
sealed class MoveBanner : Stack
{
    // Between the great flags, which hang so far from the middle, each side has room for one.
    const float Top = 360, Flag = 900, Room = 880, Entry = 460;

    readonly Text name = Sides.Brush("", 0).Anchored(Anchor.Center);

    public MoveBanner()
    {
        Active = false;
        this.At(0, Top, Anchor.Center).Add(name);
    }

    public void Call(DanTiaoChar fighter, bool isPlayer, bool isOnLeft)
    {
        var isPlain = fighter.skillRare == Rare.下品;
        name.Value = fighter.skill;
        name.FontSize = isPlain ? 68 : 92 + 10 * (int)fighter.skillRare;
        SetSkillColor(name, fighter.skillRare);
        var width = Math.Min(Room, name.FontSize * (fighter.skill.Length + 3.2f));
        var place = Flag - width / 2;
        this.Sized(width, name.FontSize * 1.7f);
        Background = Art.Tinted(Art.Stroke, Color.Lerp(Sides.ColorOf(isPlayer), Theme.Ebony, isPlain ? 0.2f : 0.55f));
        StopTweens();
        Active = true;
        Opacity = 1;
        Position = new(Sides.X(isOnLeft, place + Entry), Top);
        MoveTo(new(Sides.X(isOnLeft, place), Top), 0.2f);
        FadeTo(0, 0.2f).Delayed(1.15f);
    }

    static void SetSkillColor(Text text, Rare rare)
    {
        var isPlain = rare == Rare.下品;
        text.Outline = isPlain ? Color.Bytes(120, 120, 120) : rare.LightColor();
        text.OutlineWidth = isPlain ? 2 : 3;
    }
}
