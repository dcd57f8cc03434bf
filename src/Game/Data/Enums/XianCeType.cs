namespace Fenggu.Game;

/// <summary>献策: the kind of a stratagem.</summary>
public enum XianCeType { 内政, 军备, 外交, 人事, 计谋, 战时通用, 战时进攻, 战时防守 }
