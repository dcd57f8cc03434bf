namespace Fenggu.Game;

/// <summary>What appears for a moment where something lands, and is gone.</summary>
static class Flashes
{
    /// <summary>The sizes that effects come in: each size is a picture of its own.</summary>
    public const float Small = 300, Large = 480;

    static readonly Dictionary<Effect, string[]> Frames = Enum.GetValues<Effect>().ToDictionary(effect => effect, FramesOf);

    /// <summary>Plays the effect once.</summary>
    public static void Flash(this Node field, Effect effect, Vector2 place, float size, bool flipX = false, float seconds = 0.28f)
    {
        var frames = Frames[effect];
        var picture = field.Add(new Picture(frames[0], size, size) { FlipX = flipX }.At(place, Anchor.Center));
        picture.Animate(seconds, t => picture.Path = frames[Math.Min(frames.Length - 1, (int)(t * frames.Length))])
            .Eased(Ease.Linear).Then(picture.Destroy);
    }

    public static UITextureAnim Flames(float size) =>
        new UITextureAnim(Frames[Effect.Fire]) { FPS = 12, Loop = true, AutoPlay = true }.Sized(size, size);

    /// <summary>Has an effect painted in these sizes before it is needed, so that no blow waits for it.</summary>
    public static void PaintEffectAhead(this ICanvas canvas, Effect effect, params ReadOnlySpan<float> sizes)
    {
        foreach (var size in sizes)
            foreach (var frame in Frames[effect]) canvas.PaintAhead(frame, new(size));
    }

    public static void Sparks(this Node field, Vector2 place, Color color, int count, string? picture = null, float size = 10)
    {
        var burst = new Particles
        {
            Color = color, Picture = picture, Diameter = (size * 0.6f, size * 1.5f), Speed = (300, 900), Lifetime = (0.3f, 0.7f),
            Gravity = new(0, 1600), Spin = (-400, 400), DestroyWhenDone = true,
        };
        field.Add(burst.At(place)).Burst(count);
    }

    /// <summary>A word that rises and fades.</summary>
    public static void Cry(this Node field, string word, Vector2 place, Color color)
    {
        var text = field.Add(Sides.Brush(word, 84, color).At(place, Anchor.Center));
        text.MoveTo(place - new Vector2(0, 90), 0.8f);
        text.FadeTo(0, 0.3f).Delayed(0.5f).Then(text.Destroy);
    }

    static string[] FramesOf(Effect effect) =>
        [.. Enumerable.Range(0, EffectPicture.Frames).Select(frame => new EffectPicture(effect, frame).Path)];
}
