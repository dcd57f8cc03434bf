namespace Fenggu.Samples;

/// <summary>Marks a static method that opens or returns a screen with sample data, for `./dev scenes` and the screen test.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SampleAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>How long the screen runs before its picture is taken.</summary>
    public float Seconds { get; set; } = 1;
}
