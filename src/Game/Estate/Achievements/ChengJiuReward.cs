namespace Fenggu.Game;

/// <summary>One reward of an achievement: its picture and its amount.</summary>
public sealed class ChengJiuReward : HBox
{
    /// <param name="isCrowded">Among five, which must share the room of four.</param>
    public ChengJiuReward(M_S_ChengJiuReward reward, bool isCrowded)
    {
        var (icon, letters) = isCrowded ? (34, 27) : (44, Theme.Small);
        var amount = new Text($"×{reward.f_qty}", letters, Theme.Faded) { Wrap = false };
        Add(new Picture(PictureFolder.Icons.PathOf(reward.f_type), icon, icon), amount);
    }
}
