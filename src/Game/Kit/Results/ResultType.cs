namespace Fenggu.Game;

/// <summary>The colour of a floating line.</summary>
public enum ResultType { GOOD, BAD, NORMAL }
