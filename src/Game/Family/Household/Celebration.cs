namespace Fenggu.Game;

/// <summary>The red ground of a happy day, with slowly turning rays behind whoever stands on it.</summary>
sealed class Celebration : Stack
{
    const float SecondsATurn = 120;

    readonly Picture SuduXian = new(PictureFolder.Family.PathOf("光芒"), 2300, 2300) { Anchor = Anchor.Center };

    public Celebration(float height)
    {
        Height = height;
        Clip = true;
        Background = new Surface(Theme.Oxblood, 8);
        Add(SuduXian);
    }

    protected override void OnStart()
    {
        Animate(0, 360, SecondsATurn, degrees => SuduXian.Rotation = degrees).Eased(Ease.Linear).Looped();
        Add(new Particles
        {
            Width = Size.X, Height = 10, Anchor = Anchor.Top, Color = Theme.Gold, EndColor = Color.Rgb(0xF08A78), Lifetime = (1.5f, 3),
            Speed = (80, 320), Direction = (60, 120), Diameter = (8, 20), Gravity = new(0, 60), DestroyWhenDone = true,
        }).Burst(90);
    }

    protected override void DrawOverChildren(ICanvas canvas) => canvas.DrawBox(LocalBounds.Inset(10), Color.Clear, 4, Theme.Gold, 3);
}
