namespace Fenggu.Samples;

/// <summary>The study, the academy, the workshop, the stable and the troops.</summary>
static class CraftSamples
{
    static Driver Player => new();

    [Sample("crafts/study")]
    static void StudyPage()
    {
        MansionSamples.Open(5);
        Mansion.Facility(Bookroom.Name).f_lv = 4;
        foreach (var (index, book) in M_S_LessonII.All.Index()) book.f_qty = index % 5 == 2 ? 1 + index % 7 : 0;
        GamePage.ShowShuZhai();
    }

    [Sample("crafts/study-prepare")]
    static void Prepare()
    {
        StudyPage();
        GameWindow.ShowShuZhaiPrepareWindow()
            .Init(Bookroom.Books(null).Where(Bookroom.CanRead).MaxBy(book => book.f_qty + 2 * book.f_attrs.Count)!, canRead: true);
    }

    [Sample("crafts/study-teacher")]
    static void Teacher()
    {
        StudyPage();
        Befriend(6);
        GameWindow.ShowShuZhaiTeacherWindow().init(Bookroom.Books(null)[0], 1);
    }

    [Sample("crafts/study-reading")]
    static void Volume()
    {
        StudyPage();
        var book = Bookroom.Books(null)[0];
        book.f_qty++;
        GameWindow.ShowShuZhaiDuShuWindow().init(book, Befriend(9).MaxBy(friend => friend.Rating(book.f_type)), 2);
    }

    [Sample("crafts/study-result")]
    static void Read()
    {
        Volume();
        while (Player.All<BookLeaf>().Any())
        {
            Player.Click(Player.Clickables().Find(offer => offer.Node is ShuZhaiDuShuOption));
            while (GameDialogue.Running != null) GameDialogue.Advance();
            GameResult.instance!.closeJuanZhou();
            Player.Advance(0.6f);
        }
    }

    [Sample("crafts/academy")]
    static void Academy()
    {
        Rule();
        GamePage.ShowXueGong();
        Player.Click("乡侯");
        Player.Click("将校之学");
    }

    [Sample("crafts/academy-research")]
    static void Researchers()
    {
        Academy();
        Player.Click("研究");
        Player.Advance(0.1f);
        Player.Click(Player.All<MissionWujiangSelectOption>().First());
    }

    [Sample("crafts/academy-pupils")]
    static void Pupils()
    {
        Rule();
        GameWindow.ShowPeiYangWuJiangWindow().init(Research.Generals[1]);
    }

    [Sample("crafts/academy-training")]
    static void Training()
    {
        Pupils();
        var window = Player.Find<PeiYangWuJiangWindow>();
        window.SelectWuJiang(Research.Generals[2]);
        window.SelectNengLi(M_S_XueGongNengLi.All[1]);
    }

    [Sample("crafts/workshop")]
    static void WorkshopPage()
    {
        MansionSamples.Open(3);
        foreach (var (index, blueprint) in M_S_ShengChanTuZhi.All.Index()) blueprint.f_qty = index % 3 == 0 ? 1 + index % 4 : 0;
        GamePage.ShowShengChan(Mansion.Facility(Workshop.Name));
    }

    [Sample("crafts/workshop-blueprint")]
    static void Blueprint()
    {
        WorkshopPage();
        GameWindow.ShowShengChanWindow().init(Workshop.Blueprints(null)[0]);
    }

    [Sample("crafts/stable")]
    static void Paddock()
    {
        MansionSamples.Open(5, JiJie.夏);
        foreach (var (breed, age) in new[] { ("汗血马", 380), ("辽西白马", 200), ("黄骠马", 30), ("并州黑骊", 290) })
            Stable.Admit(M_G_MaType.Require(breed), MaType.中等马).f_day -= age;
        CangKu.Qty_LiangShi = 2600;
        GamePage.ShowMaShe();
    }

    [Sample("crafts/stable-foal")]
    static void Foal()
    {
        Paddock();
        GameWindow.ShowMaJuWindow().Init(M_S_MaShe.All[1]);
    }

    [Sample("crafts/stable-take-in")]
    static void TakeIn()
    {
        Paddock();
        GameWindow.ShowYangMaWindow().SelectOption(MaJuTypeDetail.All[1]);
    }

    [Sample("crafts/stable-breeding")]
    static void Pairing()
    {
        Paddock();
        Option.I.f_city = ZhuJue.I.f_suoshu;
        var horses = M_G_MaType.All.Skip(6).Select(breed => ShengChenUtil.CreateBaoWu(breed.f_baowu, ZhuJue.I, false)).ToList();
        horses[2].f_params_int = [];
        var window = GameWindow.ShowPeiZhongWindow();
        window.SelectOption(horses[0]);
        window.SelectOption(horses[4]);
    }

