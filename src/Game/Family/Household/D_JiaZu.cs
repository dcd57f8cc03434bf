namespace Fenggu.Game;

/// <summary>家族: the moments of family life: the wedding night, a gift, a birth, a first birthday, a coming of age.</summary>
[Talk("家族", Roles = "peiou zhujue haizi",
    Variables = "dialoguetype chenghu isnv techang songlitype wupin waijia sex paihang haiziname fumu childname renwu",
    Keys = "shouliwu? qiming? yuanfu? seasonstart?")]
public sealed class D_JiaZu : DialogueInfo
{
    public enum JiaZuDialogueType { 开始 = 0, 送礼 = 1, 起名 = 2, 元服 = 3, 周岁 = 4 }

    /// <summary>抓周: by his greatest gift, what a child reaches for and what is foretold of him.</summary>
    static readonly Dictionary<MissionAttr, (string Thing, string Calling)> Omens = new()
    {
        [MissionAttr.军事] = ("兵符", "战无不胜的统帅"),
        [MissionAttr.内政] = ("玉佩", "匡扶社稷的能臣"),
        [MissionAttr.谋略] = ("书", "算无遗策的谋士"),
        [MissionAttr.文才] = ("笔", "学富五车的文豪"),
        [MissionAttr.武艺] = ("木剑", "勇冠三军的猛将"),
    };

    public D_JiaZu(JiaZuDialogueType type)
    {
        var isLady = ZhuJue.I.f_sex == Sex.女;
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        WuJiangs["peiou"] = JiaZu.PeiOu!.f_name;
        variables["dialoguetype"] = (int)type;
        variables["isnv"] = isLady;
        variables["chenghu"] = isLady ? "夫人" : "相公";
        variables["techang"] = JiaZu.PeiOuTeChang?.f_name ?? "";
        if (type == JiaZuDialogueType.开始) Scenery = new(Backdrops.MoonAndMagpies, "花烛之夜", "结发为夫妻　恩爱两不疑", "同心");
        if (type == JiaZuDialogueType.送礼) Bring(SpouseGift.Draw());
    }

    public D_JiaZu(JiaZuDialogueType type, M_S_JiaZu zisi) : this(type)
    {
        var child = zisi.f_chengyuan;
        variables["sex"] = $"{child.f_sex}";
        variables["paihang"] = zisi.f_shenfen;
        if (type == JiaZuDialogueType.起名) Welcome(zisi);
        else actions["seasonstart"] = () => Allegiance.Leave(GameController.SeasonStartEnd3);
        if (type == JiaZuDialogueType.周岁) Foretell(child);
        if (type == JiaZuDialogueType.元服) Celebrate(child);
    }

    public static void qiming(M_S_JiaZu zisi) => GameWindow.ShowQiMingWindow().Init(zisi);

    void Bring(SpouseGift gift)
    {
        variables["songlitype"] = (int)gift.Kind;
        variables["wupin"] = gift.Shown;
        variables["waijia"] = JiaZu.PeiOu!.f_xing;
        actions["shouliwu"] = gift.Receive;
    }

    void Welcome(M_S_JiaZu zisi)
    {
        Scenery = zisi.f_chengyuan.f_sex == Sex.女
            ? new(Backdrops.LotusPond, "明珠入掌", "乃生女子　载衣之裼", "添喜")
            : new(Backdrops.LotusPond, "弄璋之喜", "乃生男子　载弄之璋", "添丁");
        actions["qiming"] = () => qiming(zisi);
    }

    void Foretell(M_S_WuJiang child)
    {
        var (thing, calling) = Omens[Enum.GetValues<MissionAttr>().MaxBy(kind => child.Growth(M_G_Attribute.Main(kind))?.f_max ?? 0)];
        Scenery = new(Backdrops.OpenPavilion, "周岁试儿", "罗列百物　以观其志", "抓周");
        variables["childname"] = child.FullName();
        variables["wupin"] = thing;
        variables["renwu"] = calling;
    }

    void Celebrate(M_S_WuJiang child)
    {
        Scenery = new(Backdrops.PineOnPeak, child.f_sex == Sex.女 ? "及笄之礼" : "加冠之礼", "弃尔幼志　顺尔成德", "元服");
        WuJiangs["haizi"] = child.f_name;
        variables["haiziname"] = child.f_zi == "" ? child.FullName() : child.f_zi;
        variables["fumu"] = ZhuJue.I.f_sex == Sex.女 ? "母" : "父";
        actions["yuanfu"] = () => GameWindow.ShowYuanFuFinishWindow().Init(child);
    }
}
