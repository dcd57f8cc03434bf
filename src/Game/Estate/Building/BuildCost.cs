namespace Fenggu.Game;

/// <summary>Money or a material that a level takes, with the thrift rule already applied.</summary>
public sealed record BuildCost(string Name, int Needed)
{
    public const string Money = "资金";

    /// <summary>None for money.</summary>
    public M_G_CaiLiao? Material => M_G_CaiLiao.GetEntity(Name);

    public string ShownName => Material?.f_showname ?? Name;

    public int Owned => Name == Money ? ZhuJue.f_gold : CangKu.GetCaiLiaoQty(Name);

    public bool IsShort => Owned < Needed;

    public string Figures => Owned.Against(Needed);

    /// <summary>Money, wood and iron ore.</summary>
    public static List<BuildCost> Basic(M_G_FuDiSheShiLv level) =>
        Listed((Money, level.f_shengjizijin), (CangKu.MuCai, level.f_shengjimucai), (CangKu.TieKuang, level.f_shengjitiekuang));

    public static List<BuildCost> All(M_G_FuDiSheShiLv level) =>
    [
        .. Basic(level),
        .. Listed((CangKu.LiangShi, level.f_shengjiliangshi), (level.f_shengjiteshucailiao, level.f_shengjiteshucailiaoqty)),
    ];

    public void Pay()
    {
        if (Name == Money) ZhuJue.f_gold -= Needed;
        else CangKu.AddCaiLiao(Name, -Needed);
    }

    static List<BuildCost> Listed(params (string Name, int Amount)[] costs) =>
        [.. from cost in costs where cost is { Name: not "", Amount: > 0 }
            select new BuildCost(cost.Name, FuDiManager.ShengJiCaiLiaoQty(cost.Amount))];
}
