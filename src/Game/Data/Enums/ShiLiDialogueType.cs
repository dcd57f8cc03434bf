namespace Fenggu.Game;

/// <summary>The role of a line in a story: text, choice or outcome.</summary>
public enum ShiLiDialogueType { 内容, 选项1, 选项2, 结果1, 结果2 }
