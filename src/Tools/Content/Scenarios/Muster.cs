namespace Fenggu.Tools;

/// <summary>How a scenario decides who serves whom.</summary>
enum MusterRule
{
    /// <summary>History: everybody is where his career has him in that year.</summary>
    履历,

    /// <summary>All are alive and serve the lord they served longest.</summary>
    旧主,

    /// <summary>All are alive and serve the lord of their native place, or nobody; only his kin and sworn men follow a lord abroad.</summary>
    乡里,
}

/// <summary>Places all persons in one scenario.</summary>
sealed class Muster(int year, IReadOnlyList<FactionPlan> factions, IReadOnlyList<Biography> persons)
{
    public const int GrownAt = 16;

    /// <summary>
    /// In an invented scenario a lord takes this many for each of his cities, his own and the ablest first; the rest stay free.
    /// </summary>
    const int RoomPerCity = 15;
    /// <summary>Keeps the provinces even: in a populous one the lesser men stay free.</summary>
    const int NativesPerLord = 36;
    const int InventedService = 10;

    readonly List<Placement> placed = [];

    public List<Placement> Run(MusterRule rule)
    {
        foreach (var who in persons.OrderByDescending(who => (PledgeOf(who, rule) != null, CloseTo(who) != null, who.Talent)))
            placed.Add(rule == MusterRule.履历 ? AsInHistory(who) : Invented(who, rule));
        foreach (var faction in factions) Staffing.Post(faction, placed.FindAll(placement => placement.Faction == faction));
        return placed;
    }

    Placement AsInHistory(Biography who)
    {
        if (who.Person.f_siwang < year) return OffStage(who, CreateJuBen.Dead, "");
        if (who.Career.In(year) is not { } posting) return Awaited(who);
        if ((PledgeOf(who, MusterRule.履历) ?? HouseOf(posting.Lord)) is not { } faction)
            return OffStage(who, CreateJuBen.Free, posting.City);
        var since = who.Career.Postings.First(earlier => earlier.Lord == posting.Lord).Year;
        var holdsCity = faction.Cities.Contains(posting.City);
        return new Placement(who, CreateJuBen.Serving)
        {
            Faction = faction, Since = since, City = holdsCity ? posting.City : "", IsGovernor = holdsCity && posting.IsGovernor,
        };
    }

    Placement Invented(Biography who, MusterRule rule)
    {
        var grown = who.Person.f_chusheng + GrownAt;
        if (grown > year) return Awaited(who);
        return (PledgeOf(who, rule) ?? (rule == MusterRule.旧主 ? OldLord(who) : NativeLord(who))) is { } faction
            ? new Placement(who, CreateJuBen.Serving) { Faction = faction, Since = Math.Max(grown, year - InventedService) }
            : OffStage(who, CreateJuBen.Free, "");
    }

    /// <summary>
    /// The faction that he rules or is named for; where lands decide, also that of his family or of the lord he never deserts.
    /// </summary>
    FactionPlan? PledgeOf(Biography who, MusterRule rule) =>
        factions.FirstOrDefault(faction => faction.Ruler == who.Name || faction.Officers.Contains(who.Name))
        ?? (rule == MusterRule.乡里 ? CloseTo(who) : null);

    FactionPlan? CloseTo(Biography who) => factions.FirstOrDefault(faction => Bonds.AreClose(faction.Ruler, who.Name));

    FactionPlan? OldLord(Biography who) =>
        who.Career.LordsByLength(who.Person.f_siwang).Select(HouseOf).Where(house => house != null).DefaultIfEmpty(Homeland(who))
            .FirstOrDefault(faction => faction != null && HasRoom(faction));

    FactionPlan? NativeLord(Biography who) => Homeland(who) is { } native && Size(native) < NativesPerLord ? native : null;

    /// <summary>A lord's own faction, or else that of the first of his family who rules: an heir inherits his men.</summary>
    FactionPlan? HouseOf(string lord) => (M_G_JiaZu.Of(lord)?.f_chengyuans ?? []).Prepend(lord)
        .Select(member => factions.FirstOrDefault(faction => faction.Ruler == member)).FirstOrDefault(faction => faction != null);

    FactionPlan? Homeland(Biography who) => factions.FirstOrDefault(faction => faction.Cities.Contains(who.Home));

    bool HasRoom(FactionPlan faction) => Size(faction) < faction.Cities.Count * RoomPerCity;

    int Size(FactionPlan faction) => placed.Count(placement => placement.Faction == faction);

    /// <summary>One who is still to come waits where his career will begin, as far as this world has such a place.</summary>
    Placement Awaited(Biography who) => OffStage(who, CreateJuBen.NotYetOnStage, who.Career.Postings switch
    {
        [{ City: not "" and var city }, ..] => city,
        [var first, ..] when HouseOf(first.Lord) is { } house => house.Cities.Contains(who.Home) ? who.Home : house.Capital,
        _ => "",
    });

    static Placement OffStage(Biography who, string status, string city) => new(who, status) { City = city == "" ? who.Home : city };
}
