namespace Fenggu.Tools;

// Duels, debates, tournaments and horse races.
public sealed partial class Robot
{
    /// <summary>Watches some shows to their end and skips the others; takes a second attempt now and then.</summary>
    [Detour]
    bool SeeContestThrough()
    {
        if (Stage.Current.Scene is not ContestScene) return false;
        var retry = dice.Range(0, 2) == 0 ? Button("重整旗鼓，再战一场") : null;
        if ((retry ?? Button("追加论点", "开始", "离开")) is not { } step) return false;
        Hand.Click(step);
        SkipSometimes();
        return true;
    }

    void SkipSometimes()
    {
        Glance();
        if (dice.Range(0, 3) > 0 && Button("跳过") is { } skip) Hand.Click(skip);
    }
}
