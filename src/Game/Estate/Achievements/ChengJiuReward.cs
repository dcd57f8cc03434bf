namespace Fenggu.Game;

/// <summary>One reward of an achievement: its picture and its amount.</summary>
public sealed class ChengJiuReward : HBox
{
    public ChengJiuReward(M_S_ChengJiuReward reward) =>
        Add(new Picture(BuildCost.IconOf(reward.f_type), 44, 44), new Text($"×{reward.f_qty}", Theme.Small, Theme.Faded) { Wrap = false });
}
