namespace Fenggu.Game;

/// <summary>A child's card: face, name and age, the ratings that have come to light, and how things stand.</summary>
public sealed class JiaZuTouXiang : Button
{
    const float PortraitWidth = 326;

    public JiaZuTouXiang(M_S_JiaZu member, Action<M_S_JiaZu> clicked)
    {
        var child = member.f_chengyuan;
        var portrait = new PortraitFrame(PortraitWidth, 420, JiaZu.PictureOf(member)) { AlignSelf = Align.Center };
        portrait.Picture.Grey = child.f_isdead;
        portrait.Add(new Chip(member.f_shenfen, Theme.Oxblood).Anchored(Anchor.TopLeft, 18, 18));
        Skin = Skins.Card;
        Padding = (18, 22);
        AccessibleName = child.FullName();
        Clicked = () => clicked(member);
        Add(new VBox(10)
        {
            portrait,
            Centred(child.FullName() + $"<size={Theme.Small}> {$"{child.f_old}岁".Colored(Theme.Faded)}</size>", Theme.Large),
            new Divider(),
            M_G_Attribute.Ratings.Select(rating => Rating(member, rating)),
            new Divider(),
            Centred(Standing(member), Theme.Small),
        });
    }

    static Text Centred(string words, float size) => new(words, size) { Align = Align.Center, Wrap = false, ShrinkToFit = true };

    static Node Rating(M_S_JiaZu member, M_G_Attribute rating)
    {
        var child = member.f_chengyuan;
        var figure = member.f_is_chengnian ? AbilityFigure.Plain(rating.In(child)) : AbilityFigure.OfChild(child, rating);
        var bar = new StatBar(rating.f_showname, color: SkillSprite.GetColor(rating.f_type)) { Gap = 12, Margin = (10, 0) };
        bar.Figure.FontSize = Theme.Small;
        bar.Show(figure.Amount, figure: figure.Amount == 0 ? figure.Text.Colored(Theme.Faded) : figure.Text);
        return bar;
    }

    static string Standing(M_S_JiaZu member) => member.f_chengyuan switch
    {
        { f_isdead: true } => "已故".Colored(Theme.Faded),
        { f_shili: "" } when member.f_is_chengnian => "在野",
        var grown when member.f_is_chengnian && grown.f_shili != ZhuJue.I.f_shili => $"在{grown.f_shili.ShiLiShowName()}麾下",
        var grown when member.f_is_chengnian => grown.OfficeText(),
        { f_old: < 2 } => "两岁起可培养".Colored(Theme.Faded),
        { f_old: >= JiaZu.AdultAge } when member.f_peiyang_times == 0 => "可行元服之礼".Colored(Theme.Jade),
        _ => $"培养次数 {member.f_peiyang_times}/{JiaZu.MostRaisings}".Colored(member.f_peiyang_times > 0 ? Theme.Vermilion : Theme.Faded),
    };
}
