namespace Fenggu.Game;

/// <summary>锻造: the weapons that the city's craftsman will make for the player.</summary>
public sealed class DuanZaoIIWindow() : CounterWindow("锻造武器", "锻造")
{
    M_S_ShengChanTuZhi? chosen;

    public static bool GoldEnough(M_S_ShengChanTuZhi tuZhi, M_S_City city) => ZhuJue.f_gold >= tuZhi.DuanZaoJiaGe(city);

    public void Init()
    {
        var offers = Smithy.Offers(City);
        Trader.Show(City.Townsman("工匠"), City, Markup());
        Detail.Hint = "点选式样，当日可取" + (offers.Count < Smithy.Known(City).Count ? "\n\n压箱底的手艺\n只为交情深厚的人施展" : "");
        List.EmptyText = "没有可打的式样";
        List.init(offers.Count, (index, row) =>
        {
            var blueprint = offers[index];
            row.init(WareOf(blueprint), index, blueprint == chosen, GoldEnough(blueprint, City), () => selectTuZhi(blueprint));
        });
    }

    public override void Refresh()
    {
        List.Rebind();
        UpdateGold(-chosen?.DuanZaoJiaGe(City) ?? 0);
    }

    public void selectTuZhi(M_S_ShengChanTuZhi tuZhi)
    {
        chosen = tuZhi;
        ShowDetail(tuZhi);
        Refresh();
    }

    public void ShowDetail(M_S_ShengChanTuZhi tuZhi) => Detail.Show(WareOf(tuZhi));

    protected override void Deal()
    {
        SE.Coin.Play();
        GameDialogue.StopConversation();
        Windfall.ShowAfter($"锻造{chosen!.f_showname}...", Smithy.Forge(chosen, City));
    }

    static Ware WareOf(M_S_ShengChanTuZhi blueprint) => Ware.Of(blueprint, blueprint.DuanZaoJiaGe(City));
}
