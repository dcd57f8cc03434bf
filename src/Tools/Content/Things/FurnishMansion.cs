namespace Fenggu.Tools;

/// <summary>Gives each mansion building its top level and the parameters it starts a life with, from its level rows.</summary>
sealed class FurnishMansion : IContentStep
{
    public BuildStage Stage => BuildStage.Goods;

    public void Run(ContentBuild build)
    {
        foreach (var building in M_S_FuDiSheShi.All)
        {
            var levels = M_G_FuDiSheShiLv.FindEntities(level => level.f_sheshiname == building.f_name);
            if (levels.Find(level => level.f_lv == Math.Max(1, building.f_lv)) is not { } start)
            {
                build.Error(building, "has no row for the level it starts at");
                continue;
            }
            if (building.f_maxlv == 0) building.f_maxlv = levels.Max(level => level.f_lv);

            // Capacities are read even while a building is not built.
            building.f_params_int = [.. start.f_params_int.Select(value => building.f_lv > 0 ? value : 0)];
            if (building.f_lv > 0) building.f_params_str = [.. start.f_params_str];
        }
    }
}
