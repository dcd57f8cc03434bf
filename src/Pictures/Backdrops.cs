namespace Fenggu.Pictures;

/// <summary>The paintings that fill the screen, named by what they show.</summary>
public static class Backdrops
{
    const string Backgrounds = "Texture/Background/", Interludes = "Texture/Interlude/";

    public const string RiverPass = Backgrounds + "Title";
    public const string ThousandMiles = Backgrounds + "Loading";
    public const string WillowBank = Backgrounds + "Talk";
    public const string FieldOfArmies = Backgrounds + "Duel";
    public const string OpenPavilion = Backgrounds + "Debate";
    public const string AudienceHall = Backgrounds + "Court";
    public const string GovernmentHall = Backgrounds + "Hall";
    public const string Racecourse = Backgrounds + "Race";

    public const string SeaCliffs = Interludes + "0";
    public const string MoonAndMagpies = Interludes + "1";
    public const string Frontier = Interludes + "2";
    public const string AutumnGeese = Interludes + "3";
    public const string PineOnPeak = Interludes + "4";
    public const string SnowyRoad = Interludes + "5";
    public const string LotusPond = Interludes + "6";
    public const string RiverAtDusk = Interludes + "7";

    /// <summary>The one that a verse names by its number.</summary>
    public static string Interlude(int number) => $"{Interludes}{number}";
}
