namespace Fenggu.Game;

/// <summary>The player on the map: a rider with his portrait on a standard above him.</summary>
public sealed class PlayerMarker : Stack
{
    const int Poses = 4;
    const float PoseSeconds = 0.1f, Badge = 104, Tip = 22, TurnAfter = 0.25f;

    readonly Picture rider = new(AtRest, 190, 160) { Anchor = Anchor.Bottom, Focus = Anchor.Bottom };
    readonly PortraitFrame portrait = new(Badge - 16) { Anchor = Anchor.Top, Position = new(0, 8), Picture = { Lingers = true } };

    public PlayerMarker()
    {
        (Width, Height, IgnoresPointer) = (190, 284, true);
        this.At(0, 0, Anchor.Bottom).Add(rider, portrait);
    }

    static string Rider => $"Texture/Figure/Rider/{ZhuJue.I.f_sex}/";

    static string AtRest => Rider + "Rest";

    public void Show(M_S_WuJiang player, Vector2 place) => (portrait.Path, Position) = (player.TouXiang(), place);

    public void RideTo(Vector2 place)
    {
        var step = place - Position;
        if (Math.Abs(step.X) > TurnAfter * step.Length()) rider.FlipX = step.X < 0;
        (Position, rider.Path) = (place, Rider + (int)(Stage.Current.Time / PoseSeconds) % Poses);
    }

    public void Halt() => rider.Path = AtRest;

    protected override void Draw(ICanvas canvas)
    {
        var middle = Size.X / 2;
        canvas.DrawPolygon([new(middle - Tip, Badge - 2), new(middle + Tip, Badge - 2), new(middle, Badge + Tip)], Theme.Vermilion);
        canvas.DrawBox(new(middle - Badge / 2, 0, Badge, Badge), Theme.Gold, 10, Theme.Vermilion, 5);
    }
}
