namespace Fenggu.Tools;

/// <summary>Reads the geography and the tile layouts of a build, and reports their faults by line.</summary>
static class Layouts
{
    public static TileLayout WorldMap(this ContentBuild build) => WorldLayout.Parse(build.Text(WorldLayout.File));

    /// <returns>Null where a line of it cannot be read.</returns>
    public static Geography? Land(this ContentBuild build)
    {
        try
        {
            return Geography.Parse(build.Text(Geography.File));
        }
        catch (LandformException wrong)
        {
            build.Error(new Place(Geography.File, wrong.Line), wrong.Message);
            return null;
        }
    }

    public static TileLayout Battlefield(this ContentBuild build, BattleGroundType type) =>
        new(build.Text(BattleGroundToDB.FileOf(type)), BattleGroundToDB.Palette);

    public static void ErrorOnMap(this ContentBuild build, Vector2 cell, string text) =>
        build.Error(new Place(WorldLayout.File, build.WorldMap().LineOf(cell)), $"{GridCell.Text(cell)} {text}");
}
