namespace Fenggu.Graphics.Landscapes;

/// <summary>The pictures that fill the screen: the backgrounds of scenes and the old landscapes of the interludes.</summary>
public sealed class LandscapePainter : IPainter
{
    internal const float Width = 2560, Height = 1440;

    static readonly PictureInfo Screen = new(Width, Height) { Slow = true };

    static readonly Dictionary<string, Action<Brush>> Pictures = new()
    {
        ["Texture/Background/Title"] = RiverPass.Paint,
        ["Texture/Background/Loading"] = ThousandMiles.Paint,
        ["Texture/Background/Talk"] = WillowBank.Paint,
        ["Texture/Background/Duel"] = FieldOfArmies.Paint,
        ["Texture/Background/Debate"] = OpenPavilion.Paint,
        ["Texture/Background/Court"] = AudienceHall.Paint,
        ["Texture/Background/Hall"] = GovernmentHall.Paint,
        ["Texture/Background/Race"] = Racecourse.Paint,
        ["Texture/Interlude/0"] = SeaCliffs.Paint,
        ["Texture/Interlude/1"] = MoonAndMagpies.Paint,
        ["Texture/Interlude/2"] = Frontier.Paint,
        ["Texture/Interlude/3"] = AutumnGeese.Paint,
        ["Texture/Interlude/4"] = PineOnPeak.Paint,
        ["Texture/Interlude/5"] = SnowyRoad.Paint,
        ["Texture/Interlude/6"] = LotusPond.Paint,
        ["Texture/Interlude/7"] = RiverAtDusk.Paint,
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
