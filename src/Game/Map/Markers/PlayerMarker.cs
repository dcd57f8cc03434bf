namespace Fenggu.Game;

/// <summary>The player on the map: a rider with his portrait above him. At a city he waits beside the walls, not on them.</summary>
public sealed class PlayerMarker : Node
{
    const float PoseSeconds = 0.1f, AsideSeconds = 0.25f, TurnAfter = 0.25f;
    const float FigureWidth = 156, FigureHeight = 222, WallsHalf = 1.4f * MapSheet.Cell;

    readonly Picture rider = new(AtRest.Path, FigureWidth, 132) { Anchor = Anchor.Bottom, Focus = Anchor.Bottom };
    readonly TouXiangSprite portrait = new() { Anchor = Anchor.Top };
    readonly Stack figure;
    Likeness? likeness;
    bool standsAside;

    public PlayerMarker()
    {
        Width = FigureWidth;
        Height = FigureHeight;
        IgnoresPointer = true;
        figure = new Stack { rider, portrait }.Sized(FigureWidth, FigureHeight);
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

    /// <summary>The player has aged, or is another.</summary>
    public bool IsOutOfDate => likeness != Likenesses.Of(ZhuJue.I);

    static FigurePicture AtRest => FigurePicture.Rider($"{ZhuJue.I.f_sex}");

    Vector2 Stance => standsAside ? new(-WallsHalf / Scale - FigureWidth * 0.4f, WallsHalf / 2 / Scale) : Vector2.Zero;

    public void Show(M_S_WuJiang player, Vector2 place, bool isAtCity)
    {
        portrait.init(player);
        likeness = Likenesses.Of(player);
        rider.Path = AtRest.Path;
        Position = place;
        standsAside = isAtCity;
        StandAtOnce();
    }

    public void RideTo(Vector2 place)
    {
        var step = place - Position;
        if (Math.Abs(step.X) > TurnAfter * step.Length()) rider.FlipX = step.X < 0;
        Position = place;
        var stride = (int)(Stage.Current.Time / PoseSeconds) % RidingPoses.Gallop.Count;
        rider.Path = (AtRest with { Pose = RidingPoses.Gallop[stride] }).Path;
        StepAside(false);
    }

    public void Halt(bool isAtCity)
    {
        rider.Path = AtRest.Path;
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
}
