namespace Fenggu.Samples;

static class CareerSamples
{
    const float Entered = 1.4f;

    [Sample("career/page")]
    static void Newcomer() => SampleGame.Play(MainUI.ShiLiTab);

    [Sample("career/page-mission")]
    static void Mission()
    {
        Officer();
        M_S_MissionII.FindEntity(row => !row.IsHandIn())!.f_isaccept = true;
        MainUI.SetToggle(MainUI.ShiLiTab);
    }

    [Sample("career/page-colleagues")]
    static void ColleagueList() => Tab("同僚", GuanJie.四品);

    [Sample("career/page-powers")]
    static void Powers() => Tab("职权", GuanJie.七品);

    [Sample("career/page-powers-barred")]
    static void BarredPowers() => Officer(() =>
    {
        Option.I.f_diaodong_cd = 215;
        MainUI.SetToggle(MainUI.ShiLiTab);
        new Driver().Click("职权");
    });

    [Sample("career/page-ruler")]
    static void Ruler()
    {
        Officer();
        HeadStart.Give(Standing.Ruler);
        MainUI.UpdateAll();
        MainUI.SetToggle(MainUI.ShiLiTab);
    }

    [Sample("career/memos")]
    static void Memos()
    {
        Officer();
        ZhuJue.f_isshengbing = true;
        GameJiYaoManager.CheckJiYao();
        GameWindow.ShowJiYaoWindow();
    }

    [Sample("career/patrol-list")]
    static void PatrolList() => Officer(() =>
    {
        var lord = ZhuJue.ShiLi!.GetJunZhu()!;
        lord.f_xing = "司马";
        lord.f_ming = "长卿";
        ZhuJue.ShiLi!.f_guohao = "";
        GameWindow.ShowXunChengListWindow();
    });

    [Sample("career/patrol")]
    static void Patrol() => Officer(() => ZhiQuanManager.Prepare(Point(WuGuanManager._巡城)));

    [Sample("career/patrol-talk", Seconds = 2)]
    static void PatrolTalk() => Officer(() => WuGuanManager.XunChengFinish(Point(WuGuanManager._巡城)));

    [Sample("career/recruiting-list")]
    static void RecruitingList() => Officer(() => GameWindow.ShowMuBingListWindow());

    [Sample("career/recruiting")]
    static void Recruiting()
    {
        Officer();
        foreach (var rare in (Rare[])[Rare.凡品, Rare.上品, Rare.珍品]) ZhuJue.I.CreateWuQi(rare);
        foreach (var item in ZhuJue.I.Items()) item.f_zhuangbeizhong = false;
        ZhiQuanManager.Prepare(Point(WuGuanManager._募兵));
        ((MuBingWindow)GameWindow.Top!).ToWuQiZhaoMu(ZhuJue.I.Items()[^1]);
    }

    [Sample("career/recruiting-locked")]
    static void RecruitingLocked() => Officer(() => ZhiQuanManager.Prepare(Point(WuGuanManager._募兵)), GuanJie.七品);

    [Sample("career/raid-list")]
    static void RaidList() => Officer(() => GameWindow.ShowJieYingListWindow());

    [Sample("career/raid")]
    static void Raid() => Officer(() => ZhiQuanManager.Prepare(Point(WuGuanManager._劫营)));

    [Sample("career/wanted")]
    static void Wanted() => Officer(() => GameWindow.ShowTongJiListWindow());

    [Sample("career/wanted-talk", Seconds = 3)]
    static void WantedTalk() => Officer(() => GameDialogue.StartConversation(new D_TongJi(WantedMen.All[0])));

    [Sample("career/lairs")]
    static void LairList() => Officer(() => GameWindow.ShowQiangDaoListWindow());

    [Sample("career/lair-preview", Seconds = 2)]
    static void LairPreview() => Officer(() => TargetLocation.SetMapPointTarget(Lairs.All[0]));

    [Sample("career/lair")]
    static void Lair() => Officer(() => GameWindow.ShowJiaoFeiWindow().init(Lairs.All[0]));

    [Sample("career/lair-companions")]
    static void Companions() => Officer(() => GameWindow.ShowJiaoFeiDuiYouWindow().init(Lairs.All[0]));

    [Sample("career/dissolve")]
    static void Dissolve() => Officer(() => GameWindow.ShowJieChuTongLiaoWindow().init());

    [Sample("career/noble-rank")]
    static void NobleRank()
    {
        Ruler();
        Option.f_junzhuexp += M_G_JunZhuLevel.Of(Option.I.f_junzhu_lv).f_exp;
        GameResult.End();
        Option.ShowJueWeiShengJi();
    }

