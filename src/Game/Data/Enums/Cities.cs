namespace Fenggu.Game;

/// <summary>方针: what a city attends to this year.</summary>
public enum FangZhen { 充实内政 = 0, 充实军备 = 1, 攻城略地 = 2, 领土守备 = 3, 无为而治 = 4, 待制定 = 5 }

/// <summary>How far a building has come.</summary>
public enum BuildStatus { 未修建 = 0, 修建中 = 1, 已修建 = 2 }

/// <summary>建筑: the kinds of city building.</summary>
public enum CityJianZhuType { 商业 = 0, 农业 = 1, 兵舍 = 2, 军营 = 3, 城建 = 4 }
