namespace Fenggu.Game;

/// <summary>The next level of a building: what it asks for, what the player lacks for it, and the building of it.</summary>
public sealed class BuildPlan(M_S_FuDiSheShi facility)
{
    /// <summary>None at the top level.</summary>
    public M_G_FuDiSheShiLv? Next { get; } = facility.NextLevel();

    /// <summary>A building that grows by itself has its terms on the level it leaves, any other on the level it reaches.</summary>
    public M_G_FuDiSheShiLv? Terms => Next != null && facility.GrowsByItself() ? facility.CurrentLevel() : Next;

    public List<BuildCost> Costs => Terms == null ? [] : facility.GrowsByItself() ? BuildCost.Basic(Terms) : BuildCost.All(Terms);

    public string Condition =>
        Terms == null ? "已满级"
        : facility.GrowsByItself() ? $"正厅{Terms.f_needzhengtinglv}级"
        : AsksForGrade ? $"{Terms.f_needguanjie}官"
        : $"{Terms.f_needzhengtinglv}级将军府";

    public bool IsConditionMet =>
        Terms != null && (AsksForGrade ? ZhuJue.I.f_guanjie >= Terms.f_needguanjie : LeadingLevel >= Terms.f_needzhengtinglv);

    public bool CanBuild => IsConditionMet && !Costs.Exists(cost => cost.IsShort);

    /// <summary>The condition if it isn't met, and how much is missing of each cost.</summary>
    public IEnumerable<string> Lacks => Costs.Where(cost => cost.IsShort).Select(cost => $"{cost.ShownName}{cost.Needed - cost.Owned}")
        .Prepend(IsConditionMet ? "" : Condition).Where(lack => lack != "");

    /// <summary>The promotion to its grade will build it, free.</summary>
    public bool ComesWithGrade => facility.f_lv == 0 && !IsConditionMet && AsksForGrade;

    bool AsksForGrade => !facility.GrowsByItself() && Terms!.f_needguanjie != GuanJie.无;

    int LeadingLevel => facility.GrowsByItself() ? Achievements.Hall.f_lv : Mansion.LevelOf(Mansion.Residence);

    /// <summary>Builds or extends a building of the 将军府, or says all that stands in the way.</summary>
    public bool Build()
    {
        GameResult.Begin();
        if (Next == null || !CanBuild)
        {
            foreach (var refusal in Refusals()) GameResult.Append(refusal, ResultType.NORMAL);
            return false;
        }
        Costs.ForEach(cost => cost.Pay());
        Raise(Next);
        Announce();
        if (facility.f_showname == Mansion.Council) YiShiTingManager.YiShiTingUpgrade();
        DB.Save();
        return true;
    }

    /// <summary>The step of a building that grows by itself, once <see cref="FuDiWindow"/> has charged for it.</summary>
    public void Grow()
    {
        facility.f_lv++;
        facility.f_isunlock = true;
        facility.f_params_int = [.. Next!.f_params_int];
    }

    IEnumerable<string> Refusals()
    {
        if (Next == null) yield return facility.f_showname + "已扩建至最大规模";
        else if (!IsConditionMet) yield return AsksForGrade ? $"官阶未达到{Next.f_needguanjie}" : "将军府等级不足";
        foreach (var cost in Costs.Where(cost => cost.IsShort)) yield return cost.ShownName + "不足";
    }

    void Raise(M_G_FuDiSheShiLv level)
    {
        var bonus = facility.f_showname == Mansion.Residence ? facility.f_value_int : 0;
        facility.f_lv = level.f_lv;
        facility.f_isunlock = true;
        facility.f_params_int = [.. level.f_params_int.Select((number, index) => index == 0 ? number + bonus : number)];
        facility.f_params_str = [.. level.f_params_str];
    }

    void Announce()
    {
        var player = Life.MingCi(ZhuJue.I.FullName());
        var building = Life.MingCi(facility.f_showname);
        var isNew = facility.f_lv == 1;
        GameResult.Append(facility.f_showname + (isNew ? "建造完成" : "扩建完成"), ResultType.GOOD);
        Life.Add(isNew ? $"{player}在府邸中修建了{building}。" : $"{player}将{building}扩建到了{facility.f_lv}级。");
    }
}
