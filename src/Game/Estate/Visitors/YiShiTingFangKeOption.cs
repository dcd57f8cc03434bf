namespace Fenggu.Game;

/// <summary>A visitor who waits in the council hall.</summary>
public sealed class YiShiTingFangKeOption : VBox
{
    public YiShiTingFangKeOption(M_S_FangKe visit, YiShiTingIIPage page) : base(gap: 12)
    {
        var person = visit.f_wujiang!;
        Background = Art.Card;
        Padding = 28;
        Width = 450;
        Justify = Align.Center;
        var matter = visit.f_shijian switch
        {
            Visits.Call => new Chip("登门拜访", Theme.Jade),
            Visits.Gift => new Chip("携礼而来", Theme.Vermilion),
            _ => new Chip("有事请教", Theme.Azure),
        };
        var name = new Text(person.FullName(), 48, person.f_rare.NameColor()) { Face = FontFace.Brush, Wrap = false };
        var receive = GameButton.Small("接见", () => page.JieJianFangKe(visit), Skins.Dark);
        var refuse = GameButton.Small("谢绝", () => page.XieJueFangKe(visit));
        Add(new PortraitFrame(394, 510, person.BanShen()), new HBox { name, new Spacer(), matter });
        Add(new StatBar("亲密", Closeness.Shown(person)), new Grid(2, 16) { receive, refuse });
    }
}