    [Sample("career/tribute", Seconds = 3)]
    static void TributeTalk()
    {
        Ruler();
        GameDialogue.StartConversation(new D_ShangJiao(M_S_WuJiang.Require("郡丞0")));
    }

    [Sample("career/counsel", Seconds = 3)]
    static void Counsel()
    {
        Officer(() => GameDialogue.StartConversation(new D_ZuoGuan()));
        GameDialogue.Advance();
    }

    [Sample("career/report", Seconds = 3)]
    static void Report()
    {
        Officer();
        WarReports.Add($"任命{ZhuJue.I.FullName()}将军前往[em1]{ZhuJue.City!.ShowName()}[/em1]赴任。").f_isrendi = true;
        GameDialogue.StartConversation(new D_XiaoXi([.. M_S_XiaoXi.All]));
        GameDialogue.Advance();
    }

    [Sample("career/report-posted", Seconds = 3)]
    static void Posted()
    {
        Officer();
        HeadStart.Give(Standing.Governor);
        var tenure = new Tenure();
        ZhuJue.City!.f_shili = "";
        ZhuJue.City.f_taishou = "";
        ZhuJue.I.ServeIn(ZhuJue.ShiLi!.GetJunZhu()!.GetSuoShuCity()!);
        GameDialogue.StartConversation(new D_SuoShuBianGeng(isMoved: true, tenure.Losses()));
    }

    [Sample("career/verdict", Seconds = 3)]
    static void Verdict()
    {
        Officer();
        ZhuJue.I.f_guo = 1;
        GameDialogue.StartConversation(new D_JiDuGongGuo(isGong: false));
    }

    [Sample("career/dismissal", Seconds = 3)]
    static void Dismissal()
    {
        Officer(() => GameDialogue.StartConversation(new D_GameOver()));
        GameDialogue.Advance();
    }

    [Sample("career/court", Seconds = Entered)]
    static void Court()
    {
        Officer();
        foreach (var (index, officer) in ZhuJue.ShiLi!.Officers().Index()) officer.f_p_niangongxian = index % 5;
        Chain<YearEnd>.Steps.Single(step => step.Order == YearEnd.RewardMeeting).Run(() => { });
    }

    [Sample("career/court-board")]
    static void Board() => SkipToPanel(Court);

    [Sample("career/court-thanks", Seconds = 4.5f)]
    static void Thanks()
    {
        Board();
        new Driver().Click("继续");
    }

    [Sample("career/ceremony", Seconds = Entered + 6)]
    static void Ceremony() => Officer(() => Promotion.HoldCeremony(() => { }), GuanJie.七品);

    [Sample("career/ceremony-seal")]
    static void CeremonySeal() => SkipToPanel(Ceremony);

    [Sample("career/council-opinions")]
    static void Opinions() => SkipToPanel(() =>
    {
        Officer();
        var generals = ZhuJue.ShiLi!.Officers().FindAll(person => person.IsGeneralInPlay() && !person.IsRuler());
        var council = new HuiYiJiLu(ZhuJue.I, generals, new DuLiInfos(generals, ZhuJue.ShiLi!.GetJunZhu()!));
        council.AddDialogue(null, HuiYiJiLu.ShowDuLiYiJian);
        council.Hold(() => { });
    });

    /// <summary>A man of some rank, with troops and colleagues, in a year whose duties are laid out.</summary>
    static void Officer(Action? open = null, GuanJie grade = GuanJie.四品)
    {
        SampleGame.Play();
        var player = ZhuJue.I;
        player.TakeGrade(grade);
        GuanZhi.RandomGuanZhi(player);
        player.f_gong = 1;
        new BuildPlan(Mansion.Facility("练武场")).Grow();
        M_S_BuQu.Create(player, M_G_BingZhong.Basic(BingZhongType.步兵)!, 300);
        foreach (var general in ZhuJue.ShiLi!.Officers().Where(person => person.IsGeneralInPlay() && !person.IsRuler()).Take(5))
        {
            general.f_isteammate = true;
            general.f_teammate_type = TeammateType.同僚;
        }
        ZhiQuanManager.SeasonStart();
        MainUI.UpdateAll();
        open?.Invoke();
    }

    static M_S_CityPoint Point(string duty) => CityPoints.OfDuty(duty).Find(point => point.f_city == Option.I.f_city)!;

    static void Tab(string caption, GuanJie grade)
    {
        Officer(() => MainUI.SetToggle(MainUI.ShiLiTab), grade);
        new Driver().Click(caption);
    }

    static void SkipToPanel(Action hold)
    {
        hold();
        var driver = new Driver();
        driver.Advance(0.2f);
        driver.Click("跳过");
    }
}
