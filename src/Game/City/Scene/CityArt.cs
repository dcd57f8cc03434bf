namespace Fenggu.Game;

/// <summary>The paths of the signs and name tablets in a city.</summary>
static class CityArt
{
    const string Folder = "Texture/Sign/";

    public const string Plaque = Folder + "Plaque", LitPlaque = Folder + "LitPlaque", Medal = Folder + "Medal";
    public const string TownTablet = Folder + "TownTablet", CourtTablet = Folder + "CourtTablet", Halo = Folder + "Halo";

    /// <summary>Of a person who stands in a facility.</summary>
    public const float FigureWidth = 134, FigureHeight = 235;

    public static string PointIcon(string name) => "Texture/MapPoint/" + name;
}
