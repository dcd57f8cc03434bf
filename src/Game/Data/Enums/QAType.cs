namespace Fenggu.Game;

/// <summary>Whether a quiz row is a question or an option.</summary>
public enum QAType { 问题 = 0, 选项 = 1 }
