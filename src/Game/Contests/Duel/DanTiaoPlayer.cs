namespace Fenggu.Game;

/// <summary>A duellist on the field: he charges, strikes, rides through and wheels about, or is thrown.</summary>
public sealed class DanTiaoPlayer : Node
{
    public const float ChargeSeconds = 0.25f, PassSeconds = 0.25f, DustSize = 380, FireSize = 560;
    const float Stature = 2.25f, EndOfField = 720, Reach = 270, ChestHeight = 370;

    static readonly RidingPose[] FightingPoses =
        [RidingPose.Raise, RidingPose.Strike, RidingPose.Reel, RidingPose.Rear, RidingPose.Bare, RidingPose.Down];

    readonly Rider rider, thrown;
    readonly UITextureAnim Fire = Flashes.Flames(FireSize);
    readonly float lane;
    readonly bool isPlayer;

    public DanTiaoPlayer(M_S_WuJiang person, CharacterNengLi gear, bool isPlayer)
    {
        this.isPlayer = isPlayer;
        lane = isPlayer ? 1230 : 1170;
        var weapon = gear.f_wuqi?.f_baowu.f_tupian ?? ChampionPicture.OwnWeapon;
        var coat = gear.f_zuoqi?.f_baowu.f_color ?? (isPlayer ? BaoWuColor.棕 : BaoWuColor.黑);
        rider = new(person, weapon, coat, Stature, FightingPoses);
        thrown = new(person, weapon, coat, Stature) { Active = false };
        thrown.Hold(RidingPose.Down);
        Fire.Opacity = 0.7f;
        Add(Fire.At(0, -450, Anchor.Center), rider, thrown);
        Add(new Chip(person.FullName(), Sides.ColorOf(isPlayer)).At(0, 14, Anchor.Top));
        Reset();
        Active = false;
    }

    public bool IsOnLeft { get; private set; }

    public bool HasFallen => thrown.Active;

    public Vector2 Chest => Position - new Vector2(0, ChestHeight);

    /// <summary>At his own end, in the saddle and calm.</summary>
    public void Reset()
    {
        foreach (var node in new Node[] { this, rider, thrown }) node.StopJobs();
        thrown.Active = false;
        Fire.Active = false;
        rider.Position = default;
        rider.Active = true;
        IsOnLeft = isPlayer;
        Position = Place(IsOnLeft, EndOfField);
        rider.FacesLeft = !IsOnLeft;
        rider.Hold(RidingPose.Rest);
    }

    public void RideIn(float seconds)
    {
        Active = true;
        Position = Place(IsOnLeft, 1700);
        Ride(Place(IsOnLeft, EndOfField), seconds).Then(Salute);
    }

    public void Charge()
    {
        StopJobs();
        Ride(Place(IsOnLeft, Reach), ChargeSeconds).Eased(Ease.In);
        After(ChargeSeconds / 2, () => rider.Hold(RidingPose.Raise));
    }

    public void Strike() => rider.Hold(RidingPose.Strike);

    /// <summary>Rides on to the far end with his blow, or reeling if he was hit hard.</summary>
    public void Pass(bool reels)
    {
        IsOnLeft = !IsOnLeft;
        MoveTo(Place(IsOnLeft, EndOfField), PassSeconds).Eased(Ease.In);
        if (reels) After(PassSeconds / 2, () => rider.Hold(RidingPose.Reel));
    }

    public void TurnAround()
    {
        rider.FacesLeft = !IsOnLeft;
        rider.Hold(RidingPose.Rear);
        Parent?.Flash(Effect.Dust, Position - new Vector2(0, 130), DustSize, seconds: 0.45f);
    }

    /// <summary>The horse comes down and is eager for the next charge.</summary>
    public void Prance(float delay) => After(delay, rider.Gallop);

    public void ShowHideFire(bool isBoosted) => Fire.Active = isBoosted;

    /// <summary>The horse bolts, and he lands on his knee.</summary>
    public void Fall()
    {
        if (HasFallen) return;
        StopJobs();
        Fire.Active = false;
        thrown.Active = true;
        thrown.FacesLeft = !IsOnLeft;
        rider.FacesLeft = IsOnLeft;
        rider.Hold(RidingPose.Bare);
        var back = IsOnLeft ? -1 : 1;
        rider.MoveTo(new(back * 900, 0), 1).Eased(Ease.In).Then(() => rider.Active = false);
        MoveTo(Place(IsOnLeft, EndOfField - 90), 0.7f);
        thrown.Animate(0.7f, t =>
        {
            thrown.Position = new(0, -260 * (1 - t) - 620 * t * (1 - t));
            thrown.Rotation = back * 70 * MathF.Sin(t * MathF.PI);
        }).Eased(Ease.Linear).Then(() => Parent?.Flash(Effect.Dust, Position - new Vector2(0, 130), DustSize, seconds: 0.6f));
    }

    /// <summary>Rides to an end of the field, and raises his weapon there.</summary>
    public void Triumph(bool onLeft)
    {
        StopJobs();
        Fire.Active = false;
        IsOnLeft = onLeft;
        var end = Place(onLeft, EndOfField);
        rider.FacesLeft = end.X < Position.X;
        Ride(end, Math.Min(0.6f, Math.Abs(end.X - Position.X) / 900)).Then(TurnAround);
    }

    Vector2 Place(bool onLeft, float fromMiddle) => new(Sides.X(onLeft, fromMiddle), lane);

    Tween Ride(Vector2 to, float seconds)
    {
        rider.Gallop();
        return MoveTo(to, seconds);
    }

    void Salute()
    {
        rider.Hold(RidingPose.Rear);
        After(0.5f, () => rider.Hold(RidingPose.Rest));
    }
}
