namespace Fenggu.Game;

/// <summary>How a duellist means to fight.</summary>
/// <param name="XinTai">心态: from 0, all-out attack, to 4, all-out defence.</param>
/// <param name="JieZou">节奏: from 0, a quick end, to 2, waiting for his rage.</param>
/// <param name="FengGe">风格: from 0, steady, to 2, daring.</param>
public readonly record struct Stance(int XinTai, int JieZou, int FengGe)
{
    public static Stance Random() => new(RandomA.Range(0, 5), RandomA.Range(0, 3), RandomA.Range(0, 3));

    /// <summary>What his attitude adds to every blow, given or taken.</summary>
    public int Fierceness => 2 - XinTai;

    public bool IsHasty => JieZou == 0;

    public bool IsPatient => JieZou == 2;

    public bool IsSteady => FengGe == 0;

    public bool IsDaring => FengGe == 2;

    public int X(params ReadOnlySpan<int> byAttitude) => byAttitude[XinTai];

    public int Y(params ReadOnlySpan<int> byTempo) => byTempo[JieZou];

    public int Z(params ReadOnlySpan<int> byStyle) => byStyle[FengGe];
}
