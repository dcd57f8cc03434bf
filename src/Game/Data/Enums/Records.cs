namespace Fenggu.Game;

/// <summary>成就: the kinds of achievement.</summary>
public enum ChengJiu
{
    官阶 = 0, 单挑 = 1, 舌战 = 2, 战斗 = 3, 任务 = 4, 好友 = 5, 资金 = 6, 宝物 = 7, 锻造 = 8, 育马 = 9, 集注 = 10, 部曲 = 11,
}

/// <summary>The rewarded offers.</summary>
public enum AdsType
{
    单挑再战 = 0, 舌战再战 = 1, 增加属性 = 2, 领取政令 = 3, 商店刷新 = 4, 内府刷新 = 5, 医馆刷新 = 6, 体力恢复 = 7, 赠送金币 = 8,
    免记过 = 9, 续命 = 10, 双倍历练 = 11, 任务贡献 = 12,
}
