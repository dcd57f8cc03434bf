namespace Fenggu.Game;

/// <summary>特长: the two specialities that came with the player's role.</summary>
public static class TeChang
{
    public static bool Contains(string techangName) =>
        Option.I.f_techang1?.f_name == techangName || Option.I.f_techang2?.f_name == techangName;
}
