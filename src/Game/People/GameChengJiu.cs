namespace Fenggu.Game;

/// <summary>成就: moves the progress of the achievements of the player's profession. It never falls and never passes the target.</summary>
public static class GameChengJiu
{
    /// <summary>Something of this kind has happened. All levels of a chain count together.</summary>
    public static void Up(ChengJiu chengJiu)
    {
        var player = ZhuJue.I;
        var kind = chengJiu.ToString();
        var count = Count(chengJiu);
        foreach (var row in M_S_ChengJiu.FindEntities(row => row.f_zhiye == player.f_wj_zhiye && row.f_type == kind))
        {
            var reached = chengJiu != ChengJiu.官阶 ? count ?? row.f_currentvalue + 1
                : row.f_lv < (int)player.f_guanjie ? 1
                : 0;
            row.f_currentvalue = Math.Max(row.f_currentvalue, Math.Min(reached, row.f_maxvalue));
        }
    }

    /// <summary>Before every save, and before a life is scored.</summary>
    public static void CheckAll()
    {
        foreach (var kind in Enum.GetValues<ChengJiu>()) Check(kind);
    }

    /// <summary>What is counted anew, however it has come about.</summary>
    public static void Check(ChengJiu chengJiu)
    {
        if (chengJiu == ChengJiu.官阶 || Count(chengJiu) != null) Up(chengJiu);
    }

    /// <summary>The figure of the kinds that are counted anew; none for those that go up by one.</summary>
    static int? Count(ChengJiu kind) => kind switch
    {
        ChengJiu.宝物 => ZhuJue.I.Items().Count,
        ChengJiu.资金 => ZhuJue.f_gold,
        ChengJiu.好友 => M_S_WuJiang.All.Count(person => person is { f_npctype: NPCType.武将, f_qinmi: >= Closeness.Friend }),
        ChengJiu.部曲 => ZhuJue.I.GetBuQus().GetTotalBingLi(),
        _ => null,
    };
}
