namespace Fenggu.Game;

/// <summary>The paths of the signs and stands in a city.</summary>
static class CityArt
{
    const string Folder = "Texture/Sign/";

    public const string Plaque = Folder + "Plaque", LitPlaque = Folder + "LitPlaque", Medal = Folder + "Medal";
    public const string TownStand = Folder + "TownStand", CourtStand = Folder + "CourtStand", Halo = Folder + "Halo";

    public static string PointIcon(string name) => "Texture/MapPoint/" + name;
}
