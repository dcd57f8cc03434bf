namespace Fenggu.Game;

/// <summary>What one draw of a raising works on.</summary>
public enum PeiYangResultType { 主属性 = 0, 其他属性 = 1, 技能 = 2, 阵形 = 3 }

/// <summary>培养结果: one thing that a raising tried, and how it went.</summary>
/// <param name="param">The row name of the ability, skill or formation.</param>
public sealed record PeiYangResult(string title, string result, bool isGood, PeiYangResultType type, string param);
