namespace Fenggu.Graphics.Atlas;

/// <summary>Where the waters, roads and towns lie on the sheet, and what kind of land is between them: the same in every season.</summary>
sealed class Survey
{
    static readonly Lazy<Survey> Made = new(() => new());

    Survey()
    {
        var geography = Geography.Shipped;
        Vector2[][] Shores(LandformKind kind) =>
            [.. geography.All(kind).Select(area => new Contour(Sheet.WindingLineOf(area, 62, 30, layers: 3)).Trace())];
        Seas = Shores(LandformKind.Sea);
        Lakes = Shores(LandformKind.Lake);
        Islands = Shores(LandformKind.Island);
        Rivers = [.. geography.All(LandformKind.River).Select(river => new River(river))];
        Walls = [.. geography.All(LandformKind.Wall).Select(wall => Sheet.WindingLineOf(wall, 90, 20))];
        Towns = Town.ReadAll();
        Roads = RoadTracer.Trace(Towns);
        Shore = new(40, PaintSea);
        Offing = new(170, PaintSea);
        Water = new(0, PaintWater);
        Damp = new(50, PaintWater);
        Taken = new(0, PaintTaken);
        Wild = new(30, PaintWild);
        Settled = new(70, brush => brush.Dots(Towns.Select(town => town.Centre), 175, 150, Color.White));
    }

    public static Survey Shipped => Made.Value;

    public Vector2[][] Seas { get; }
    public Vector2[][] Lakes { get; }
    public Vector2[][] Islands { get; }
    public River[] Rivers { get; }
    public Vector2[][] Walls { get; }
    public Town[] Towns { get; }
    public Vector2[][] Roads { get; }

    /// <summary>The sea, blurred a little and much: one half at the coast.</summary>
    public Field Shore { get; }
    public Field Offing { get; }
    public Field Water { get; }
    public Field Damp { get; }

    /// <summary>Waters, roads and towns, which nothing may hide.</summary>
    public Field Taken { get; }

    /// <summary>Land where nobody can go.</summary>
    public Field Wild { get; }
    public Field Settled { get; }
    public Field Desert { get; } = Field.Of(LandformKind.Desert, 50);
    public Field Steppe { get; } = Field.Of(LandformKind.Steppe, 70);
    public Field Highland { get; } = Field.Of(LandformKind.Highland, 50);
    public Field Range { get; } = Field.Of(LandformKind.Range, 24);
    public Field Islet { get; } = Field.Of(LandformKind.Island, 0);
    public Field Hills { get; } = Field.Of(LandformKind.Hills, 40);
    public Field Forest { get; } = Field.Of(LandformKind.Forest, 32);
    public Field Marsh { get; } = Field.Of(LandformKind.Marsh, 24);

    /// <summary>Whether something that stands on a foot and narrows to its top hides nothing that matters.</summary>
    public bool HasRoom(Vector2 foot, float width, float height)
    {
        for (var up = 0f; up <= height; up += 9)
        {
            var half = width / 2 * (1 - 0.8f * up / height);
            for (var aside = -half; aside <= half; aside += MathF.Min(9, half))
                if (Taken[foot + new Vector2(aside, -up)] > 0.4f) return false;
        }
        return true;
    }

    public bool IsNearRoad(Vector2 place, float reach) => Roads.Any(road =>
        Vector2.Distance(road[0], place) < road.Length * 8 + reach && road.Any(step => Vector2.Distance(step, place) < reach));

    void PaintSea(Brush brush)
    {
        foreach (var sea in Seas) brush.Fill(sea, Color.White);
        foreach (var island in Islands) brush.Erase(island);
    }

    void PaintWater(Brush brush)
    {
        PaintSea(brush);
        foreach (var water in Lakes.Concat(Rivers.Select(river => river.Outline(_ => 2)))) brush.Fill(water, Color.White);
    }

    void PaintTaken(Brush brush)
    {
        PaintWater(brush);
        brush.Lines(Roads, 18, Color.White);
        brush.Dots(Towns.Select(town => town.Centre), 74, 64, Color.White);
        brush.Dots(Geography.Shipped.All(LandformKind.Pass).Select(pass => Sheet.PlaceOf(pass.Position)), 24, 18, Color.White);
    }

    static void PaintWild(Brush brush)
    {
        foreach (var cell in WorldLayout.Positions.Where(cell => WorldLayout.Shipped.SignAt(cell) == TileLayout.Wild))
            brush.Box(cell.X * Sheet.Cell, Sheet.PlaceOf(cell).Y - Sheet.Cell, Sheet.Cell, Sheet.Cell, Color.White);
    }
}
