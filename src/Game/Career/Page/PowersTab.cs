namespace Fenggu.Game;

/// <summary>职权: the ways into the duties, and the proposals an officer may make.</summary>
sealed class PowersTab : Grid
{
    const int Across = 3;

    PowersTab(IEnumerable<HuoDongOption> cards) : base(Across, 14) => Add(cards);

    public static PowersTab All() => new([.. Duties(), .. Proposals()]);

    /// <summary>One row: the first duties that a career opens.</summary>
    public static PowersTab Foremost() => new(Duties().Take(Across).Select(card => card.Sized(height: 256)));

    public void ShowZhiQuan()
    {
        foreach (var card in Children.OfType<HuoDongOption>()) card.Show();
    }

    static HuoDongOption[] Duties() =>
    [
        Duty(WuGuanManager._巡城, XunCheng, () => "安民一月，换得书籍、资金与物资。"),
        Duty(WuGuanManager._比武, BiWu, Venues, GuanJie.八品),
        Hunt(WuGuanManager._通缉, JiBu, () => WantedMen.All.Count, "名要犯在逃，擒获可领悬赏。"),
        Duty(WuGuanManager._募兵, MuBing, () => "招募壮丁，扩充自家部曲。", GuanJie.七品),
        Duty(WuGuanManager._劫营, JieYing, RaidRemark, GuanJie.四品),
        Hunt(WuGuanManager._剿匪, QiangDao, () => Lairs.All.Count, "处贼寨未平，寨中多有宝物。"),
    ];

    static HuoDongOption[] Proposals() =>
    [
        new("调动", MapIcons.Event, DiaoDong, () => "提案将自己调动到其他城市")
        {
            guanJie = GuanJie.八品, isJunZhuShow = false, HasCoolDown = true,
        },
        new("任地", PictureFolder.MapPoints.PathOf("政厅"), RenDi, () => "提案改任别处的太守。")
        {
            isTaiShou = true, isJunZhuShow = false, HasCoolDown = true,
        },
        new("人才", PictureFolder.MapPoints.PathOf("舌战任务"), RenCai, TalentRemark)
        {
            isJunZhuShow = false, HasWork = () => Option.I.f_zouzhang > 0,
        },
    ];

    static HuoDongOption Duty(string duty, Action open, Func<string> describe, GuanJie from = GuanJie.九品) =>
        new(duty, DutyTexts.Icon(duty), open, describe) { guanJie = from, Silent = true };

    static HuoDongOption Hunt(string duty, Action open, Func<int> count, string what) =>
        new(duty, DutyTexts.Icon(duty), open, () => Left(duty, count(), what)) { HasWork = () => count() > 0, Silent = true };

    static string Venues() =>
        CityPoints.OfDuty(WuGuanManager._比武) is [_, ..] points ? points.Select(point => point.City().ShowName()).Join("·") : "—";

    static string Left(string duty, int count, string what) => count > 0 ? $"尚有{count}{what}" : DutyTexts.NotYetOpen(duty, "眼下无事，来年再看。");

    // Raids are open two grades before their list is, of which the card goes on to say when.
    static string RaidRemark() =>
        ZhuJue.I.f_guanjie < GuanJie.四品 ? "六品起可亲往别家校场劫营。各营名册：" : "突袭别家军营，夺其物资。";

    static string TalentRemark() =>
        "上奏主公，请调贤才。" + (Option.I.f_zouzhang > 0 ? $"现有奏章{Option.I.f_zouzhang}道。" : "须有奏章，太守每年得一道。");

    static void XunCheng() => GameWindow.ShowXunChengListWindow();

    static void BiWu() => GameWindow.ShowBiWuListWindow();

    static void JiBu() => GameWindow.ShowTongJiListWindow();

    static void MuBing() => GameWindow.ShowMuBingListWindow();

    static void JieYing() => GameWindow.ShowJieYingListWindow();

    static void QiangDao() => GameWindow.ShowQiangDaoListWindow();

    static void DiaoDong() => GameWindow.ShowDiaoDongWindow();

    static void RenDi() => GameWindow.ShowRenDiBianGengWindow().initOther();

    static void RenCai() => GameWindow.ShowRenCaiTiAnWindow().Init(null);
}
