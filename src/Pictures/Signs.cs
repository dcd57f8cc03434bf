namespace Fenggu.Pictures;

/// <summary>The signs of a city's facilities, and the name tablets of the people in them.</summary>
public static class Signs
{
    const string Folder = "Texture/Sign/";

    public const string Plaque = Folder + "Plaque", LitPlaque = Folder + "LitPlaque", Medal = Folder + "Medal";
    public const string TownTablet = Folder + "TownTablet", CourtTablet = Folder + "CourtTablet", Halo = Folder + "Halo";
}
