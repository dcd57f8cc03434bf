namespace Fenggu.Samples;

/// <summary>How far a life has come.</summary>
public enum Standing { Newcomer, Officer, Governor, Ruler, Old }
