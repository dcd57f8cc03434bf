namespace Fenggu.Tools;

/// <summary>Builds the grid of every kind of battlefield from its layout.</summary>
sealed class BuildBattlefields : IContentStep
{
    public BuildStage Stage => BuildStage.Map;

    public void Run(ContentBuild build)
    {
        foreach (var type in Enum.GetValues<BattleGroundType>())
        {
            var layout = build.Battlefield(type);
            foreach (var (line, fault) in layout.Faults(BattleGroundToDB.Width, BattleGroundToDB.Height, BattleGroundToDB.Palette))
                build.Error(new Place(BattleGroundToDB.FileOf(type), line), fault);
            new BattleGroundToDB(type, layout).toDB();
        }
    }
}
