namespace Fenggu.Tools;

/// <summary>兵符: gives the player an empty stock of tallies for every troop type.</summary>
sealed class BuildTallies : IContentStep
{
    public BuildStage Stage => BuildStage.Slots;

    public void Run(ContentBuild build)
    {
        foreach (var troop in M_G_BingZhong.All)
        {
            var tallies = M_S_ZhuJueBingZhong.NewEntity();
            tallies.f_name = troop.f_name;
            tallies.f_bingzhong = troop;
        }
    }
}
