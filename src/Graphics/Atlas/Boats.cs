namespace Fenggu.Graphics.Atlas;

/// <summary>Small craft, each afloat on a place.</summary>
sealed class Boats(Brush brush)
{
    static readonly Color Hull = Color.Rgb(0x7A5233), Sail = Color.Rgb(0xEBD9AE);

    /// <summary>Junks along the coast and on the lower Yangtze, fishers on the lakes.</summary>
    public void Launch(Survey survey)
    {
        var chance = new Chance("舟");
        foreach (var place in Sheet.Scatter(chance, 300).Where(place => survey.Shore[place] > 0.98f && !Regions.IsWrittenAt(place)))
            if (survey.Offing[place] < 0.93f || chance.OneIn(9)) PaintJunk(place, chance.Range(0.9f, 1.3f));
        foreach (var lake in survey.Lakes.Where(lake => lake.Length > 130)) PaintSampan(Lines.CentreOf(lake) - new Vector2(0, 8));
        foreach (var river in survey.Rivers.Where(river => river.Landform.NeedsFerry && !river.IsYellow))
            for (var i = river.Course.Length / 3; i < river.Course.Length; i += (int)chance.Range(40, 70))
                if (!survey.IsNearRoad(river.Course[i], 50) && river.WidthAt(i) < 52)
                    PaintJunk(river.Course[i] + new Vector2(0, 6), 0.75f);
    }

    public void PaintSampan(Vector2 place)
    {
        using var _ = brush.At(place, 0.8f);
        PaintHull();
        Vector2[] awning = [.. Brush.Bow(new(-7, -3), new(-7, -11), new(-2, -10)), .. Brush.Bow(new(3, -10), new(7, -10), new(7, -3))];
        brush.Inked(awning, Palette.Thatch, Palette.Ink, 0.8f);
        brush.Line([new(12, -4), new(12, -10)], 2.4f, Palette.Tiles);
        brush.Oval(new(12, -12), 3, 1.3f, Palette.Bark);
        brush.Line([new(9, -16), new(20, 4)], 0.7f, Palette.Ink);
    }

    void PaintJunk(Vector2 place, float scale)
    {
        using var _ = brush.At(place, scale);
        foreach (var (x, height) in new[] { (-9f, 20f), (3f, 30f) })
        {
            var luff = Brush.Bow(new(x - 4, -6), new(x - 6, -height / 2), new(x - 3, 3 - height), 5);
            var belly = new Vector2(x + height * 0.48f, -height * 0.6f);
            var leech = Brush.Bow(new(x + height * 0.36f, -6), belly, new(x + height * 0.2f, -height - 2), 5);
            brush.Inked([.. luff, .. leech.Reverse()], Sail, Palette.Bark, 0.8f);
            brush.Lines([.. luff.Zip(leech, (a, b) => new[] { a, b }), [new(x, 0), new(x, -height - 4)]], 0.6f, Palette.Bark);
        }
        PaintHull();
    }

    void PaintHull()
    {
        brush.Stroke(Brush.Bow(new(-22, 2), new(0, 7), new(30, 2)), 1.6f, Palette.Mist.WithAlpha(0.7f));
        Vector2[] hull = [.. Brush.Bow(new(-18, -6), new(0, 0), new(18, -8)), .. Brush.Bow(new(15, -1), new(0, 6), new(-13, 0))];
        brush.Inked(hull, Hull, Palette.Ink, 0.8f);
    }
}
