namespace Fenggu.Pictures;

/// <summary>What is seen where a blow or a hoof lands, or where it burns.</summary>
public enum Effect { Strike, Slash, Fire, Dust }

/// <summary>One frame of an effect: "Texture/Effect/Strike/0".</summary>
public sealed record EffectPicture(Effect Effect, int Frame)
{
    public const int Frames = 4;

    /// <summary>It flies to the right.</summary>
    public const string Arrow = "Texture/Effect/Arrow";

    /// <summary>Rays on all sides, pale to be tinted.</summary>
    public const string Ray = "Texture/Effect/Ray";

    public string Path => $"Texture/Effect/{Effect}/{Frame}";
}
