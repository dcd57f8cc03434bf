namespace Fenggu.Game;

/// <summary>纪要处理: a dismissed 一次性 reminder stays away for good, the others until the year ends.</summary>
public enum JiYaoChuLiType { 一次性 = 0, 临时 = 1, 长期 = 2 }
