namespace Fenggu.Game;

// Where the marker of an event may stand.
public static partial class GameEvent
{
    const int Nearest = 4, Farthest = 8;

    /// <summary>None when there is no room round the city.</summary>
    public static Vector2? RandomPos(M_G_City? city) => city == null ? null : FreePlaces.Draw(city, Nearest, Farthest);

    /// <summary>Round the player's home city.</summary>
    public static Vector2? RandomPos() => RandomPos(M_G_City.GetEntity(ZhuJue.I.f_suoshu));

    /// <summary>Round the city he is in.</summary>
    public static Vector2? RandomPosByPos() => RandomPos(M_G_City.GetEntity(Option.I.f_city));

    public static bool IsNearCity(M_G_City city, M_MapTile tile) => FreePlaces.IsInRing(city, Nearest, Farthest, tile.f_v2xy);
}
