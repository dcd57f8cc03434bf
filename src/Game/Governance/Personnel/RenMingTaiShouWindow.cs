namespace Fenggu.Game;

/// <summary>任命太守: the ruler's other cities, and beside them the governor and mandate of the one that he has picked.</summary>
[Help("任命太守")]
public sealed class RenMingTaiShouWindow : Window
{
    const string Nobody = "——";

    readonly Speaker aide = new();
    readonly CityScrollView cityScrollView = new();
    readonly Stack panel = new() { Width = 780 };
    M_S_City? _currentCity;
    M_S_WuJiang? _currentTaishou;
    ToggleInfo _fangzhenInfo = null!, _zhangzhengInfo = null!, _wujiangInfo = null!;

    public RenMingTaiShouWindow() : base(2360, Tall)
    {
        Title = "任命太守";
        cityScrollView.SetColumn("太守2", city => Governors.DeputyOf(city)?.FullName());
        var left = new VBox(Theme.Gap) { aide, cityScrollView };
        Body.Add(new HBox(48) { Grow = 1, Align = Align.Stretch, Children = { left.Grown(), panel } });
    }

    Mandate Pending => new((CityWeiRenFaZhen)_fangzhenInfo.GetValue(), _zhangzhengInfo.GetValue() != 0, _wujiangInfo.GetValue() != 0);

    public void init(M_S_WuJiang? junwei)
    {
        aide.Show(junwei, "要如何安排你的下属呢？");
        UpdateCities();
        CloseCity();
    }

    public void UpdateCities() => cityScrollView.Show(Domain.OfFaction().Elsewhere(), SelectCity, () => _currentCity,
        "太守2:太守 武将", "发展 战争 分配", Ledgers.Arms, Ledgers.Standing, Ledgers.Stores, Ledgers.Works);

    public void SelectCity(string cityname)
    {
        _currentCity = M_S_City.Require(cityname);
        Choose(Governors.DeputyOf(_currentCity), Mandate.Of(_currentCity));
    }

    public void ChangeTaiShou()
    {
        var city = _currentCity!;
        var picker = GameWindow.ShowWindow(new OfficerPicker
        {
            Title = "太守人选",
            Heading = _ => $"选择一名五品或以上的武将担任{city.ShowName()}太守",
            Remark = "只有本城的武将可以出任，别城的须先在「人事」中调来。不选任何人，便由你亲自兼领。",
        });
        picker.Ask(Governors.Candidates(city), person => person == _currentTaishou,
            ["评价 职别 官阶", Ledgers.Ratings, Ledgers.Arts, "部曲 士气", "官职 忠诚"],
            ConfirmSelectWuJiang);
    }

    /// <summary>What to develop passes from one governor to the next; the other orders begin again from the city's.</summary>
    public void ConfirmSelectWuJiang(List<M_S_WuJiang> marked)
    {
        var mandate = Mandate.Of(_currentCity!);
        Choose(marked.FirstOrDefault(), _currentTaishou == null ? mandate : mandate with { Development = Pending.Development });
    }

    public void ConfirmCity()
    {
        Governors.Appoint(_currentCity!, _currentTaishou, Pending);
        GameResult.Say(_currentCity!.ShowName() + (_currentTaishou == null ? "由你亲自兼领" : $"已交由{_currentTaishou.FullName()}治理"));
        CloseCity();
        UpdateCities();
    }

    public void CloseCity()
    {
        var advice = new Text("请点选一座城市。\n\n委任太守之后，他会自行治理，\n并且每年向你进献物资。", color: Theme.Faded) { Align = Align.Center };
        _currentCity = null;
        ShowPanel(new Well { Justify = Align.Center, Children = { advice } });
    }

    public string GetZiYuan() => _currentTaishou == null ? Nobody : ZhiQuanManager.GetJunZhuShangJiao(_currentCity!, _currentTaishou);

    void Choose(M_S_WuJiang? governor, Mandate mandate)
    {
        ToggleInfo Choice(int value) => governor == null ? new(0, [0, 1, 2]) : new(value, []);
        _currentTaishou = governor;
        _fangzhenInfo = Choice((int)mandate.Development);
        _zhangzhengInfo = Choice(mandate.MayFight ? 1 : 0);
        _wujiangInfo = Choice(mandate.MayStaff ? 1 : 0);
        UpdateCityInfo();
    }

    void UpdateCityInfo()
    {
        var governor = _currentTaishou;
        var face = new PortraitFrame(220, path: governor?.TouXiang());
        var name = new VBox(16) { new Text(governor?.FullName() ?? Nobody, Theme.Title), GameButton.Small("更换太守", ChangeTaiShou) };
        ShowPanel(new Section(_currentCity!.ShowName(), gap: 22)
        {
            new HBox(36) { face, name },
            new Field("发展", MyToggle.Row(_fangzhenInfo, "均衡", "军备", "内政")),
            Order("战争", MyToggle.Row(_zhangzhengInfo, "不许", "允许"), "自行出兵"),
            Order("分配", MyToggle.Row(_wujiangInfo, "禁止", "自由"), "调走武将"),
            new Well(4) { new Text("每年进献", Theme.Small, Theme.Faded), new Text(GetZiYuan(), Theme.Small) }.Grown(),
            new ButtonRow().With(row => row.Add(("确定", ConfirmCity), ("取消", CloseCity))),
        });
    }

    static Field Order(string label, Node choices, string meaning) =>
        new(label, choices) { new Text(meaning, Theme.Small, Theme.Faded) { Wrap = false } };

    void ShowPanel(Node content)
    {
        panel.DestroyChildren();
        panel.Add(content);
    }
}
