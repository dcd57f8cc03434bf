namespace Fenggu.Engine;

/// <summary>Chance for what only meets the eye: clouds, sparks, idle motion. It never touches the rolls of a life.</summary>
public static class Looks
{
    static Random source = new(1);

    public static void Seed(int seed) => source = new(seed);

    public static float Range(float min, float max) => float.Lerp(min, max, source.NextSingle());

    /// <summary>A whole number from 0 up to, but not including, the count.</summary>
    public static int Below(int count) => source.Next(count);

    public static T Pick<T>(IReadOnlyList<T> choices) => choices[Below(choices.Count)];
}
