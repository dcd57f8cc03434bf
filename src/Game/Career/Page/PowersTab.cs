namespace Fenggu.Game;

/// <summary>职权: the ways into the duties, and the proposals an officer may make.</summary>
sealed class PowersTab : Grid
{
    readonly List<(HuoDongOption Card, Func<string> Describe)> powers;

    public PowersTab() : base(3, 14)
    {
        powers =
        [
            (Duty(WuGuanManager._巡城, () => GameWindow.ShowXunChengListWindow()), () => "安民一月，换得书籍、资金与物资。"),
            (Duty(WuGuanManager._比武, () => GameWindow.ShowBiWuListWindow(), GuanJie.八品), Venues),
            (Duty(WuGuanManager._通缉, () => GameWindow.ShowTongJiListWindow()), () => Left(WantedMen.All.Count, "名要犯在逃，擒获可领悬赏。", WuGuanManager._通缉)),
            (Duty(WuGuanManager._募兵, () => GameWindow.ShowMuBingListWindow(), GuanJie.七品), () => "招募壮丁，扩充自家部曲。"),
            (Duty(WuGuanManager._劫营, () => GameWindow.ShowJieYingListWindow(), GuanJie.四品), RaidRemark),
            (Duty(WuGuanManager._剿匪, () => GameWindow.ShowQiangDaoListWindow()), () => Left(Lairs.All.Count, "处贼寨未平，寨中多有宝物。", WuGuanManager._剿匪)),
            (new("调动", CityArt.PointIcon("事件图标"), () => GameWindow.ShowDiaoDongWindow()) { guanJie = GuanJie.八品, isJunZhuShow = false, HasCoolDown = true },
                () => ZhuJue.I.f_shenfen == ShenFen.一般 ? "提案将自己调动到其他城市" : "提案将其他武将调动到自己所属城市"),
            (new("任地", CityArt.PointIcon("政厅"), RenDi) { isTaiShou = true, isJunZhuShow = false, HasCoolDown = true }, () => "提案改任别处的太守。"),
            (new("人才", CityArt.PointIcon("舌战任务"), RenCai) { isJunZhuShow = false }, () => "上奏主公，请调贤才。"),
        ];
        Add(powers.Select(power => power.Card));
    }

    public void ShowZhiQuan()
    {
        foreach (var (card, describe) in powers) card.Show(describe());
    }

    static HuoDongOption Duty(string duty, Action open, GuanJie from = GuanJie.九品) => new(duty, DutyTexts.Icon(duty), open) { guanJie = from };

    static string Venues() => CityPoints.OfDuty(WuGuanManager._比武) is [_, ..] points ? points.Select(point => point.City().ShowName()).Join("·") : "—";

    static string Left(int count, string what, string duty) => count > 0 ? $"尚有{count}{what}" : DutyTexts.NotYetOpen(duty, "眼下无事，来年再看。");

    static string RaidRemark() =>
        ZhuJue.I.f_guanjie is GuanJie.六品 or GuanJie.五品 ? "可径往别家校场劫营。各营的名册，" : "突袭别家军营，夺其物资。";

    static void RenDi() => GameWindow.ShowRenDiBianGengWindow().init();

    static void RenCai() => GameWindow.ShowRenCaiTiAnWindow().Init();
}
