namespace Fenggu.Game;

/// <summary>The older forge, which sells blueprints and works the player's own materials for the plain fee. Nothing opens it.</summary>
[Unopened]
public sealed class DuanZaoWindow : CounterWindow
{
    readonly VBox materials = new(4);
    readonly GameButton BuyTuZhiButton;
    M_S_ShengChanTuZhi? chosen;

    public DuanZaoWindow() : base("来料锻造", "锻造", closesQuietly: true)
    {
        Trader.Active = false;
        Detail.Hint = "点选图纸，查看所需材料";
        Detail.Add(materials);
        BuyTuZhiButton = Foot.Add(GameButton.Small("购买图纸", BuyTuZhi));
    }

    List<M_S_ShengChanCaiLiao> Needs => chosen == null ? [] : M_S_ShengChanCaiLiao.By_tuzhi(chosen);

    public void Init() => Init([.. M_G_DuanZao.All.Where(row => row.f_city?.f_name == Option.I.f_city).Select(row => row.f_tuzhi!)]);

    public void Init(List<M_S_ShengChanTuZhi> blueprints) => List.init(blueprints.Count, (index, row) =>
    {
        var blueprint = blueprints[index];
        var isAffordable = ZhuJue.f_gold >= blueprint.f_gongjiangcost;
        row.init(WareOf(blueprint), index, blueprint == chosen, isAffordable, () => SelectTuZhi(blueprint.f_name));
    });

    public override void Refresh()
    {
        List.Rebind();
        BuyTuZhiButton.Active = chosen != null;
        BuyTuZhiButton.Enabled = chosen is { f_islearn: false };
        BuyTuZhiButton.Caption = chosen is { f_islearn: false } ? $"购买图纸（{PriceOf(chosen)}）" : "已学会";
        materials.DestroyChildren();
        foreach (var need in Needs) materials.Add(new Field(need.f_cailiaoname, labelWidth: 160)).ShowCost(need.f_qty, Stock(need));
        UpdateGold(-chosen?.f_gongjiangcost ?? 0, canDeal: Needs.TrueForAll(Workshop.IsInStock));
    }

    public void SelectTuZhi(string TuZhiName)
    {
        chosen = M_S_ShengChanTuZhi.Require(TuZhiName);
        Detail.Show(WareOf(chosen));
        Refresh();
    }

    public void BuyTuZhi()
    {
        if (ZhuJue.f_gold < chosen!.f_tuzhicost)
        {
            GameResult.Say("资金不足", ResultType.BAD);
            return;
        }
        chosen.f_islearn = true;
        ZhuJue.f_gold -= chosen.f_tuzhicost;
        Refresh();
        DB.Save();
    }

    protected override bool ClosesAfterDeal => false;

    protected override void Deal()
    {
        var weapon = ShengChenUtil.CreateBaoWu(chosen!.f_chanchu[0], ZhuJue.I, NeedCaiLiao: true);
        GameChengJiu.Up(ChengJiu.锻造);
        ZhuJue.f_gold -= chosen.f_gongjiangcost;
        Windfall.ShowAfter($"{chosen.f_showname}生产中...", weapon);
    }

    static int Stock(M_S_ShengChanCaiLiao need) => CangKu.GetCaiLiaoQty(need.f_cailiaoname);

    static string PriceOf(M_S_ShengChanTuZhi blueprint) =>
        $"{blueprint.f_tuzhicost}金".Colored(ZhuJue.f_gold < blueprint.f_tuzhicost ? Theme.Vermilion : Theme.Ink);

    static Ware WareOf(M_S_ShengChanTuZhi blueprint) =>
        Ware.Of(blueprint, blueprint.f_gongjiangcost) with { Description = blueprint.f_desc, Remark = Readiness(blueprint) };

    static string Readiness(M_S_ShengChanTuZhi blueprint) => ZhuJue.f_gold < blueprint.f_gongjiangcost
        ? "资金不足".Colored(Theme.Vermilion)
        : Workshop.StockState(blueprint).Colored(Workshop.HasMaterials(blueprint) ? Theme.Jade : Theme.Vermilion);
}
