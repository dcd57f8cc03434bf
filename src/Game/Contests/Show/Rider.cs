namespace Fenggu.Game;

/// <summary>A person on horseback, with his own face and colours. His position is where the hooves meet the ground.</summary>
public class Rider : Node
{
    const float StridesASecond = 13;

    /// <summary>The frames reach so far around the hooves, in the painter's units.</summary>
    static readonly Rect View = new(-210, -340, 420, 356);

    readonly ChampionPicture picture;
    readonly Rect box;
    readonly string atRest;
    readonly string[] framesToCome;
    Job? gallop;

    /// <param name="weapon">As for <see cref="ChampionPicture"/>.</param>
    /// <param name="poses">Those he will need besides resting and galloping.</param>
    public Rider(M_S_WuJiang person, string weapon, BaoWuColor coat, float scale, params RidingPose[] poses)
    {
        picture = new(weapon, $"{coat}", Likenesses.Of(person));
        box = new(View.TopLeft * scale, View.Size * scale);
        atRest = PathOf(RidingPose.Rest);
        framesToCome = [.. RidingPoses.Gallop.Select(PathOf), atRest, .. poses.Select(PathOf)];
        Frame = atRest;
    }

    public bool FacesLeft { get; set => Repaint(ref field, value); }

    string Frame { get; set => Repaint(ref field, value); }

    public void Hold(RidingPose pose)
    {
        gallop?.Stop();
        Frame = PathOf(pose);
    }

    public void Gallop()
    {
        if (gallop is { IsRunning: true }) return;
        var strides = RidingPoses.Gallop;
        var stride = Looks.Below(strides.Count);
        Frame = PathOf(strides[stride]);
        gallop = Every(1 / StridesASecond, () =>
        {
            stride = (stride + 1) % strides.Count;
            Frame = PathOf(strides[stride]);
        });
    }

    protected override void Draw(ICanvas canvas)
    {
        canvas.DrawPicture(Frame, box, new(FlipX: FacesLeft) { StandIn = atRest });
        foreach (var path in framesToCome) canvas.PaintAhead(path, box.Size);
    }

    string PathOf(RidingPose pose) => (picture with { Pose = pose }).Path;
}
