namespace Fenggu.Graphics.Townscape;

/// <summary>设施: a place of a town that the player can enter, at its cell of the scene.</summary>
sealed record Facility(string Name, Vector2 Cell)
{
    public const string Gate = "城门";

    /// <summary>What a facility takes up, measured from the middle of its cell.</summary>
    public static readonly Plot Grounds = new(-3.7f, -1.4f, 3.7f, 5.8f);

    /// <summary>A yard slants and the people in it stand upright: the two share their middle this far north of the cell.</summary>
    const float YardMiddle = 2.6f;

    static readonly Dictionary<string, Action<Site>> Layouts = new()
    {
        ["官署"] = CivicFacilities.Office, ["官邸"] = CivicFacilities.Residence, ["校场"] = CivicFacilities.DrillGround,
        ["学舍"] = CivicFacilities.School, ["观星台"] = CivicFacilities.Observatory, ["市集"] = TradeFacilities.Market,
        ["酒馆"] = TradeFacilities.Tavern, ["工坊"] = TradeFacilities.Workshop, ["医馆"] = TradeFacilities.Infirmary,
        ["农场"] = TradeFacilities.Farm, ["马场"] = TradeFacilities.Stud,
    };

    /// <summary>Those of one kind of town, from the same sheet that the game places its signs and people by.</summary>
    public static List<Facility> Of(string kind) =>
    [
        .. from line in Csv.Read(Assets.PathOf("realm/M_G_SheShi.csv"))
           where line["citytype"] == kind
           let cell = line["zuobiao"].Split(' ', StringSplitOptions.RemoveEmptyEntries)
           select new Facility(line["sheshiname"], new(int.Parse(cell[0]), int.Parse(cell[1]))),
    ];

    public Site SiteIn(Diorama diorama) =>
        diorama.Under(Diorama.Cell * new Vector2(Cell.X + 0.5f, TownPainter.Rows - Cell.Y - 0.5f)).At(-Diorama.Slant * YardMiddle, 0);

    public void Paint(Diorama diorama) => Layouts[Name](SiteIn(diorama));
}
