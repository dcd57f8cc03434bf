namespace Fenggu.Game;

/// <summary>So much of a material.</summary>
public sealed record DetailInfo(M_G_CaiLiao CaiLiao, int Qty);
