namespace Fenggu.Game;

/// <summary>调动命令: the player plans, city by city, where his generals are to serve, and sends them all at once.</summary>
[Help("调动")]
public sealed class DiaoDongMingLingWindow : Window
{
    static readonly string[] GovernorsColumns = ["所属 亲密 身份", "评价 部曲 士气", Ledgers.Ratings, Ledgers.Arts, "官职 官阶", "职别 忠诚"];
    static readonly string[] RulersColumns = ["所属 评价 官阶", "身份 部曲 士气", Ledgers.Ratings, Ledgers.Arts, "职别 忠诚", "官职 亲密"];

    readonly Speaker aide = new();
    readonly CityScrollView cityScrollView = new();
    readonly Text summary = new("", Theme.Small, Theme.Faded) { Wrap = false, ShrinkToFit = true };
    readonly TransferPlan plan = new();
    M_S_City _CurrentCity = null!;

    public DiaoDongMingLingWindow() : base(2300)
    {
        Title = "调动命令";
        cityScrollView.SetPlanColumn("调动后", city => city.GetWuJiangs().Count, plan.HeadCount);
        Body.Add(aide, cityScrollView, summary);
        Buttons.Add(("确定", ConfirmAll), ("取消", Close));
    }

    public void init(M_S_WuJiang? junwei)
    {
        aide.Show(junwei, "要如何安排你的下属呢？");
        cityScrollView.Show(plan.Cities, SelectCity, "武将 调动后", Ledgers.Arms, Ledgers.Standing, Ledgers.Stores, Ledgers.Works);
        cityScrollView.FitRows(most: 6);
    }

    public override void Refresh()
    {
        cityScrollView.ShowPage();
        summary.Value = plan.Moves.Count == 0 ? "点选一座城市，再挑选要调往那里的武将。" : $"将有{plan.Moves.Count}名武将调任，原有的职务一并解除。";
    }

    public void SelectCity(string cityname)
    {
        var city = M_S_City.Require(cityname);
        _CurrentCity = city;
        var request = $"选择调动到{city.ShowName().BanKuoHao()}的武将";
        GameWindow.ShowWindow(new OfficerPicker { Title = "调动", Most = int.MaxValue, Heading = _ => request })
            .Ask(plan.Outside(city), general => plan.IsBoundFor(general, city), ZhuJue.I.IsRuler() ? RulersColumns : GovernorsColumns,
                ConfirmWuJiang);
    }

    public void ConfirmWuJiang(List<M_S_WuJiang> marked) => plan.Send(_CurrentCity, marked);

    public void ConfirmAll()
    {
        if (plan.Moves.Count > 0) GameResult.Begin();
        foreach (var (general, city) in plan.Moves) GameResult.Append($"{general.FullName()}已调动到{city.ShowName()}上任。", ResultType.NORMAL);
        plan.CarryOut();
        Close();
    }
}
