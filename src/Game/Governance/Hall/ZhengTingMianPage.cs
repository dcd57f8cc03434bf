namespace Fenggu.Game;

/// <summary>The hall's main page: the aides on both sides, the state of the city above, and the matters of the year on the desk.</summary>
[Help("政厅")]
public sealed partial class ZhengTingMianPage : Screen
{
    const float DeskHeight = 300;

    readonly CityTablet tablet = new();
    readonly AideRows aides = new() { Margin = (0, 0, 0, DeskHeight) };
    readonly Text counsel = new("", 38, Theme.Cream) { Align = Align.Center };
    readonly ZhengTingSubButton direction, proposals, staff, works, army, CityButton, talent, DuLiButton;
    List<M_S_WuJiang> _JunWeis = [], _JunChengs = [];

    public ZhengTingMianPage()
    {
        direction = new("方针", "经史", FangZhen);
        proposals = new("献策", "谋略", XianCe);
        staff = new("佐官", "内政", ZuoGuan);
        works = new("设施", "修筑", SheShi);
        army = new("军队", "军事", JunDui);
        CityButton = new("城市", "守关", ChengShi);
        talent = new(ZhuJue.I.IsRuler() ? "培养" : "人才", "笼络", RenCai);
        DuLiButton = new("自立", "煽动", () => (MayRise ? DuLi : (Action)DuLiDisabled)()) { Active = !ZhuJue.I.IsRuler() };

        var desk = new HBox(20) { direction, proposals, staff, works, army, CityButton, talent, DuLiButton };
        desk.Justify = Align.Center;
        desk.Height = DeskHeight;
        desk.Anchor = Anchor.Bottom;
        foreach (var (index, matter) in desk.Children.Cast<Button>().Index()) matter.Shortcut = Key.Digit1 + index;
        var note = new VBox { Background = Art.DarkPanel, Padding = (36, 30), Width = 560, Children = { counsel } };
        var leave = new GameButton("离开", Exit) { Shortcut = Key.Escape, IsHarmless = true, MinWidth = 200 };
        Add(aides, note.Anchored(Anchor.Bottom, 0, -DeskHeight - 30), desk, tablet.Anchored(Anchor.Top, 0, 72));
        Add(leave.Anchored(Anchor.TopRight, -32, 40), Help.Anchored(Anchor.TopRight, -252, 52));
        GameTutor.RegisterListener("离开政厅", leave);
        GameTutor.RegisterListener("城中家底", tablet);
    }

    static M_S_City City => Domain.Home;

    static bool MayRise => ZhuJue.I.f_guanjie == GuanJie.一品;

    public void Init()
    {
        Refresh();
        if (ZhuJue.I.IsRuler() && M_S_ShangJiao.CountEntities > 0) GameDialogue.StartConversation(new D_ShangJiao(_JunWeis[0]));
    }

    public override void Refresh()
    {
        _JunWeis = Aides.Seated(City, ShenFen.郡尉);
        _JunChengs = Aides.Seated(City, ShenFen.郡丞);
        aides.Show(_JunWeis, _JunChengs);
        tablet.Show(City);
        ShowMatters();
    }

    public void FangZhen()
    {
        if (YearsDirection.IsSet(City)) FangZhenReport();
        else ZhengTingManager.ShowZhiDingFangZhenPage().Init(City);
    }

    public void XianCe()
    {
        if (!YearsDirection.IsSet(City)) GameDialogue.StartConversation(new D_XianCeTiXing(_JunChengs[0], setDirection: FangZhen));
        else if (XianCeManager.Open.Count == 0) XianCeAllFinish();
        else ZhengTingManager.ShowXianCeWindow().init();
    }

    public void FangZhenReport() => GameDialogue.StartConversation(new D_FangZhen(_JunWeis[0], City));

    public void XianCeAllFinish() => GameDialogue.StartConversation(new D_XianCeTiXing(_JunChengs[0]));

    public void ZuoGuan()
    {
        GameWindow.ShowRenShiAnPaiWindow().init(_JunChengs[1], City, DB.Save);
        GameTutor.Next("打开佐官");
    }

    public void SheShi()
    {
        GameWindow.ShowSheShiJianSheWindow().init(_JunChengs[2], City);
        GameTutor.Next("打开设施");
    }

    public void JunDui()
    {
        GameWindow.ShowCityJunDuiSheZhiWindow().init(_JunWeis[2], City, null);
        GameTutor.Next("打开军队");
    }

    public void ChengShi() => ZhengTingManager.ShowZhengTingCityPage().init(_JunChengs[2]);

    public void RenCai()
    {
        if (ZhuJue.I.f_shenfen == ShenFen.太守)
        {
            GameWindow.ShowRenCaiTiAnWindow().Init(_JunWeis[1]);
            GameTutor.Next("打开人才");
        }
        else GameWindow.ShowPeiYangWuJiangWindow().init(_JunWeis[1]);
    }

    /// <summary>What he has ordered may have changed who governs the city outside, and who is in it.</summary>
    public static void Exit()
    {
        ZhengTingManager.Exit();
        CityManager.ShowMap();
        GameTutor.Next("离开政厅");
    }

    public static void DuLi() => Question.YesOrNo("自立", $"确定要向{ZhuJue.ShiLi!.GetJunZhu()!.FullName()}谋反，起兵自立吗？", StartDuLi).MakeGrave();

    public static void DuLiDisabled() => GameResult.Say("一品官解锁");

    public static void StartDuLi()
    {
        var opinions = Rising.SoundOut();
        SideTrip.Court(Rising.Council(opinions), () => DuLiFinish(opinions));
    }

    public static void DuLiFinish(DuLiInfos infos)
    {
        Rising.Found(infos, wonDebate: infos.HasWonDebate);
        MainUI.UpdateAll();
        CityManager.ShowMap();
        GameWindow.ShowDuLiResultWindow().init(infos);
    }
}
