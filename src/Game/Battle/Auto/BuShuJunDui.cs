namespace Fenggu.Game;

/// <summary>部署军队: an army that a governing player organises for his siege.</summary>
public sealed partial class BuShuJunDui
{
    /// <summary>Up to three; the commander comes first.</summary>
    public List<M_S_WuJiang> wuJiangs { get; set; } = [];

    public List<BuShuBuQu> buQus { get; set; } = [];

    /// <summary>The morale of the city's soldiers.</summary>
    public int cityshiqi { get; set; }

    public int TotalBingLi => buQus.Sum(choice => choice.qty);

    /// <summary>The morale of all its soldiers: a general's own men have his.</summary>
    public int ShiQi => TotalBingLi == 0
        ? 0
        : Mathf.RoundToInt(buQus.Sum(choice => (float)(choice.qty * (choice.buQu.f_wujiang?.f_shiqi ?? cityshiqi))) / TotalBingLi);
}

/// <summary>部署部曲: the soldiers that an organised army takes from one unit.</summary>
public sealed partial class BuShuBuQu(M_S_BuQu unit)
{
    public M_S_BuQu buQu { get; } = unit;

    public int qty { get; set; } = unit.f_qty;
}
