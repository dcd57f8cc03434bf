namespace Fenggu.Game;

/// <summary>A cloud that drifts to the right and comes round again. It comes to rest when the player does, so that the screen can.</summary>
public sealed class CityCloud : Picture
{
    const float Unit = 72, Round = 50.24f * Unit;
    const float CalmAfter = 4, CalmingSeconds = 2;

    public CityCloud(int kind) : base($"Texture/Map/Cloud{kind}", 760, 300) => Tint = Color.White.WithAlpha(0.7f);

    public float speed { get; init; } = 0.015f;

    static float Wind => GamePage.isShowing() || GameWindow.isShowing()
        ? 0
        : Math.Clamp(1 - (Stage.Current.Input.IdleSeconds - CalmAfter) / CalmingSeconds, 0, 1);

    protected override void OnFixedStep()
    {
        var x = Position.X + speed * Unit * Wind;
        Position = Position with { X = x > Stage.Width ? x - Round : x };
    }
}
