namespace Fenggu.Game;

/// <summary>What a quiz row does. Each column of this kind takes the members of one range.</summary>
public enum QADealType
{
    无 = 0,

    // Pre-actions
    随机宝物 = 1,
    随机兵种 = 2,
    单挑队友 = 3,
    单挑自己 = 4,
    舌战队友 = 5,
    舌战自己 = 6,
    出战角色 = 7,
    单挑武将 = 8,
    舌战武将 = 9,
    战斗武将 = 10,

    // Main actions
    单挑 = 101,
    舌战 = 102,
    战斗 = 103,
    性格判定 = 104,
    能力判定 = 105,
    跳转 = 106,
    结束 = 107,
    显示结果 = 108,

    // Side effects
    任务时间 = 201,
    主角体力 = 202,
    命数 = 203,
    资金 = 204,
    资金比例 = 205,
    增加部曲 = 206,
    减少部曲 = 207,
    资源 = 208,
    宝物 = 209,
    部曲士气 = 210,
    体魄 = 211,
}
