namespace Fenggu.Game;

/// <summary>府邸: holds the mansion screen, over map and city and under the pages. All building is priced through it.</summary>
public sealed class FuDiManager : Stack
{
    const float ThriftShare = 0.8f;

    public static FuDiManager? instance { get; private set; }

    public static void Show()
    {
        Close();
        instance?.Add(new FuDiMain());
    }

    public static void Close() => instance?.DestroyChildren();

    /// <summary>升级材料数量: what a listed cost comes to; the thrifty pay a fifth less.</summary>
    public static int ShengJiCaiLiaoQty(int qty) => TeChang.Contains("节用") ? Mathf.CeilToInt(qty * ThriftShare) : qty;

    /// <summary>Charges the money, wood and iron ore of a level.</summary>
    public static void Cost(M_G_FuDiSheShiLv lv) => BuildCost.Basic(lv).ForEach(cost => cost.Pay());

    protected override void OnWake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
