namespace Fenggu.Game;

public static partial class ExtensionMethods
{
    /// <summary>随机效果: rolls the bonus lines and the stats of a new item. The subjects have no effect on them.</summary>
    public static void RandomXiaoGuo(this M_S_BaoWu item, List<MissionAttr>? subjects = null) => ItemRolls.RollEffects(item);
}
