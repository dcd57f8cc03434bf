namespace Fenggu.Graphics.Atlas;

/// <summary>A little life in the empty parts of the map: flocks on the pastures, caravans in the sands, geese over the water.</summary>
sealed class Wildlife(Brush brush, Survey survey, Relief relief)
{
    static readonly Color Camel = Color.Rgb(0x7C5632);

    readonly Chance chance = new("雁");

    public void Paint()
    {
        foreach (var place in Sheet.Scatter(chance, 230))
        {
            var isClear = relief.Cover[place] < 0.1f && survey.HasRoom(place + new Vector2(0, 14), 110, 34);
            if (survey.Desert[place] > 0.95f && isClear && chance.OneIn(4)) PaintCaravan(place);
            else if (isClear && IsPasture(place) && chance.OneIn(2)) PaintFlock(place);
            else if (survey.Marsh[place] > 0.2f || survey.Shore[place] > 0.9f && chance.OneIn(9)) PaintGeese(place);
        }
    }

    bool IsPasture(Vector2 place) =>
        survey.Desert[place] + survey.Wild[place] + survey.Settled[place] < 0.25f && survey.Steppe[place] + Climate.Loess(place) > 0.4f
        && !survey.Walls.Any(wall => wall.Any(stone => Vector2.Distance(stone, place) < 50));

    void PaintCaravan(Vector2 lead)
    {
        for (var i = 0; i < 5; i++)
        {
            using var _ = brush.At(lead + new Vector2(19 * i, 3 * MathF.Sin(i)));
            brush.Lines([[new(-5, 0), new(-3.4f, -6), new(-2, 0)], [new(2, 0), new(3.4f, -6), new(5, 0)]], 0.9f, Camel);
            brush.Line([new(-4, -7), new(-7.5f, -7.5f), new(-8, -12), new(-10, -11.6f)], 1.8f, Camel);
            brush.Oval(new(0, -7), 5.5f, 2.6f, Camel);
            brush.Dots([new(-2.4f, -9.4f), new(2.6f, -9.4f)], 1.7f, 2.2f, Camel);
            brush.Box(-1.5f, -10, 3, 4.5f, i % 2 == 0 ? Palette.Pillar : Palette.Plaster);
        }
    }

    void PaintFlock(Vector2 centre)
    {
        var flock = Enumerable.Range(0, 8).Select(_ => centre + new Vector2(chance.Within(30), chance.Within(12)));
        foreach (var sheep in flock.OrderBy(sheep => sheep.Y))
        {
            using var _ = brush.At(sheep);
            brush.Lines([[new(-2, 0), new(-2, 3.6f)], [new(2, 0), new(2, 3.6f)]], 0.7f, Palette.Bark);
            brush.Oval(default, 4, 2.7f, Palette.Bark.WithAlpha(0.6f));
            brush.Oval(new(0, -0.2f), 3.5f, 2.2f, Palette.Snow);
            brush.Oval(new(chance.Pick(-4, 4), chance.Within(1.4f)), 1.3f, 1, Palette.Bark);
        }
    }

    void PaintGeese(Vector2 lead)
    {
        static Vector2[] Wing(Vector2 bird, int side) =>
            Brush.Bow(bird, bird + new Vector2(2 * side, -5), bird + new Vector2(7 * side, -3), 5);
        var wings = Enumerable.Range(-2, 7).Select(rank => lead + new Vector2(13 * Math.Abs(rank), 7 * rank + chance.Within(2)))
            .SelectMany(bird => new[] { Wing(bird, -1), Wing(bird, 1) });
        brush.Strokes(wings, 1.9f, Palette.Snow);
    }
}
