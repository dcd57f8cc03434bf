namespace Fenggu.Tools;

/// <summary>Every scenario places each unique item once, and its horses with the breedings they have left.</summary>
sealed class CheckPlacedItems : IContentCheck
{
    // Placed without an owner it would turn up at a merchant's, for the price of a common elixir.
    const string NeverPlaced = "华佗五圣丹";

    public void Check(ContentBuild build)
    {
        foreach (var scenario in M_JB_JuBen.All)
        {
            var placements = M_JB_BaoWu.By_juben(scenario.f_name);
            foreach (var item in M_G_BaoWu.FindEntities(item => item.f_isunique))
            {
                var times = placements.Count(placed => placed.f_baowu == item);
                var expected = item.f_name == NeverPlaced ? 0 : 1;
                build.Expect(scenario, times == expected, $"places 「{item.f_name}」 {times} times instead of {expected}");
            }
        }
        foreach (var horse in M_JB_BaoWu.FindEntities(placed => placed.f_baowu?.f_itemtype == ItemType.骏马))
            build.Expect(horse, horse.f_params_int.Count == 1, "is a horse, and needs its breedings left in params_int");
    }
}
