namespace Fenggu.Tools;

/// <summary>Reads the tile layouts of a build, and reports their faults by line.</summary>
static class Layouts
{
    public static TileLayout WorldMap(this ContentBuild build) => WorldLayout.Parse(build.Text(WorldLayout.File));

    public static TileLayout Battlefield(this ContentBuild build, BattleGroundType type) =>
        new(build.Text(BattleGroundToDB.FileOf(type)), BattleGroundToDB.Palette);

    public static void ErrorOnMap(this ContentBuild build, Vector2 cell, string text) =>
        build.Error(new Place(WorldLayout.File, build.WorldMap().LineOf(cell)), $"{GridCell.Text(cell)} {text}");
}
