namespace Fenggu.Game;

/// <summary>A second's word before a contest: what speaks for the player's side, and what against it.</summary>
static class Outlook
{
    const int TellingHealth = 15;

    public static string Of(DuelMatch match, int moreMoves)
    {
        if (match is { IsRetry: true, IsBiSheng: true }) return Join(Good("已看破对方路数，此番大有胜算"));
        return Join(
            Rating("武艺", match.Lead, match.IsBiSheng ? "可以全力压制" : "略占上风", "胜算不大"),
            Either(match.PlayerHp - match.EnemyHp, TellingHealth, "对方已显疲态", "我方体力不济，难以久战"),
            Either(moreMoves, 2, "我方招式更多", "对方招式更多"));
    }

    public static string Of(DebateMatch match)
    {
        var more = match.LineUp.Arguments.Count - match.EnemyCount;
        return Join(
            Rating("文才", match.Lead + (match.IsRetry ? Contestants.RetryBonus : 0), "言辞更有分量", "须靠论点取胜"),
            Either(more, 1, "论点多于对方，可以众击寡", match.CanAdd ? "论点少于对方，宜再添几条" : "论点少于对方，恐寡不敌众"));
    }

    static string Rating(string art, int lead, string advantage, string farBehind) => lead switch
    {
        >= 3 => Good($"{art}高出 {lead} 点，{advantage}"),
        > -3 => $"{art}不相上下",
        > -10 => Bad($"{art}低了 {-lead} 点，须得小心"),
        _ => Bad($"{art}低了 {-lead} 点，{farBehind}"),
    };

    static string? Either(int lead, int telling, string good, string bad) =>
        lead >= telling ? Good(good) : lead <= -telling ? Bad(bad) : null;

    static string Good(string words) => words.Colored(Theme.Jade);

    static string Bad(string words) => words.Colored(Theme.Vermilion);

    static string Join(params string?[] reasons) => string.Join("；", reasons.OfType<string>()) + "。";
}
