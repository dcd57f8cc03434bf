namespace Fenggu.Game;

/// <summary>任地变更: the player and his staff change places with those of another city: one of his own, or one that he asks for.</summary>
[Help("任地变更")]
public sealed class RenDiBianGengWindow : Window
{
    public const string OwnSeatHelp = "治所变更";

    internal static readonly string[] Columns = ["太守 武将 影响力:影响", Ledgers.Arms, Ledgers.Standing, Ledgers.Stores, Ledgers.Works];

    readonly CityScrollView cityScrollView = new();
    readonly Text terms = new("", 36, Theme.Faded);
    bool _isSelf;

    public RenDiBianGengWindow() : base(2300)
    {
        cityScrollView.ScrollView.EmptyText = "别无可去的城市";
        Body.Add(terms, cityScrollView);
    }

    public void initSelf()
    {
        _isSelf = true;
        Title = "治所变更";
        Help.helpType = OwnSeatHelp;
        terms.Value = "两城的武将与太守全部对调；资金、粮食与兵力留在原城。";
        cityScrollView.Show(Domain.Cities().Elsewhere(), SelectCity, "武将 规模 影响力:影响", Ledgers.Arms, "繁荣 资金 粮食", Ledgers.Works);
    }

    public void initOther()
    {
        Title = "任地变更";
        terms.Value = "两城的武将与太守全部对调；此后一年之内，不能再提调动。";
        cityScrollView.Show(Domain.OfFaction().Elsewhere().FindAll(city => !city.IsGovernedByPlayer()), SelectCity, Columns);
    }

    public override void Refresh() => cityScrollView.FitRows(most: 9);

    public void SelectCity(string cityname)
    {
        var target = M_S_City.Require(cityname);
        Action<M_S_City> move = _isSelf ? Transfers.MoveSeat : Transfers.Propose;
        Close();
        Question.YesOrNo("任地变更", ExchangeQuestion(target, "任地"), () =>
        {
            move(target);
            GameResult.Say($"此后由你坐镇{target.ShowName()}，麾下武将已先行赴任", ResultType.GOOD);
        });
    }

    internal static string ExchangeQuestion(M_S_City target, string charge) =>
        $"将交换所有隶属于{Domain.Home.ShowName().Colored(Ink.Name)}和{target.ShowName().Colored(Ink.Name)}的武将，"
        + $"确定要将{charge}变更到{target.ShowName().Colored(Ink.Name)}吗？";
}
