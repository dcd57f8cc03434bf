namespace Fenggu.Game;

/// <summary>出兵指示: one of the player's other cities is ordered to attack at the year end.</summary>
[Help("出征")]
public sealed class ChuZhengZhiShiWindow : Window
{
    readonly Speaker aide = new();
    readonly CityScrollView cityScrollView = new();

    public ChuZhengZhiShiWindow() : base(2300)
    {
        Title = "出兵指示";
        Body.Add(aide, cityScrollView);
    }

    public void init(M_S_WuJiang? junwei)
    {
        aide.Show(junwei, "请选择要出兵的城市？");
        UpdateCities();
        cityScrollView.FitRows(most: 7);
    }

    public void UpdateCities() => cityScrollView.Show(Domain.Cities().Elsewhere(), SelectCity,
        "方针 目标 状态", Ledgers.Arms, "武将 资金 粮食", Ledgers.Standing, Ledgers.Works);

    public void SelectCity(string cityName)
    {
        var city = M_S_City.Require(cityName);
        if (city.f_fangzhen.IsAtWar()) GameResult.Say($"{city.ShowName()}目前已处于战争状态，无法出征");
        else if (Domain.Targets(city) is not [_, ..] targets) GameResult.Say($"{city.ShowName()}当前周边没有可以攻打的城市");
        else GameWindow.ShowGongDaMuBiaoWindow()
            .init(city, targets.ConvertAll(target => target.f_name), name => selectGongDaCity(city, name));
    }

    public void selectGongDaCity(M_S_City city, string targetName)
    {
        var target = M_S_City.Require(targetName);
        AskToMarch("出兵指示", city, target, () =>
        {
            Sieges.Declare(city, target);
            UpdateCities();
        });
    }

    internal static void AskToMarch(string title, M_S_City attacker, M_S_City target, Action yes) => Question.Confirm(title,
        $"确定要从{attacker.ShowName().Colored(Ink.Name)}出兵攻打{target.ShowName().Colored(Ink.Price)}吗？\n"
        + "<size=34>*战斗将会在季度结束时打响</size>", yes);
}
