namespace Fenggu.Graphics.Atlas;

/// <summary>The names written on the map, faint enough to leave the towns' labels in front.</summary>
sealed class Lettering(Brush brush, Survey survey, Relief relief)
{
    static readonly Color Sepia = Color.Rgb(0x5A3A22), RiverInk = Color.Rgb(0x24505E);

    readonly List<Vector2> captions = [];

    public static bool IsNearRegion(Vector2 place) =>
        Geography.Shipped.All(LandformKind.Region).Any(region => Vector2.Distance(Sheet.PlaceOf(region.Position), place) < 170);

    public void WriteRegions()
    {
        foreach (var region in Geography.Shipped.All(LandformKind.Region))
        {
            var place = ClearestNear(Sheet.PlaceOf(region.Position));
            var ink = survey.Shore[place] > 0.8f ? Palette.Mist.WithAlpha(0.55f) : Sepia.WithAlpha(0.26f);
            brush.Write(region.Name, place, 104, ink);
        }
    }

    public void WritePlaces()
    {
        foreach (var landform in Geography.Shipped.Landforms)
        {
            var (place, middle) = (Sheet.PlaceOf(landform.Position), Sheet.PlaceOf((landform.Curve.Min + landform.Curve.Max) / 2));
            switch (landform.Kind)
            {
                case LandformKind.Pass: Caption(landform.Name, place + new Vector2(0, 25), 19, Palette.Pillar.Deep(0.4f)); break;
                case LandformKind.Ferry: Caption(landform.Name, place + new Vector2(44, -30), 17, RiverInk); break;
                case LandformKind.Peak: Caption(landform.Name, place + new Vector2(0, 40), 24, Palette.Ink); break;
                case LandformKind.Lake or LandformKind.Marsh: Caption(landform.Name, middle + new Vector2(0, 18), 20, RiverInk); break;
                case LandformKind.Range when landform.Width >= 2.4f && landform.Name != "泰山":
                    Caption(landform.Name, Sheet.LineOf(landform)[landform.Curve.Points.Length / 2], 27, Palette.Ink);
                    break;
            }
        }
        foreach (var river in survey.Rivers.Where(river => river.Landform.Width >= 0.4f))
            foreach (var part in river.Landform.NeedsFerry ? new[] { 0.25f, 0.55f, 0.8f } : [0.5f]) WriteRiver(river, part);
    }

    Vector2 ClearestNear(Vector2 wanted)
    {
        static IEnumerable<Vector2> Around(Vector2 centre, float across, float down) =>
            from x in Enumerable.Range(-5, 11) from y in Enumerable.Range(-4, 9) select centre + new Vector2(x * across, y * down);
        float Clutter(Vector2 place) => relief.Cover[place] + survey.Taken[place] * 0.6f + survey.Forest[place] + survey.Settled[place] * 0.4f;
        return Around(wanted, 36, 36).MinBy(centre => Around(centre, 21, 12).Sum(Clutter) + Vector2.Distance(centre, wanted) / 20);
    }

    void WriteRiver(River river, float part)
    {
        var best = Enumerable.Range((int)(river.Course.Length * part), river.Course.Length / 5).FirstOrDefault(i =>
            !survey.IsNearRoad(river.Course[i], 60) && captions.TrueForAll(other => Vector2.Distance(other, river.Course[i]) > 100));
        if (best == 0) return;
        Caption(river.Landform.Name, river.Course[best], river.Landform.NeedsFerry ? 32 : 22, river.IsYellow ? Sepia : RiverInk);
    }

    void Caption(string name, Vector2 centre, float size, Color ink)
    {
        if (captions.Exists(other => Vector2.Distance(other, centre) < 56)) return;
        captions.Add(centre);
        brush.Haze(centre, size * (name.Length + 1.2f) * 0.62f, size, Palette.Mist.WithAlpha(0.66f));
        brush.Write(name, centre, size, Palette.Mist.WithAlpha(0.6f), halo: 1.8f);
        brush.Write(name, centre, size, ink.WithAlpha(0.85f));
    }
}
