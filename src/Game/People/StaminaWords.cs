namespace Fenggu.Game;

/// <summary>体力 in the words that all screens use for what an effort, or so many tiring days, leaves the player.</summary>
public static class StaminaWords
{
    public static string After(int effort)
    {
        var left = ZhuJue.StaminaAfter(effort);
        return $"{ZhuJue.f_tili} → {left.Colored(Theme.Vermilion)}{Warning(left)}";
    }

    /// <summary>Where he would fall ill with so little left; empty where he wouldn't, or is ill already.</summary>
    public static string Warning(int left) =>
        left < ZhuJue.IllBelow && !ZhuJue.f_isshengbing ? "（会病倒）".Colored(Theme.Vermilion) : "";
}
