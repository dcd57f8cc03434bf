namespace Fenggu.Game;

/// <summary>The roundings of the rules. They take single precision on purpose: products are formed in it before they are rounded.</summary>
public static class Mathf
{
    /// <summary>To the nearest whole number, halves to the even one.</summary>
    public static int RoundToInt(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);

    public static int CeilToInt(float value) => (int)MathF.Ceiling(value);

    public static int FloorToInt(float value) => (int)MathF.Floor(value);
}
