namespace Fenggu.Graphics.Landscapes;

/// <summary>The pictures that fill the screen: the backgrounds of scenes and the old landscapes of the interludes.</summary>
public sealed class LandscapePainter : IPainter
{
    internal const float Width = 2560, Height = 1440;

    static readonly PictureInfo Screen = new(Width, Height) { Slow = true };

    static readonly Dictionary<string, Action<Brush>> Pictures = new()
    {
        [Backdrops.RiverPass] = RiverPass.Paint,
        [Backdrops.ThousandMiles] = ThousandMiles.Paint,
        [Backdrops.WillowBank] = WillowBank.Paint,
        [Backdrops.FieldOfArmies] = FieldOfArmies.Paint,
        [Backdrops.OpenPavilion] = OpenPavilion.Paint,
        [Backdrops.AudienceHall] = AudienceHall.Paint,
        [Backdrops.GovernmentHall] = GovernmentHall.Paint,
        [Backdrops.Racecourse] = Racecourse.Paint,
        [Backdrops.SeaCliffs] = SeaCliffs.Paint,
        [Backdrops.MoonAndMagpies] = MoonAndMagpies.Paint,
        [Backdrops.Frontier] = Frontier.Paint,
        [Backdrops.AutumnGeese] = AutumnGeese.Paint,
        [Backdrops.PineOnPeak] = PineOnPeak.Paint,
        [Backdrops.SnowyRoad] = SnowyRoad.Paint,
        [Backdrops.LotusPond] = LotusPond.Paint,
        [Backdrops.RiverAtDusk] = RiverAtDusk.Paint,
    };

    public IEnumerable<string> Paths => Pictures.Keys;

    public PictureInfo? Describe(string path) => Pictures.ContainsKey(path) ? Screen : null;

    public void Paint(SKCanvas canvas, string path, SKSize size)
    {
        using var brush = new Brush(canvas);
        Pictures[path](brush);
        Grain.Cover(canvas, SKRect.Create(size));
    }
}
