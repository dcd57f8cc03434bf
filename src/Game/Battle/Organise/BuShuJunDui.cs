namespace Fenggu.Game;

/// <summary>部署军队: an army that a governing player organises for his siege.</summary>
public sealed class BuShuJunDui
{
    /// <summary>Not yet an army: the list's empty entry, or a working copy whose generals have just been chosen.</summary>
    public bool IsNew { get; set; } = true;

    /// <summary>Up to three; the commander comes first.</summary>
    public List<M_S_WuJiang> wuJiangs { get; set; } = [];

    public List<BuShuBuQu> buQus { get; set; } = [];

    public ZhenXing zhenXing { get; set; }

    /// <summary>指挥: the most soldiers it may take from the city.</summary>
    public int zhihui { get; private set; }

    /// <summary>私兵: its generals' own soldiers.</summary>
    public int sibing => TotalBingLi - CityBingLi;

    public int CityBingLi => buQus.Where(choice => choice.buQu.f_city != null).Sum(choice => choice.qty);

    /// <summary>The morale of the city's soldiers.</summary>
    public int cityshiqi { get; set; }

    public int TotalBingLi => buQus.Sum(choice => choice.qty);

    /// <summary>The morale of all its soldiers: a general's own men have his.</summary>
    public int ShiQi => TotalBingLi == 0
        ? 0
        : Mathf.RoundToInt(buQus.Sum(choice => (float)(choice.qty * (choice.buQu.f_wujiang?.f_shiqi ?? cityshiqi))) / TotalBingLi);

    /// <summary>Begins anew with these generals and their own units.</summary>
    public void SetWuJiang(List<M_S_WuJiang> generals)
    {
        IsNew = true;
        wuJiangs = generals;
        buQus = BuShuBuQu.GetBuQus(generals.SelectMany(general => general.GetBuQus()));
        zhihui = GameAutoBattle.Army.MaxBingLi(generals);
    }

    /// <summary>Later changes to either army never reach the other.</summary>
    public void CopyBy(BuShuJunDui other)
    {
        IsNew = other.IsNew;
        zhenXing = other.zhenXing;
        zhihui = other.zhihui;
        wuJiangs = [.. other.wuJiangs];
        buQus = other.buQus.ConvertAll(choice => new BuShuBuQu(choice.buQu) { qty = choice.qty });
    }

    public int Holding(M_S_BuQu unit) => buQus.Find(choice => choice.buQu == unit)?.qty ?? 0;

    /// <summary>The most it could hold of a city unit, by what is free of it and by the room under its command limit.</summary>
    public int MostOf(BuShuBuQu free) => Holding(free.buQu) + Math.Min(free.qty, zhihui - CityBingLi);

    /// <summary>Moves soldiers between the army and the free part of a city unit, so that it holds so many, or the most it may.</summary>
    public void Hold(BuShuBuQu free, int soldiers)
    {
        soldiers = Math.Clamp(soldiers, 0, MostOf(free));
        var held = buQus.Find(choice => choice.buQu == free.buQu);
        if (held == null)
        {
            held = new(free.buQu) { qty = 0 };
            buQus.Add(held);
        }
        free.qty += held.qty - soldiers;
        held.qty = soldiers;
        if (soldiers < 1) buQus.Remove(held);
    }
}

/// <summary>部署部曲: the soldiers that an organised army takes from one unit.</summary>
public sealed class BuShuBuQu(M_S_BuQu unit)
{
    public M_S_BuQu buQu { get; } = unit;

    public int qty { get; set; } = unit.f_qty;

    /// <summary>Each at its full strength.</summary>
    public static List<BuShuBuQu> GetBuQus(IEnumerable<M_S_BuQu> rows) => [.. rows.Select(row => new BuShuBuQu(row))];
}
