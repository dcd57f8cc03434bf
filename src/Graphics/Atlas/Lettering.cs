namespace Fenggu.Graphics.Atlas;

/// <summary>The names written on the map, faint enough to leave the towns' labels in front.</summary>
sealed class Lettering(Brush brush, Survey survey, Relief relief)
{
    static readonly Color Sepia = Color.Rgb(0x5A3A22), RiverInk = Color.Rgb(0x24505E);

    readonly List<Vector2> captions = [];

    public void WriteRegions()
    {
        foreach (var (name, place) in Regions.All)
            brush.Write(name, place, 104, survey.Shore[place] > 0.8f ? Palette.Mist.WithAlpha(0.55f) : Sepia.WithAlpha(0.28f));
    }

    public void WritePlaces()
    {
        var geography = Geography.Shipped;
        foreach (var pass in geography.All(LandformKind.Pass))
            Caption(pass.Name, Sheet.PlaceOf(pass.Position) + new Vector2(0, 26), 21, Palette.Pillar.Deep(0.4f));
        foreach (var ferry in geography.All(LandformKind.Ferry))
            Caption(ferry.Name, Sheet.PlaceOf(ferry.Position) + new Vector2(46, -32), 19, RiverInk);
        foreach (var (name, peak) in relief.Famous) Caption(name, peak.Foot, 25, Palette.Ink);
        foreach (var water in geography.All(LandformKind.Lake).Concat(geography.All(LandformKind.Marsh)))
            Caption(water.Name, Lines.CentreOf(Sheet.LineOf(water)) + new Vector2(0, 16), 20, RiverInk);
        foreach (var range in geography.All(LandformKind.Range).Where(range => range.Width >= 2.4f))
            if (!relief.Famous.ContainsKey(range.Name)) WriteAlong(Sheet.LineOf(range), 0.45f, range.Name, 27, Palette.Ink);
        foreach (var river in survey.Rivers.Where(river => river.Landform.Width >= 0.4f))
            foreach (var part in river.Landform.NeedsFerry ? new[] { 0.25f, 0.55f, 0.8f } : [0.5f]) WriteRiver(river, part);
    }

    void WriteRiver(River river, float part) =>
        WriteAlong(river.Course, part, river.Landform.Name, river.Landform.NeedsFerry ? 32 : 22, river.IsYellow ? Sepia : RiverInk);

    /// <summary>At the first place, from a part of the way on, that is clear of roads and of other names.</summary>
    void WriteAlong(Vector2[] line, float part, string name, float size, Color ink)
    {
        bool IsClear(Vector2 place) => !survey.IsNearRoad(place, 64) && captions.TrueForAll(other => Vector2.Distance(other, place) > 110);
        var index = Array.FindIndex(line, (int)(line.Length * part), IsClear);
        if (index >= 0) Caption(name, line[index], size, ink);
    }

    void Caption(string name, Vector2 centre, float size, Color ink)
    {
        captions.Add(centre);
        brush.Haze(centre, size * (name.Length + 1.2f) * 0.62f, size, Palette.Mist.WithAlpha(0.66f));
        brush.Write(name, centre, size, Palette.Mist.WithAlpha(0.6f), halo: 1.8f);
        brush.Write(name, centre, size, ink.WithAlpha(0.85f));
    }
}
