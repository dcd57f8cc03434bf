namespace Fenggu.Graphics.Townscape;

/// <summary>Armies in the manner of the fields they fight on: the soldiers, their banners and their barge.</summary>
sealed class RanksPainter : IPainter
{
    static readonly Dictionary<string, Color> Sides = new()
    {
        ["自军"] = Color.Rgb(0x1F8A58),
        ["友军"] = Color.Rgb(0x2A72B5),
        ["敌军"] = Color.Rgb(0xB83426),
    };

    public IEnumerable<string> Paths =>
    [
        .. from arm in Enum.GetValues<Arm>()
           from ranks in new RanksPicture[]
           {
               new($"{arm}", "自军", 3, RanksPose.Rest), new($"{arm}", "自军", 5, RanksPose.Step),
               new($"{arm}", "友军", 7, RanksPose.Strike), new($"{arm}", "敌军", 10, RanksPose.Rest),
           }
           select ranks.Path,
        .. Sides.Keys.Select(side => new BannerPicture(side).Path), RanksPicture.Barge,
    ];

    public PictureInfo? Describe(string path)
    {
        if (path == RanksPicture.Barge) return new(280, 240);
        if (BannerPicture.Read(path) is { } banner) return Sides.ContainsKey(banner.Side) ? new(96, 150) : null;
        return RanksPicture.Read(path) is { } ranks && Enum.TryParse<Arm>(ranks.Arm, out _) && Sides.ContainsKey(ranks.Side)
            ? new(280, 240)
            : null;
    }

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        using var brush = new Brush(canvas);
        if (path == RanksPicture.Barge) Barge(brush);
        else if (BannerPicture.Read(path) is { } banner) Banner(brush, Sides[banner.Side]);
        else if (RanksPicture.Read(path) is { } ranks)
            Ranks(brush, new(Enum.Parse<Arm>(ranks.Arm), Sides[ranks.Side], ranks.Pose), ranks.Files);
    }

    static void Ranks(Brush brush, Solider soldier, int files)
    {
        var crowding = (files - 3) / 7f;
        var length = float.Lerp(84, 150, crowding);
        var depth = float.Lerp(40, 78, crowding);
        var scale = float.Lerp(0.52f, 0.38f, crowding);
        var centre = new Vector2(136, 178 - depth / 2);
        var chance = new Chance("ranks");
        using var figure = Brush.Record(new(-130, -260, 190, 20), soldier.Paint);
        brush.Haze(centre, length * 0.85f + 20, depth * 0.85f + 10, soldier.Cloth.Deep(0.6f).WithAlpha(0.4f));
        for (var rank = 0; rank < files; rank++)
            for (var file = 0; file < files; file++)
            {
                var along = file / (files - 1f) - 0.5f;
                var near = rank / (files - 1f) - 0.5f;
                var place = new Vector2(along * length - near * depth * Diorama.Slant, near * depth);
                brush.Stamp(figure, centre + place + new Vector2(chance.Within(1.6f), chance.Within(1.2f)), scale);
            }
    }

    static void Banner(Brush brush, Color cloth)
    {
        brush.Line([new(14, 150), new(14, 6)], 3, Palette.Bark);
        brush.Shape("15 12!, 50 9, 84 14!, 94 24!, 85 30!, 95 42!, 85 48!, 94 60!, 84 66!, 91 80!, 50 79, 15 82!", Pigments.Gamboge, 1.2f);
        brush.Shape("15 18!, 48 15, 79 20!, 80 48, 77 74!, 48 73, 15 76!", cloth.Deep(0.2f), 1);
        brush.Shape("14 0!, 18 10!, 10 10!", Pigments.Silk, 1);
    }

    static void Barge(Brush brush)
    {
        brush.Haze(new(140, 180), 140, 34, Palette.Snow.WithAlpha(0.7f));
        brush.Shape("4 112!, 30 158, 60 196!, 214 196!, 256 160, 277 110!, 140 150", Palette.Bark, 1.5f);
        brush.Shape("4 112!, 62 96, 150 92, 230 96, 277 110!, 244 158, 204 182, 70 182, 32 152", Color.Rgb(0xC6A678), 1.5f);
        var planks = Site.Spread(60, 230, 17).Select(x => new Vector2[] { new(x + 14, 98), new(x - 14, 176) });
        brush.Lines(planks, 0.8f, Palette.Bark.WithAlpha(0.5f));
    }
}