    [Sample("crafts/troops")]
    static void Muster()
    {
        MansionSamples.Open(4);
        foreach (var (type, soldiers, lost, ready) in new[]
            { ("重步兵", 600, 80, 120), ("骑兵", 400, 0, 0), ("弓兵", 500, 140, 60), ("白马义从", 300, 0, 45), ("精锐步兵", 150, 10, 0) })
        {
            var unit = M_S_BuQu.Create(ZhuJue.I, M_G_BingZhong.Require(type), soldiers);
            unit.f_qty = soldiers - lost;
            unit.f_upgradenumbers = ready;
        }
        ZhuJue.I.f_shiqi = 72;
        GamePage.ShowLianWuChang();
    }

    [Sample("crafts/troops-tree")]
    static void Tree() => Inspect("重步兵");

    [Sample("crafts/troops-upgrade")]
    static void Upgrade()
    {
        var sheet = Inspect("白马义从");
        sheet.SelectBingZhongInMap(sheet.Picked.Successors[0]);
        sheet.UpgradeBuQu();
    }

    [Sample("crafts/troops-dismiss")]
    static void Dismiss() => Inspect("白马义从").QianSan();

    [Sample("crafts/troops-batch")]
    static void Batch()
    {
        Muster();
        ZhuJue.f_gold = 9_000_000;
        foreach (var material in (string[])[CangKu.MuCai, CangKu.TieKuang]) CangKu.AddCaiLiao(material, 500_000);
        foreach (var unit in TrainingGround.Units) unit.f_upgradenumbers = unit.f_qty;
        Player.Find<LianWuChangPage>().UpgradeAll();
    }

    [Sample("crafts/troops-arms")]
    static void Arms()
    {
        var sheet = Inspect("重步兵");
        foreach (var blueprint in M_S_ShengChanTuZhi.All) blueprint.f_qty = 2;
        sheet.KaiFaBingZhuang();
        Player.Find<KaiFaBingZhuangWindow>().BatchConfirm();
    }

    [Sample("crafts/troops-copies")]
    static void Copies()
    {
        Arms();
        Player.Find<KaiFaBingZhuangWindow>().SelectTuZhi(M_S_ShengChanTuZhi.All.First(blueprint => blueprint.f_select_qty > 0));
    }

    [Sample("crafts/drill-invite")]
    static void Invite()
    {
        MansionSamples.Open(4);
        var friends = Befriend(5);
        GamePage.ShowYanWuTang();
        Player.Find<YanWuTangPage>().ShowDuiYouWindow();
        friends.Take(2).ToList().ForEach(Player.Find<YanWuTangSelectWindow>().SelectWuJiang);
    }

    [Sample("crafts/drill")]
    static void Places()
    {
        Invite();
        Player.Find<YanWuTangSelectWindow>().Confirm();
    }

    [Sample("crafts/drill-result")]
    static void Drilled()
    {
        Places();
        Drill.Hall.f_value_int = 100;
        Player.Find<YanWuTangPage>().Confirm();
        Player.Advance(3);
    }

    [Sample("crafts/older-hall")]
    static void OlderHall()
    {
        MansionSamples.Open(2);
        ZhuJue.I.f_bingli = 1200;
        ZhuJue.I.f_gongxian = 500;
        GamePage.instance!.showPage(new YanWuTangPageOld());
    }

    [Sample("crafts/older-troop-type")]
    static void TroopType()
    {
        OlderHall();
        GameWindow.ShowBingZhongInfoWindow().init(Tallies.Of(M_G_BingZhong.Require("虎豹骑")));
    }

    [Sample("crafts/older-recruiting")]
    static void Recruiting()
    {
        OlderHall();
        GameWindow.ShowZhaoMuBuQuWindow();
    }

    static List<M_S_WuJiang> Befriend(int count)
    {
        var friends = Research.Generals.Where(person => !person.IsPlayer() && !person.IsRuler()).Take(count).ToList();
        friends.ForEach(friend =>
        {
            friend.f_qinmi = 75;
            friend.f_isteammate = true;
            friend.f_teammate_type = TeammateType.同僚;
        });
        return friends;
    }

    static void Rule()
    {
        MansionSamples.Open(3);
        HeadStart.Give(Standing.Ruler);
        Option.I.f_junzhu_lv = 2;
        foreach (var (index, item) in M_S_XueGongNengLi.All.Index()) item.f_qty = index % 4 == 1 ? 2 : 0;
    }

    static UnitSheet Inspect(string type)
    {
        Muster();
        Player.Find<LianWuChangPage>().SelectBuQu(TrainingGround.Units.Find(unit => unit.f_bingzhong.f_name == type)!);
        return Player.Find<UnitSheet>();
    }
}
