namespace Fenggu.Game;

/// <summary>How well a volume was understood; the last is the teacher's doing.</summary>
public enum Insight { 一窍不通, 略有所得, 豁然开朗, 茅塞顿开 }
