namespace Fenggu.Graphics;

// A picture much larger than the surface is painted only where it is seen. Until a tile is there, the tiles of the size before
// stand in for it, or an overview of the whole.
sealed partial class SkiaCanvas
{
    void DrawTiled(Print level, PictureStyle style)
    {
        var view = target.LocalClipBounds;
        var tiles = level.TilesIn(view).ToList();
        var overview = library.Patient ? null : library.AnyWhole(level) ?? library.Fetch(Overview(level));
        if (overview == null && !library.Patient) return;
        var lacking = tiles.FindAll(tile => library.Cached(tile) == null);
        var isKnown = library.CompleteLevels.GetValueOrDefault(level.Source) == level;
        if (isKnown || lacking.Count == 0 || library.IsSteady(level))
            library.OrderTiles(tiles, level.TilesIn(SKRect.Inflate(view, Print.TileSide, Print.TileSide)));
        if (lacking.Count == 0) library.CompleteLevels[level.Source] = level;

        foreach (var tile in tiles)
            if (library.Cached(tile) is { } image) Copy(Prepare(tile, image, style), image.Info.Rect, tile.Area);
            else DrawStandIn(tile, Prepare(tile, overview!, style));
    }

    Print Overview(Print level)
    {
        var scale = Math.Min(surfaceSize.X / level.Pixels.Width, surfaceSize.Y / level.Pixels.Height);
        int Shrunk(int pixels) => Math.Max(1, (int)MathF.Round(pixels * scale));
        return level with { Pixels = new(Shrunk(level.Pixels.Width), Shrunk(level.Pixels.Height)) };
    }

    void DrawStandIn(Print tile, SKImage overview)
    {
        target.Save();
        target.ClipRect(tile.Area);
        if (!DrawFromLevelBefore(tile)) Copy(overview, overview.Info.Rect, SKRect.Create(tile.Pixels));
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
