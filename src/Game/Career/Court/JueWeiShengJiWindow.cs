namespace Fenggu.Game;

/// <summary>爵位升级: the ruling player's new noble rank.</summary>
public sealed class JueWeiShengJiWindow() : Honour("晋爵", "确定", 1400)
{
    public void Init()
    {
        var rank = M_G_JunZhuLevel.Of(Option.I.f_junzhu_lv);
        var words = new VBox(16)
        {
            new Text("功高德厚，众望所归", 44, Theme.Faded) { Align = Align.Center },
            new Divider(),
            new Text($"{ZhuJue.I.FullName()} 进位", Theme.Large) { Align = Align.Center },
            new Text(rank.f_showlv, 130, Theme.Vermilion) { Face = FontFace.Brush, Align = Align.Center },
            new Seal("加官进爵", 130) { AlignSelf = Align.Center },
        };
        if (M_S_XueGongNengLi.All.Count(study => study.f_junzhu_lv == rank.f_lv) is > 0 and var opened)
            words.Add(new Text($"学宫新开{opened}门学问，可用以培养武将。", Theme.Small, Theme.Faded) { Align = Align.Center });
        Body.Add(new HBox(48) { Glory(ZhuJue.I, 540), words.Grown() });
    }

    public void close() => Close();
}
