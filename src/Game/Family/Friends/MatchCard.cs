namespace Fenggu.Game;

/// <summary>Beside the one whom a friend presents: what either answer brings.</summary>
sealed class MatchCard : Lacquer
{
    public MatchCard(M_S_WuJiang matchmaker) : base(gap: 12) => Add(
        Caption("说亲", 52),
        Line($"{matchmaker.FullName()}做媒"),
        new Divider(),
        Line("应允", Theme.Gold),
        Line("府中添一位佳偶，可生养子女，传承家业。"),
        Line("婉拒", Theme.Gold),
        Line("此人今年不再做媒。"));

    static Text Line(string words, Color? color = null) => new(words, Theme.Small, color ?? Theme.Cream);
}
