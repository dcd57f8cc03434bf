namespace Fenggu.Tools;

/// <summary>A road as it is authored: its two cities, the way it takes, and the battlefield at either end.</summary>
sealed record Road(Place Place, M_G_City From, M_G_City To, BattleGroundType AtFrom, BattleGroundType AtTo, List<Vector2> Via)
{
    public const string File = "realm/roads.csv";

    public static List<Road> ReadAll(ContentBuild build) => [.. build.Sheet(File).Select(line => Read(build, line)).OfType<Road>()];

    /// <summary>The battlefield of a leg along this road; null for a leg between other cities.</summary>
    public BattleGroundType? GroundOf(M_CityPath leg) =>
        leg.f_startpoint == From && leg.f_endpoint == To ? AtTo : leg.f_startpoint == To && leg.f_endpoint == From ? AtFrom : null;

    static Road? Read(ContentBuild build, SheetLine line) =>
        (build.Find<M_G_City>(line, "from", line["from"]), build.Find<M_G_City>(line, "to", line["to"])) is ({ } from, { } to)
            ? new Road(line, from, to, line.Enum<BattleGroundType>("at_from"), line.Enum<BattleGroundType>("at_to"),
                [.. line.List("via").Select(point => line.ParseVector("via", point))])
            : null;
}
