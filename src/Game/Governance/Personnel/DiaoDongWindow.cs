namespace Fenggu.Game;

/// <summary>调动提案: the player asks to serve in another city of his faction. A governor takes his staff along.</summary>
public sealed class DiaoDongWindow : Window
{
    const int NamesShown = 3;

    readonly CityScrollView cityScrollView = new();
    readonly Field mudidiText = new("调往", "请在上表点选一座城市"), wujiangText = new("人员", Movers());
    readonly GameButton confirm;
    M_S_City? _SelectCity;

    public DiaoDongWindow() : base(2300)
    {
        Title = "调动提案";
        cityScrollView.ScrollView.EmptyText = "别无可去的城市";
        var terms = Transfers.MovesWithStaff ? "两城武将与太守对调" : "原有的职务一并解除";
        var warning = new Text($"{terms}；此后一年之内，不能再提调动。", Theme.Small, Theme.Faded);
        Body.Add(cityScrollView, new Well { new Grid(2, 16) { mudidiText, wujiangText }, warning });
        confirm = Buttons.Add("确定", Confirm);
        confirm.Enabled = false;
        Buttons.Add("取消", Close);
        cityScrollView.Show(Domain.OfFaction().Elsewhere(), SelectCity, () => _SelectCity, RenDiBianGengWindow.Columns);
        cityScrollView.FitRows(most: 7);
    }

    public void SelectCity(string cityname)
    {
        _SelectCity = M_S_City.Require(cityname);
        mudidiText.Value = $"{Domain.Home.ShowName()} <b>>></b> {_SelectCity.ShowName().Colored(Theme.Vermilion)}";
        confirm.Enabled = true;
    }

    public void Confirm()
    {
        if (!Transfers.MovesWithStaff) ConfirmFinish();
        else Question.YesOrNo("调动提案", RenDiBianGengWindow.ExchangeQuestion(_SelectCity!, "当前的管辖地"), ConfirmFinish);
    }

    public void ConfirmFinish()
    {
        var moved = Transfers.MovesWithStaff ? "及下属已调动至" : "已调动至";
        Transfers.Propose(_SelectCity!);
        GameResult.Say(ZhuJue.I.FullName() + moved + _SelectCity!.ShowName(), ResultType.GOOD);
        Close();
    }

    static string Movers()
    {
        if (!Transfers.MovesWithStaff) return ZhuJue.I.FullName();
        var names = Domain.Home.GetWuJiangs().OrderBy(person => person.f_shenfen).Take(NamesShown)
            .Select(person => person.FullName()).ToList();
        return string.Join("、", names) + (names.Count > 1 ? "等" : "");
    }
}
