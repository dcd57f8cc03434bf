namespace Fenggu.Game;

/// <summary>A person's sex.</summary>
public enum Sex { 男, 女 }

/// <summary>What a person is to the game: the player, a general, a figure of an event, one of the town people, a spouse.</summary>
public enum NPCType { 主角, 武将, 事件, NPC, 伴侣 }

/// <summary>How great a general is, lowest first.</summary>
public enum WuJiang_Rare { 丁, 丙, 乙, 甲, 绝 }

/// <summary>特长: how rare a speciality is.</summary>
public enum TeChangRare { 蓝, 紫, 橙, 红 }

/// <summary>The five ratings, each with six sub-abilities.</summary>
public enum MissionAttr { 军事, 内政, 谋略, 文才, 武艺 }

/// <summary>How a general serves with the player.</summary>
public enum TeammateType { 无, 同僚, 下属 }

/// <summary>培养: the ways to raise a child.</summary>
public enum PeiYangType { 无, 自由, 钻研, 名师, 游历, 拜访 }

/// <summary>行为: what the player can be seen doing.</summary>
public enum XingWei { 研读, 巡城, 比武, 劫营, 宴会, 训练, 操演, 锻造, 切磋, 募兵, 论道 }

/// <summary>人生目标: the goal of a life.</summary>
public enum RenShengMuBiao { 天下无双 }

/// <summary>主线状态: where a step of the life-goal story stands.</summary>
public enum ZhuXianZhuangTai { 等待中, 进行中, 已完成 }
