namespace Fenggu.Game;

/// <summary>The player on foot, with his portrait at his shoulder.</summary>
public sealed class Walker : Stack
{
    const int FrameCount = 4;
    const float FramesASecond = 12;

    readonly Picture figure = new(AtRest) { Focus = Anchor.Bottom };

    public Walker()
    {
        (Width, Height, IgnoresPointer) = (150, 190, true);
        Add(figure, new PortraitFrame(76, path: ZhuJue.I.TouXiang()).Anchored(Anchor.TopRight, 44, 8));
    }

    static string Frames => $"Texture/Figure/Walker/{ZhuJue.I.f_sex}/";

    static string AtRest => Frames + "Rest";

    public void Walk(List<Vector2> way, float seconds)
    {
        if (way.Count == 0) return;
        figure.FlipX = way[^1].X < Position.X;
        MoveAlong(way, seconds);
        Animate(0, seconds * FramesASecond, seconds, frame => figure.Path = Frames + (int)frame % FrameCount)
            .Eased(Ease.Linear).Then(() => figure.Path = AtRest);
    }
}
