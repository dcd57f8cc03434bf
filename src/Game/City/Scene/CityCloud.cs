namespace Fenggu.Game;

/// <summary>A cloud that drifts to the right over a city and comes round again.</summary>
public sealed class CityCloud : Picture
{
    /// <summary>The canvas units in one of the cloud's own.</summary>
    const float Unit = 72;

    const float Round = 50.24f * Unit;

    public CityCloud(int shape) : base(new CloudPicture(shape).Path, 760, 300) => Opacity = 0.7f;

    /// <summary>How far it drifts in a fixed step.</summary>
    public float speed { get; init; } = 0.015f;

    public void Drift(float steps)
    {
        var x = Position.X + speed * Unit * steps;
        Position = Position with { X = x > Stage.Width ? x - Round : x };
    }
}
