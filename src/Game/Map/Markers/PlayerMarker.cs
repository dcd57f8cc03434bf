namespace Fenggu.Game;

/// <summary>The player on the map: a rider with his portrait above him. At a city he waits beside the walls, not on them.</summary>
public sealed class PlayerMarker : Node
{
    const int Poses = 4;
    const float PoseSeconds = 0.1f, AsideSeconds = 0.25f, TurnAfter = 0.25f;
    const float FigureWidth = 156, FigureHeight = 222, Badge = 80, Tip = 14, WallsHalf = 1.4f * MapSheet.Cell;

    readonly Picture rider = new(AtRest, FigureWidth, 132) { Anchor = Anchor.Bottom, Focus = Anchor.Bottom };
    readonly PortraitFrame portrait = new(Badge - 12) { Anchor = Anchor.Top, Position = new(0, 6), Picture = { Lingers = true } };
    readonly Standard figure;
    bool standsAside;

    public PlayerMarker()
    {
        (Width, Height, IgnoresPointer) = (FigureWidth, FigureHeight, true);
        figure = new Standard { rider, portrait }.Sized(FigureWidth, FigureHeight);
        this.At(0, 0, Anchor.Bottom).Add(figure);
    }

    /// <summary>Units of the sheet to one of the figure.</summary>
    public float Spread
    {
        set
        {
            Scale = value;
            StandAtOnce();
        }
    }

    static string Rider => $"Texture/Figure/Rider/{ZhuJue.I.f_sex}/";

    static string AtRest => Rider + "Rest";

    Vector2 Stance => standsAside ? new(-WallsHalf / Scale - FigureWidth * 0.4f, WallsHalf / 2 / Scale) : Vector2.Zero;

    public void Show(M_S_WuJiang player, Vector2 place, bool isAtCity)
    {
        (portrait.Path, Position, standsAside) = (player.TouXiang(), place, isAtCity);
        StandAtOnce();
    }

    public void RideTo(Vector2 place)
    {
        var step = place - Position;
        if (Math.Abs(step.X) > TurnAfter * step.Length()) rider.FlipX = step.X < 0;
        (Position, rider.Path) = (place, Rider + (int)(Stage.Current.Time / PoseSeconds) % Poses);
        StepAside(false);
    }

    public void Halt(bool isAtCity)
    {
        rider.Path = AtRest;
        if (isAtCity) rider.FlipX = false;
        StepAside(isAtCity);
    }

    void StandAtOnce()
    {
        figure.StopTweens();
        figure.Position = Stance;
    }

    void StepAside(bool isAside)
    {
        if (standsAside == isAside) return;
        standsAside = isAside;
        figure.StopTweens();
        figure.MoveTo(Stance, AsideSeconds);
    }

    /// <summary>The frame of the portrait, which points down at the rider.</summary>
    sealed class Standard : Stack
    {
        protected override void Draw(ICanvas canvas)
        {
            var middle = Size.X / 2;
            canvas.DrawPolygon([new(middle - Tip, Badge - 2), new(middle + Tip, Badge - 2), new(middle, Badge + Tip)], Theme.Vermilion);
            canvas.DrawBox(new(middle - Badge / 2, 0, Badge, Badge), Theme.Gold, 8, Theme.Vermilion, 4);
        }
    }
}
