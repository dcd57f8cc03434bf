namespace Fenggu.Game;

/// <summary>An organised army in full, with a way to change each of its three parts.</summary>
public sealed class JunDuiBuShuTab_BuDui : ArmySheet
{
    public JunDuiBuShuTab_BuDui(BuShuJunDui army, JunDuiBuShuWindow window) : base(ArmyFacts.Of(army), army.wuJiangs)
    {
        Generals.Head.Add(GameButton.Small("更换武将", window.BuDui_WuJiang));
        Troops.Head.Add(GameButton.Small("调配部曲", window.BuDui_BuQu));
        Formation.Head.Add(GameButton.Small("更换阵形", window.BuDui_ZhenXing));
    }
}
