namespace Fenggu.Game;

/// <summary>行商人: a sealed box from a pedlar, which may be better or worse than he says.</summary>
public sealed class SJE_02_XingShangRen() : Encounter("行脚商人")
{
    const string Buy = "买下";
    const int Solvent = 2000, Rich = 3200;

    ItemType _ItemType;
    Rare _Rare;

    public override EventTerms Terms => new(Buy) { Variables = "wupin jiage" };

    public override void OtherInit()
    {
        CanStart = ZhuJue.f_gold >= Solvent;
        _Rare = ZhuJue.f_gold >= Rich && RandomA.Percent(70) ? Rare.珍品 : Rare.上品;
        _ItemType = RandomA.One([ItemType.乐器, ItemType.宝物, ItemType.美酒]);
        if (GetJiaGe(_Rare, _ItemType) > ZhuJue.f_gold) _Rare = Rare.上品;
        variables["wupin"] = $"{(_ItemType == ItemType.美酒 ? "一壶" : "一件")}上好的[em1]{_ItemType}[/em1]";
        variables["jiage"] = GetJiaGe(_Rare, _ItemType);
    }

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Buy) OpenBox();
        GoOn(nextindex);
    }

    public static int GetJiaGe(Rare rare, ItemType itemType) => (rare, itemType) switch
    {
        (Rare.上品, ItemType.宝物) => 2000,
        (Rare.上品, ItemType.乐器) => 1800,
        (Rare.上品, ItemType.美酒) => 1500,
        (Rare.珍品, ItemType.宝物) => 3500,
        (Rare.珍品, ItemType.乐器) => 2800,
        (Rare.珍品, ItemType.美酒) => 2250,
        _ => 1200,
    };

    void OpenBox()
    {
        var price = GetJiaGe(_Rare, _ItemType);
        ZhuJue.f_gold -= price;
        _Rare += RandomA.Range(0, 100) switch { < 30 => 1, > 80 => -1, _ => 0 };
        var item = ShengChenUtil.CreateBaoWu(AnyItem(_ItemType, _Rare), ZhuJue.I, false);
        GameResult.Say($"资金 -{price}", ResultType.BAD);
        Good("获得了" + $"{item.f_showname}（{_Rare}）".BanKuoHao());
        SE.Coin.Play();
    }
}

/// <summary>买材料: a caravan offers a batch of what a distant city makes.</summary>
public sealed class SJE_07_MaiCaiLiao() : Encounter("购买材料")
{
    const string Buy = "收购材料";

    M_G_CaiLiao _CaiLiao = null!;
    int _Qty, _TotalCost;

    public override EventTerms Terms => new(Buy) { Variables = "cailiao city qty zijin" };

    static Rare BestGrade => ZhuJue.I.f_guanjie switch
    {
        GuanJie.八品 or GuanJie.七品 => Rare.凡品,
        GuanJie.六品 or GuanJie.五品 => Rare.上品,
        GuanJie.四品 => Rare.珍品,
        _ => Rare.逸品,
    };

    public override void OtherInit()
    {
        var grade = (Rare)RandomA.Range((int)Rare.凡品, (int)BestGrade + 1);
        _CaiLiao = RandomA.One(M_G_CaiLiao.FindEntities(material => material.f_rare == grade));
        var origin = RandomA.Pick([.. _CaiLiao.f_chandis.Where(city => city.f_name != ZhuJue.I.f_suoshu)])
            ?? _CaiLiao.f_chandis.FirstOrDefault();
        _Qty = Math.Min(RandomA.Range(5, 10), Mathf.FloorToInt(ZhuJue.f_gold / DanJia(_CaiLiao)));
        _TotalCost = Math.Min(ZhuJue.f_gold, Mathf.RoundToInt(DanJia(_CaiLiao) * _Qty * RandomA.Range(0.9f, 1.1f)));
        variables["cailiao"] = _CaiLiao.f_showname;
        variables["city"] = origin?.f_showname ?? "远方";
        variables["qty"] = _Qty;
        variables["zijin"] = _TotalCost;
    }

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg == Buy)
        {
            GameResult.Begin();
            Pay(_TotalCost);
            CangKu.AddCaiLiao(_CaiLiao.f_name, _Qty);
            Good($"获得了{_CaiLiao.f_showname.BanKuoHao()}×{_Qty}");
        }
        GoOn(msg == Buy ? nextindex : Ends);
    }

    public static float DanJia(M_G_CaiLiao caiLiao) => caiLiao.f_cost * 2.8f;
}

/// <summary>投资: a stake in a merchant's venture, about doubled seven times in ten.</summary>
public sealed class SJE_08_TouZi() : Encounter("商业投资")
{
    const int Gained = 6, Lost = 7;

    public override EventTerms Terms => new("2000 1000 500", Gained, Lost) { Variables = "zijin" };

    public override void EventMsg(string msg, int nextindex)
    {
        if (msg is "2000" or "1000" or "500") Spend(days: 0, "商业投资", () => touzi(int.Parse(msg)));
        else finish();
    }

    public void touzi(int value)
    {
        GameResult.Begin();
        var paysOff = RandomA.Percent(70);
        if (paysOff)
        {
            var gain = Mathf.RoundToInt(value * RandomA.Range(0.8f, 1.2f));
            SE.Coin.Play();
            Earn(gain);
            variables["zijin"] = gain;
        }
        else Pay(value);
        GoOn(paysOff ? Gained : Lost);
    }
}
