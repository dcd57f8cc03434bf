namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    public static int DeadBiLi(this M_S_BuQu unit) => Retinue.Exposure(unit);

    public static void AddExp(this List<M_S_BuQu> units, int exp, bool autoUpgrade) => Retinue.ShareExperience(units, exp, autoUpgrade);

    /// <summary>Settles the units of an army that fought on the battle grid.</summary>
    public static void BattleFinish(this M_S_Army army, bool deleteTemp = true) =>
        new UnitSettlement(army.f_buqus, wasPlayed: true).Run(army.f_dead, army.f_kill, army.f_shiqi, deleteTemp);
}
