namespace Fenggu.Game;

/// <summary>区域: a region with who holds it, what it is known to yield, and the button that sends people there.</summary>
public sealed class YiShiTingQuYu : VBox
{
    public YiShiTingQuYu(YiShiTingZhou region, Action<Zhou> dispatch) : base(gap: 12)
    {
        Background = region.isBarred ? Art.ChosenCard : Art.Card;
        Padding = 28;
        Height = 500;
        var name = new Text($"{region.zhou}", 60, region.isCanSend ? Theme.Oxblood : Theme.Faded) { Face = FontFace.Brush, Wrap = false };
        var yields = new Grid(3, 8) { Children = { region.techan.Select(Yield) } };
        var holders = new Text(region.shili is [] ? "无主之地" : region.shili.Join(","), Theme.Small, Theme.Faded) { LineSpacing = 1.25f };
        Add(new HBox { name, new Spacer(), State(region, dispatch) }, yields, new Divider(), new ScrollView { holders }.Grown());
    }

    static Node State(YiShiTingZhou region, Action<Zhou> dispatch) =>
        region.isBarred ? new Chip(RegionSurvey.IsUnderWay ? "派遣中" : "已访毕", Theme.Azure)
        : region.isCanSend ? GameButton.Small("体察民情", () => dispatch(region.zhou), Skins.Dark)
        : new Chip("无我方城池");

    static VBox Yield(M_S_TeChan speciality)
    {
        var material = speciality.f_cailiao;
        var icon = new ItemIcon(128) { AlignSelf = Align.Center };
        if (speciality.f_isknow) icon.Show(material);
        else icon.Show(material).Icon.Tint = Theme.Ebony.WithAlpha(0.55f);
        var name = speciality.f_isknow ? material.f_showname.DarkRareColorText(material.f_rare) : "???";
        return new() { icon, new Text(name, Theme.Small, Theme.Faded) { Align = Align.Center, Wrap = false } };
    }
}
