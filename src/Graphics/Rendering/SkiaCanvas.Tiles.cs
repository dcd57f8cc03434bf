namespace Fenggu.Graphics;

// A picture much larger than the surface is painted only where it is seen. Until a tile is there, the tiles of the size before
// stand in for it, or an overview of the whole. It first appears when either the view or the overview is complete.
sealed partial class SkiaCanvas
{
    void DrawTiled(Print level, PictureStyle style)
    {
        var view = target.LocalClipBounds;
        var tiles = level.TilesIn(view).ToList();
        var lacking = tiles.FindAll(tile => library.Cached(tile) == null);
        var isKnown = library.CompleteLevels.GetValueOrDefault(level.Source) == level;
        if (isKnown || lacking.Count == 0 || library.IsSteady(level))
            library.OrderTiles(tiles, level.TilesIn(SKRect.Inflate(view, Print.TileSide, Print.TileSide)));
        var overview = library.AnyWhole(level);
        if (overview == null && !library.Patient) library.OrderOverview(Overview(level));
        if (lacking.Count == 0) library.NoteComplete(level);
        if (overview == null && !library.Patient && !library.CompleteLevels.ContainsKey(level.Source)) return;
        DrawTiles(tiles, overview, style);
    }

    void DrawTiles(IEnumerable<Print> tiles, SKImage? overview, PictureStyle style)
    {
        foreach (var tile in tiles)
            if (library.Cached(tile) is { } image) Copy(Prepare(tile, image, style), image.Info.Rect, tile.Area);
            else DrawStandIn(tile, overview, style);
    }

    /// <summary>A draft, or last season's map, is seen for a moment only: new tiles for it would hold up those it stands in for.</summary>
    void DrawAsStandIn(Print level, PictureStyle style)
    {
        var overview = Overview(level);
        var whole = library.AnyWhole(level);
        if (library.CompleteLevels.ContainsKey(level.Source)) DrawTiles(level.TilesIn(target.LocalClipBounds), whole, style);
        else if ((whole ?? library.Fetch(overview)) is { } image) Copy(Prepare(overview, image, style), image.Info.Rect, level.Area);
    }

    Print Overview(Print level)
    {
        var scale = Math.Min(surfaceSize.X / level.Size.X, surfaceSize.Y / level.Size.Y);
        int Shrunk(float length) => Math.Max(1, (int)MathF.Round(length * scale));
        return level with { Pixels = new(Shrunk(level.Size.X), Shrunk(level.Size.Y)) };
    }

    void DrawStandIn(Print tile, SKImage? overview, PictureStyle style)
    {
        SetPaint(tile, style);
        target.Save();
        target.ClipRect(tile.Area);
        if (!DrawFromLevelBefore(tile) && overview != null) Copy(overview, overview.Info.Rect, SKRect.Create(tile.Pixels));
        target.Restore();
    }

    bool DrawFromLevelBefore(Print tile)
    {
        if (!library.CompleteLevels.TryGetValue(tile.Source, out var before)) return false;
        var growth = SKMatrix.CreateScale(tile.Pixels.Width / (float)before.Pixels.Width, tile.Pixels.Height / (float)before.Pixels.Height);
        var old = before.TilesIn(growth.Invert().MapRect(tile.Area)).Select(part => (part.Area, Image: library.Cached(part))).ToList();
        if (old.Exists(part => part.Image == null)) return false;
        foreach (var (area, image) in old) Copy(image!, image!.Info.Rect, growth.MapRect(area));
        return true;
    }
}
