namespace Fenggu.Graphics.Townscape;

/// <summary>The battlefields. A picture fills the canvas, and its cells lie as <see cref="FieldLayout"/> says.</summary>
sealed class BattleGroundPainter : IPainter
{
    static readonly TownStyle Grassland = TownStyle.Northern with { Barrenness = 0.1f };

    /// <summary>In the order of the game's `BattleGroundType`.</summary>
    static readonly (string Name, TownStyle Style)[] Grounds =
    [
        ("水战", TownStyle.Southern), ("单桥", TownStyle.Royal), ("双桥", TownStyle.Southern), ("要塞1", TownStyle.Northern),
        ("要塞2", TownStyle.Royal), ("平原", Grassland), ("密林", TownStyle.Royal), ("野水战", TownStyle.Southern),
        ("野平原", Grassland), ("野密林", TownStyle.Royal), ("野一般", TownStyle.Royal),
    ];

    public IEnumerable<string> Paths =>
        from season in Palette.SeasonNames
        from number in Enumerable.Range(1, Grounds.Length)
        select new BattleGroundPicture($"{season}", number).Path;

    public PictureInfo? Describe(string path) =>
        BattleGroundPicture.Read(path) is { Number: >= 1 } field && field.Number <= Grounds.Length
            ? new(Stage.Canvas.Width, Stage.Canvas.Height) { Slow = true }
            : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        var field = BattleGroundPicture.Read(path)!;
        var (name, style) = Grounds[field.Number - 1];
        using var brush = new Brush(canvas);
        using var enlarged = brush.At(default, Lie.Zoom);
        size = new(size.Width / Lie.Zoom, size.Height / Lie.Zoom);
        using var diorama = new Diorama(brush, Palette.Named(field.Season)!, style with { LeafDetail = 2 }, name, new(0, size.Height));
        canvas.ClipRect(SKRect.Create(size));
        new Battlefield(diorama, new Lie(new(Assets.Text($"realm/battlefields/{name}.txt"), Lie.Signs))).Paint(size);
    }
}
