namespace Fenggu.Game;

/// <summary>The role of a line in a story: text, choice or outcome.</summary>
public enum ShiLiDialogueType { 内容 = 0, 选项1 = 1, 选项2 = 2, 结果1 = 3, 结果2 = 4 }
