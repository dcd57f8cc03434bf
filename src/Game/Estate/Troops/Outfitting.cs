namespace Fenggu.Game;

/// <summary>开发兵装: blueprints of the weapons that suit a unit are turned into its experience.</summary>
public sealed class Outfitting
{
    readonly M_S_BuQu unit;

    public Outfitting(M_S_BuQu unit)
    {
        this.unit = unit;
        var suited =
            M_S_ShengChanTuZhi.All.Where(blueprint => blueprint.f_qty > 0 && unit.f_bingzhong.f_wuqitypes.Contains(blueprint.f_itemtype));
        Blueprints = [.. suited.OrderBy(blueprint => blueprint.f_rare)];
        Clear();
    }

    /// <summary>The plainest first. How many of each are chosen stands in its `f_select_qty`.</summary>
    public List<M_S_ShengChanTuZhi> Blueprints { get; }

    /// <summary>The soldiers whom the chosen blueprints make ready at least: a caring commander gets more out of them.</summary>
    public int Preview => Math.Min(Troops.Learners(unit), (unit.f_exp + Chosen(worth => worth)) / unit.f_bingzhong.f_cost);

    public static bool IsOpenTo(M_S_BuQu unit) => Mansion.LevelOf(TrainingGround.Armoury) > 0 && Troops.Learners(unit) > 0;

    public static int GetTuZhiExp(Rare rare) => rare switch
    {
        Rare.下品 or Rare.凡品 => 3000,
        Rare.上品 => 6000,
        Rare.珍品 => 10000,
        Rare.逸品 => 15000,
        _ => 1,
    };

    public void Clear() => Blueprints.ForEach(blueprint => blueprint.f_select_qty = 0);

    /// <summary>Chooses among those allowed just enough to make every soldier ready.</summary>
    public void Fill(Predicate<M_S_ShengChanTuZhi> isAllowed)
    {
        Clear();
        var need = unit.f_bingzhong.f_cost * Troops.Learners(unit) - unit.f_exp;
        foreach (var blueprint in Blueprints.FindAll(isAllowed).TakeWhile(_ => need > 0))
        {
            var worth = GetTuZhiExp(blueprint.f_rare);
            blueprint.f_select_qty = Math.Min(blueprint.f_qty, Mathf.CeilToInt((float)need / worth));
            need -= worth * blueprint.f_select_qty;
        }
    }

    public void Apply()
    {
        Troops.SetExperience(unit, unit.f_exp + Chosen(TrainingGround.WithCare));
        Blueprints.ForEach(blueprint => blueprint.f_qty -= blueprint.f_select_qty);
        Clear();
        DB.Save();
    }

    int Chosen(Func<int, int> valued) => Blueprints.Sum(blueprint => valued(GetTuZhiExp(blueprint.f_rare)) * blueprint.f_select_qty);
}
