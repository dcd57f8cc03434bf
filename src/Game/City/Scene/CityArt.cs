namespace Fenggu.Game;

/// <summary>The paths of the signs and name tablets in a city.</summary>
static class CityArt
{
    const string Folder = "Texture/Sign/";

    public const string Plaque = Folder + "Plaque", LitPlaque = Folder + "LitPlaque", Medal = Folder + "Medal";
    public const string TownTablet = Folder + "TownTablet", CourtTablet = Folder + "CourtTablet", Halo = Folder + "Halo";

    public static string PointIcon(string name) => "Texture/MapPoint/" + name;
}
