namespace Fenggu.Game;

/// <summary>The sound effects. DT is the duel, SZ the debate, BT the battle; Luo is the gong.</summary>
public enum SE { DT_Hit, SZ_Hit, DT_Ma, BT_Melee, BT_Arrow, OK1, OK2, Click, Page, Win, Lost, Coin, Luo }

/// <summary>Plays effects, unless the player has switched them off.</summary>
public static class GameSE
{
    public static void Play(SE se)
    {
        if (DB.LoadKeyToBool(DBKey.SE)) Audio.PlayEffect(se.ToString());
    }
}
