namespace Fenggu.Game;

/// <summary>The formations for an organised army. It opens on the army's own, or on the first that its new generals can form.</summary>
public sealed class JunDuiBuShuTab_ZhenXing(BuShuJunDui army) : FormationBoard(army.wuJiangs, Usable(army))
{
    static ZhenXing Usable(BuShuJunDui army) =>
        Enum.GetValues<ZhenXing>().Prepend(army.zhenXing).First(formation => IsCanUse(army.wuJiangs, formation));
}
