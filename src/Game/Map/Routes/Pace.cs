namespace Fenggu.Game;

/// <summary>How fast the player travels, in cells a day.</summary>
public readonly record struct Pace(float CellsADay)
{
    /// <summary>On foot, or on the first horse he has equipped.</summary>
    public static Pace OfPlayer
    {
        get
        {
            const float onFoot = CamaraManager._CharSpeed;
            var mount = ZhuJue.I.Items().Find(item => item is { f_zhuangbeizhong: true, f_baowu.f_itemtype: ItemType.骏马 });
            return new(mount == null ? onFoot : onFoot + onFoot * mount.f_yidongli / 1000);
        }
    }

    public int DaysFor(float cells) => Mathf.CeilToInt(cells / CellsADay);
}
