namespace Fenggu.Game;

/// <summary>Put into a camera, it stays in the middle of the view with all that hangs from it.</summary>
public sealed class FollowCamara : Node
{
    public FollowCamara() => Watch(() => Position = Ancestor<Camera>()?.Center ?? Position);
}
