namespace Fenggu.Game;

/// <summary>How strong somebody is in an art, which takes both a rating and what belongs to it.</summary>
public static class Prowess
{
    /// <param name="ability">A sub-ability of that rating, or the mean of several.</param>
    public static float Of(float rating, float ability) => (ability / 100 + 0.5f) * rating;

    /// <summary>参考能力: what is expected of somebody whose rating is this.</summary>
    public static float Expected(float rating) => rating * (0.5f + rating * (0.45f + 0.0025f * rating) / 100);

    public static Vector2 Expected(Vector2 ratings) => new(Expected(ratings.X), Expected(ratings.Y));
}
