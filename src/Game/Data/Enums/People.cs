namespace Fenggu.Game;

/// <summary>A person's sex.</summary>
public enum Sex { 男 = 0, 女 = 1 }

/// <summary>What a person is to the game: the player, a general, a figure of an event, one of the town people, a spouse.</summary>
public enum NPCType { 主角 = 0, 武将 = 1, 事件 = 2, NPC = 3, 伴侣 = 4 }

/// <summary>How great a general is, lowest first.</summary>
public enum WuJiang_Rare { 丁 = 0, 丙 = 1, 乙 = 2, 甲 = 3, 绝 = 4 }

/// <summary>特长: how rare a speciality is.</summary>
public enum TeChangRare { 蓝 = 0, 紫 = 1, 橙 = 2, 红 = 3 }

/// <summary>The five ratings, each with six sub-abilities.</summary>
public enum MissionAttr { 军事 = 0, 内政 = 1, 谋略 = 2, 文才 = 3, 武艺 = 4 }

/// <summary>How a general serves with the player.</summary>
public enum TeammateType { 无 = 0, 同僚 = 1, 下属 = 2 }

/// <summary>培养: the ways to raise a child.</summary>
public enum PeiYangType { 无 = 0, 自由 = 1, 钻研 = 2, 名师 = 3, 游历 = 4, 拜访 = 5 }

/// <summary>行为: what the player can be seen doing.</summary>
public enum XingWei { 研读 = 0, 巡城 = 1, 比武 = 2, 劫营 = 3, 宴会 = 4, 训练 = 5, 操演 = 6, 锻造 = 7, 切磋 = 8, 募兵 = 9, 论道 = 10 }

/// <summary>人生目标: the goal of a life.</summary>
public enum RenShengMuBiao { 天下无双 = 0 }

/// <summary>主线状态: where a step of the life-goal story stands.</summary>
public enum ZhuXianZhuangTai { 等待中 = 0, 进行中 = 1, 已完成 = 2 }
