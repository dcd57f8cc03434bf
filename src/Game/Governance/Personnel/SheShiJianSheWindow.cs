namespace Fenggu.Game;

/// <summary>设施建设: the building slots of the player's city. A building is paid for at once and grows at each year end.</summary>
[Help("设施")]
public sealed class SheShiJianSheWindow : Window
{
    readonly Speaker aide = new();
    readonly Field funds = new("城市资金");
    readonly Slots slots;
    M_S_City _City = null!;

    public SheShiJianSheWindow() : base(2440, Tall)
    {
        Title = "设施";
        slots = new Slots(SelectJianZhu);
        Body.Add(new HBox(Theme.Gap) { aide.Grown(), funds.Sized(width: 400) }, slots);
    }

    public void init() => init(null, Domain.Home);

    public void init(M_S_WuJiang? junwei, M_S_City city)
    {
        _City = city;
        aide.Show(junwei ?? Aides.StandIn(ShenFen.郡丞, 0), $"{ZhuJue.I.ChengHuByHisOwn()}，要修建那个设施呢？");
    }

    public override void Refresh()
    {
        funds.Value = $"{_City.f_zijin}";
        slots.Init(_City);
    }

    public void SelectJianZhu(M_S_CityJianZhu slot) => GameWindow.ShowCityJianZhuWindow().Init(slot, () => SelectDanDangWuJiang(slot));

    public void SelectDanDangWuJiang(M_S_CityJianZhu cityJianZhu)
    {
        if (Construction.FreeGenerals(_City) is [_, ..] free)
        {
            var picker = GameWindow.ShowSheShiDanDangWindow();
            picker.init(cityJianZhu, free, () => StartBuild(cityJianZhu, picker.InCharge));
        }
        else
            Question.Confirm("修建" + cityJianZhu.f_jianzhu.f_showname, "当前没有可以负责修建的武将，是否开始修建？", () => StartBuild(cityJianZhu, null));
    }

    public void StartBuild(M_S_CityJianZhu cityJianZhu, M_S_WuJiang? inCharge)
    {
        Construction.Start(_City, cityJianZhu, inCharge);
        GameResult.Say($"{inCharge?.FullName()}开始修建{cityJianZhu.f_jianzhu.f_showname}", ResultType.GOOD);
        DB.Save();
    }

    public override void Close()
    {
        base.Close();
        GameTutor.Next("关闭设施");
    }

    sealed class Slots(Action<M_S_CityJianZhu> chosen) : CityJianZhu(showsPrices: true, cardHeight: 246)
    {
        protected override void SelectJianZhu(M_S_CityJianZhu slot) => chosen(slot);
    }
}

/// <summary>担当: picks who is in charge of a construction, the ablest first, with how far each would get it in a year.</summary>
public sealed class SheShiDanDangWindow : OfficerPicker
{
    /// <summary>Who was marked at the confirmation, if anybody.</summary>
    public M_S_WuJiang? InCharge { get; private set; }

    public void init(M_S_CityJianZhu cityJianZhu, List<M_S_WuJiang> wuJiangs, Action backAction)
    {
        var kind = cityJianZhu.f_jianzhu;
        var city = M_S_City.Require(cityJianZhu.f_cityname);
        var ability = M_G_Attribute.Require(kind.f_cankao_attr);
        int Progress(M_S_WuJiang? general) => Construction.YearlyProgress(city, cityJianZhu, general);
        int Years(M_S_WuJiang? general) => Mathf.CeilToInt(100f / Math.Max(1, Progress(general)));

        Frame.Width = Medium;
        Title = "担当";
        Heading = _ => $"选择负责建设{kind.f_showname.BanKuoHao()}的武将";
        Remark = $"无人担当也可动工，每年进度{Progress(null)}%，{Years(null)}年可成。";
        wuJiangScrollView.SetColumn("每年进度", Progress, general => $"{Progress(general)}%", size: SortSize.中);
        wuJiangScrollView.SetColumn("工期", Years, general => $"{Years(general)}年");
        Ask([.. wuJiangs.OrderByDescending(general => Construction.Skill(general, kind))], _ => false,
            [ability.f_showname == "修筑" ? "修筑" : $"修筑 {ability.f_showname}", "每年进度 工期"], chosen =>
            {
                InCharge = chosen.LastOrDefault();
                backAction();
            });
    }

    public void confirm() => Confirm();
}
