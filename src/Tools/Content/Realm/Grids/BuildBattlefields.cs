namespace Fenggu.Tools;

/// <summary>Builds the grid of every kind of battlefield from its layout.</summary>
public sealed class BuildBattlefields : IContentStep
{
    public BuildStage Stage => BuildStage.Map;

    public void Run(ContentBuild build)
    {
        foreach (var type in Enum.GetValues<BattleGroundType>())
        {
            var file = BattleGroundToDB.FileOf(type);
            var layout = new TileLayout(build.Text(file), BattleGroundToDB.Palette);
            if (!layout.IsComplete(BattleGroundToDB.Width, BattleGroundToDB.Height, BattleGroundToDB.Palette))
                build.Error(file, $"must be {BattleGroundToDB.Height} lines of {BattleGroundToDB.Width} of {BattleGroundToDB.Palette}");
            new BattleGroundToDB(type, layout).toDB();
        }
    }
}
