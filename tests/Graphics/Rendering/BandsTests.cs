using SkiaSharp;

namespace Fenggu.Graphics.Tests;

public sealed class BandsTests
{
    [Fact]
    public void Every_band_of_a_picture_is_drawn_and_a_fault_in_one_is_told()
    {
        var info = new SKImageInfo(40, 960, SKColorType.Alpha8);
        using var pixels = SKData.Create(info.BytesSize);
        void Draw(Action<SKCanvas> draw) => Bands.Draw(info, pixels.Data, info.RowBytes, cores: 4, draw);

        Draw(canvas => canvas.Clear(SKColors.Black));
        Assert.Equal(-1, pixels.Span.IndexOfAnyExcept((byte)255));

        var fault = Assert.Throws<AggregateException>(() => Draw(_ => throw new InvalidOperationException("ink")));
        Assert.IsType<InvalidOperationException>(fault.InnerException);
    }
}
