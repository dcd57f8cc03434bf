namespace Fenggu.Graphics;

/// <summary>Turns recorded strokes into pixels on several cores, each in a band of the picture.</summary>
public static class Bands
{
    const int LeastHeight = 96;

    /// <param name="draw">Is given a canvas of the whole, cut to one band.</param>
    public static void Draw(SKImageInfo info, nint pixels, int rowBytes, int cores, Action<SKCanvas> draw)
    {
        // More bands than cores, for some hold far more strokes than others.
        var bands = cores == 1 ? 1 : Math.Clamp(info.Height / LeastHeight, 1, 2 * cores);
        Share(bands, cores, band =>
        {
            using var surface = SKSurface.Create(info, pixels, rowBytes);
            surface.Canvas.ClipRect(new(0, info.Height * band / bands, info.Width, info.Height * (band + 1) / bands));
            draw(surface.Canvas);
        });
    }

    /// <summary>
    /// The caller works too, and waits only for what others have begun. `Parallel.For` also waits for a helper that came too late for
    /// any work, which on a busy machine is a long time for a frame.
    /// </summary>
    static void Share(int parts, int cores, Action<int> work)
    {
        var next = -1;
        var done = new CountdownEvent(parts);
        Exception? failure = null;
        void Help()
        {
            for (var part = Interlocked.Increment(ref next); part < parts; part = Interlocked.Increment(ref next))
            {
                try
                {
                    work(part);
                }
                catch (Exception reason)
                {
                    failure = reason;
                }
                done.Signal();
            }
        }
        for (var helper = 1; helper < Math.Min(cores, parts); helper++) ThreadPool.UnsafeQueueUserWorkItem(_ => Help(), null);
        Help();
        done.Wait();
        if (failure != null) throw new AggregateException(failure);
    }
}
