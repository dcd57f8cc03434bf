namespace Fenggu.Game;

// What the pages of persons say about them.
public static partial class ExtensionMethods
{
    /// <summary>礼物: the lowest grade of gift that pleases him.</summary>
    public static Rare GetLiWuRare(this M_S_WuJiang person) => PersonFacts.LeastGift(person);
}
