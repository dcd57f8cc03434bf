namespace Fenggu.Game;

/// <summary>物资分配: money and grain are drawn from some cities and given to others; all that is drawn must be placed.</summary>
[Help("物资分配")]
public sealed class WuZiFenPeiWindow : Window
{
    readonly Speaker aide = new();
    readonly CityScrollView CityScrollView = new();
    readonly SupplyPlan plan = new(Domain.Cities());
    readonly Section CityNode = new("", gap: 20);
    readonly Store funds, grain;
    readonly GameButton ConfirmButton;
    M_S_City _CurrentCity = Domain.Home;

    public WuZiFenPeiWindow() : base(2360, Tall)
    {
        Title = "物资分配";
        funds = new Store("资金", OnZiJinChange, ZiJinMin, ZiJinMax);
        grain = new Store("粮草", OnLiangShiChange, LiangShiMin, LiangShiMax);
        CityNode.Add(funds, grain, new Text("先从一城调出，再点选别城调入。\n待分配的物资须全部分完。", Theme.Small, Theme.Faded));
        CityScrollView.SetPlanColumn("资金调动后", city => city.f_zijin, city => plan[city].newZiJin);
        CityScrollView.SetPlanColumn("粮食调动后", city => city.f_liangcao, city => plan[city].newLiangCao);
        CityScrollView.SetDigits(9, "资金调动后", "粮食调动后");
        var left = new VBox(Theme.Gap) { aide, CityScrollView };
        Body.Add(new HBox(48) { Grow = 1, Align = Align.Stretch, Children = { left.Grown(), CityNode.Sized(width: 760) } });
        ConfirmButton = Buttons.Add("确定", Confirm);
        Buttons.Add("取消", Close);
    }

    public void init(M_S_WuJiang? junwei)
    {
        aide.Show(junwei, "要怎样分配你治下的物资呢？");
        CityScrollView.Show(Domain.Cities(), SelectCity, () => _CurrentCity,
            "资金 资金调动后:调动后", "粮食:粮草 粮食调动后:调动后", Ledgers.Arms, Ledgers.Standing, Ledgers.Works);
    }

    public void SelectCity(string cityName)
    {
        _CurrentCity = M_S_City.Require(cityName);
        Refresh();
    }

    public override void Refresh()
    {
        CityNode.Heading.Value = _CurrentCity.ShowName();
        funds.Show(_CurrentCity.f_zijin, plan[_CurrentCity].newZiJin, plan.LooseFunds);
        grain.Show(_CurrentCity.f_liangcao, plan[_CurrentCity].newLiangCao, plan.LooseGrain);
        CityScrollView.ScrollView.Rebind();
        ConfirmButton.Enabled = plan.IsComplete;
    }

    public void OnZiJinChange(int amount)
    {
        plan.SetFunds(_CurrentCity, amount);
        Refresh();
    }

    public void OnLiangShiChange(int amount)
    {
        plan.SetGrain(_CurrentCity, amount);
        Refresh();
    }

    public void ZiJinMin() => OnZiJinChange(0);

    public void ZiJinMax() => OnZiJinChange(int.MaxValue);

    public void LiangShiMin() => OnLiangShiChange(0);

    public void LiangShiMax() => OnLiangShiChange(int.MaxValue);

    public void Confirm()
    {
        if (plan.CarryOut() is [.., var last]) GameResult.Say($"将{last.ShowName()}等城市的物资进行了重新分配");
        Close();
    }

    /// <summary>One kind of goods in the picked city. The slider runs over a share, so that its ends are exact for any sum.</summary>
    sealed class Store : Well
    {
        readonly Field stock, loose = new("待分配");
        readonly Slider slider;
        int most;

        public Store(string goods, Action<int> changed, Action empty, Action fill) : base(gap: 14)
        {
            stock = new Field(goods);
            slider = new Slider(changed: share => changed((int)((double)share * most))) { AccessibleName = goods };
            Add(stock, slider, new HBox { GameButton.Small("全部调出", empty), new Spacer(), GameButton.Small("全部调入", fill) }, loose);
        }

        public void Show(int now, int planned, int unplaced)
        {
            most = planned + unplaced;
            stock.ShowChange(now, planned);
            loose.Value = $"{unplaced}".Colored(unplaced > 0 ? Theme.Vermilion : Theme.Ink);
            slider.SetQuietly(most > 0 ? (float)planned / most : 0);
        }
    }
}
