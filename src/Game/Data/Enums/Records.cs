namespace Fenggu.Game;

/// <summary>成就: the kinds of achievement.</summary>
public enum ChengJiu { 官阶, 单挑, 舌战, 战斗, 任务, 好友, 资金, 宝物, 锻造, 育马, 集注, 部曲 }

/// <summary>The rewarded offers.</summary>
public enum AdsType { 单挑再战, 舌战再战, 增加属性, 领取政令, 商店刷新, 内府刷新, 医馆刷新, 体力恢复, 赠送金币, 免记过, 续命, 双倍历练, 任务贡献 }
