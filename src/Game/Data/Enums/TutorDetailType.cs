namespace Fenggu.Game;

/// <summary>The kind of a tutorial step: a line, a choice or a guide page.</summary>
public enum TutorDetailType { 对话 = 0, 选项 = 1, 教程 = 2 }
