namespace Fenggu.Graphics;

/// <summary>Cuts one axis of a frame into two borders that keep their size and a middle that is stretched or repeated.</summary>
static class NineSlice
{
    public readonly record struct Strip(float From, float FromLength, float To, float ToLength)
    {
        public bool IsStretched => ToLength > 2 * FromLength;
    }

    /// <param name="first">The first border as a part of the picture.</param>
    /// <param name="last">The last border, likewise.</param>
    /// <param name="image">Pixels of the image at hand.</param>
    /// <param name="natural">Pixels the picture would cover unstretched.</param>
    /// <param name="wanted">Pixels to fill.</param>
    public static List<Strip> Cut(float first, float last, int image, int natural, int wanted, bool repeat)
    {
        var head = MathF.Round(first * image);
        var tail = MathF.Round(last * image);
        var scale = Math.Min(natural / (float)image, wanted / Math.Max(1, head + tail));
        var start = MathF.Round(head * scale);
        var end = wanted - MathF.Round(tail * scale);
        var middle = Math.Max(1, image - head - tail);
        var step = repeat ? Math.Max(1, MathF.Round(middle * natural / image)) : end - start;
        List<Strip> strips = [new(0, head, 0, start), new(image - tail, tail, end, wanted - end)];

        // Stretched, the middle keeps half a pixel off its ends, or the borders would bleed into it.
        var guard = step > middle && middle > 1 ? 0.5f : 0;
        for (var at = start; at < end; at += step)
        {
            var length = Math.Min(step, end - at);
            strips.Add(new(head + guard, (middle - 2 * guard) * length / step, at, length));
        }
        return strips.FindAll(strip => strip.ToLength > 0);
    }
}
