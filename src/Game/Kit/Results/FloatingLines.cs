namespace Fenggu.Game;

/// <summary>
/// Coloured lines that swell, rise and fade over the HUD, clear of what they tell of. The short ones stand side by side, so as not to
/// cover the title of a window below. The pointer passes through.
/// </summary>
sealed class FloatingLines : WrapBox
{
    const int Life = 180, FadingSteps = 100, MostLines = 20;
    const float Lane = 40, Rise = 28;

    static readonly Color Good = Color.Bytes(35, 228, 41), Bad = Color.Bytes(255, 52, 65);

    int stepsLeft;

    public FloatingLines()
    {
        Anchor = Anchor.Top;
        Justify = Align.Center;
        Padding = (48, 8);
        MinWidth = 520;
        MaxWidth = 1900;
        IgnoresPointer = true;
        Active = false;
    }

    public bool IsHeld { get; set; }

    public void Restart()
    {
        DestroyChildren();
        stepsLeft = Life;
        Active = true;
        Background = default;
        Pose();
    }

    public void Append(string text, ResultType type)
    {
        var color = type switch { ResultType.GOOD => Good, ResultType.BAD => Bad, _ => Theme.Cream };
        if (Children.Count == MostLines) Children[0].Destroy();
        Add(new Text(text, 44, color) { LineSpacing = 1.4f, Padding = (24, 0) });
        Background = new Surface(Color.Rgb(0x241710), 10, Theme.Gold, 4);
    }

    public void End()
    {
        DestroyChildren();
        Active = false;
        IsHeld = false;
    }

    protected override void OnFixedStep()
    {
        if (stepsLeft == 0) End();
        else Pose();
        stepsLeft--;
    }

    void Pose()
    {
        var age = Life - stepsLeft;
        Position = new(0, Lane - Rise * age / Life);
        Scale = 1 + (age < 10 ? age * 0.01f : Math.Max(0, 30 - age) * 0.005f);
        Opacity = Math.Min(1, (float)stepsLeft / FadingSteps);
    }
}
