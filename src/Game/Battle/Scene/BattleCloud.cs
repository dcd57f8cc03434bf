namespace Fenggu.Game;

/// <summary>The mist along both edges of a battlefield, where it hides no army.</summary>
sealed class BattleSky : Sky
{
    const float Far = 10, Near = 1090, Breeze = 0.012f;

    public BattleSky() => Add(Cloud(0, -120, Far), Cloud(1, 1500, Far), Cloud(2, -1500, Far), Cloud(2, 700, Near), Cloud(0, -1700, Near));

    protected override void Drift(float steps)
    {
        foreach (var cloud in Children.OfType<BattleCloud>()) cloud.Drift(steps);
    }

    static BattleCloud Cloud(int shape, float x, float y) => new BattleCloud(shape) { speed = Breeze }.At(x, y);
}

/// <summary>A cloud that drifts to the right over a battlefield and comes round again.</summary>
sealed class BattleCloud : Picture
{
    /// <summary>The canvas units in one of the cloud's own.</summary>
    const float Unit = 64;

    const float EastEdge = Stage.Width / 2 + 20 * Unit, Round = 67.797f * Unit;

    public BattleCloud(int shape) : base(new CloudPicture(shape).Path, 760, 300) => Opacity = 0.6f;

    /// <summary>How far it drifts in a fixed step.</summary>
    public float speed { get; init; } = 0.05f;

    public void Drift(float steps)
    {
        var x = Position.X + speed * Unit * steps;
        Position = Position with { X = x > EastEdge ? x - Round : x };
    }
}
