namespace Fenggu.Game;

/// <summary>方针: what a city attends to this year.</summary>
public enum FangZhen { 充实内政, 充实军备, 攻城略地, 领土守备, 无为而治, 待制定 }

/// <summary>How far a building has come.</summary>
public enum BuildStatus { 未修建, 修建中, 已修建 }

/// <summary>建筑: the kinds of city building.</summary>
public enum CityJianZhuType { 商业, 农业, 兵舍, 军营, 城建 }
