namespace Fenggu.Game;

/// <summary>献策: the kind of a stratagem.</summary>
public enum XianCeType { 内政 = 0, 军备 = 1, 外交 = 2, 人事 = 3, 计谋 = 4, 战时通用 = 5, 战时进攻 = 6, 战时防守 = 7 }
