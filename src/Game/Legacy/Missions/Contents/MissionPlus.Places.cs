namespace Fenggu.Game;

// Where on the world map a mission may lie.
public partial class MissionPlus
{
    /// <summary>A cell of open land around the mission's scene, if any is free.</summary>
    public virtual Vector2? RandomPos(M_S_Mission mission) => Scene(mission)?.f_city is { } centre ? Util.RandomPos(centre) : null;

    /// <summary>The city at which the mission takes place.</summary>
    protected virtual M_S_City? Scene(M_S_Mission mission) => ZhuJue.City;
}
