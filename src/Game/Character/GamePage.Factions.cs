namespace Fenggu.Game;

/// <summary>Hook: a faction's name was clicked. The faction page takes it over with an order above 0.</summary>
public delegate void FactionLinkHook(M_S_ShiLi faction);

public sealed partial class GamePage
{
    /// <summary>Where every faction's name leads.</summary>
    public static void ShowFaction(M_S_ShiLi faction) => Hooks.Top<FactionLinkHook>()!(faction);

    [Hook<FactionLinkHook>]
    static void ShowRuler(M_S_ShiLi faction)
    {
        var inFront = Lookup.IsOpen ? Lookup.Current!.TopPage : Current;
        if (faction.GetJunZhu() is { } ruler && (inFront as CharacterPage)?._WuJiang != ruler) ShowCharacter(ruler);
        else GameResult.NotYet();
    }
}
