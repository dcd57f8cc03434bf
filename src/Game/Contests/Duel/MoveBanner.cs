namespace Fenggu.Game;

/// <summary>The name of a move, called out on a stroke of ink above its rider. The rarer it is, the larger.</summary>
sealed class MoveBanner : Stack
{
    const float Top = 360;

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
        this.Sized(name.FontSize * (fighter.skill.Length + 3.2f), name.FontSize * 1.7f);
        Background = Art.Tinted(Art.Stroke, Color.Lerp(Sides.ColorOf(isPlayer), Theme.Ebony, isPlain ? 0.2f : 0.55f));
        StopTweens();
        Active = true;
        Opacity = 1;
        Position = new(Sides.X(isOnLeft, 1100), Top);
        MoveTo(new(Sides.X(isOnLeft, 640), Top), 0.2f);
        FadeTo(0, 0.2f).Delayed(1.15f);
    }

    static void SetSkillColor(Text text, Rare rare)
    {
        var isPlain = rare == Rare.下品;
        text.Outline = isPlain ? Color.Bytes(120, 120, 120) : rare.LightColor();
        text.OutlineWidth = isPlain ? 2 : 3;
    }
}
