namespace Fenggu.Game;

/// <summary>成就: lists the achievements and pays their rewards. Their points raise the 正厅.</summary>
public static class Achievements
{
    public const string Points = "成就点";

    /// <summary>正厅: its first number is the points gathered, its second the points that the next level takes.</summary>
    public static M_S_FuDiSheShi Hall => M_S_FuDiSheShi.Require(Mansion.HallOfFame);

    /// <summary>The level of each chain that the player is at, the nearest to its goal first and the claimed last.</summary>
    public static List<M_S_ChengJiu> Current =>
        [.. M_S_ChengJiu.All.Where(row => row.f_iscurrent && row.f_zhiye == ZhuJue.I.f_wj_zhiye).OrderByDescending(Percent)];

    public static int Claimable => Current.Count(CanClaim);

    public static bool CanClaim(M_S_ChengJiu row) => row is { f_iscurrent: true, f_isgeted: false } && row.f_currentvalue >= row.f_maxvalue;

    public static List<M_S_ChengJiuReward> RewardsOf(M_S_ChengJiu row) =>
        M_S_ChengJiuReward.FindEntities(reward => reward.f_chengjiu == row);

    public static void Claim(M_S_ChengJiu row)
    {
        if (!CanClaim(row)) return;
        GameResult.Begin();
        RewardsOf(row).ForEach(Pay);
        row.f_isgeted = true;
        if (M_S_ChengJiu.FindEntity(next =>
            (next.f_zhiye, next.f_type, next.f_lv) == (row.f_zhiye, row.f_type, row.f_lv + 1)) is { } successor)
        {
            row.f_iscurrent = false;
            successor.f_iscurrent = true;
        }
        RaiseHall();
        DB.Save();
    }

    static int Percent(M_S_ChengJiu row) => row.f_isgeted ? -1 : Mathf.RoundToInt(row.f_currentvalue * 100f / row.f_maxvalue);

    static void Pay(M_S_ChengJiuReward reward)
    {
        switch (reward.f_type)
        {
            case BuildCost.Money: ZhuJue.f_gold += reward.f_qty; break;
            case CangKu.MuCai or CangKu.TieKuang or CangKu.LiangShi: CangKu.AddCaiLiao(reward.f_type, reward.f_qty); break;
            case Points: Hall.f_params_int = [Hall.f_params_int[0] + reward.f_qty, Hall.f_params_int[1]]; break;
            default: return;
        }
        GameResult.Append($"获得了{reward.f_qty}{reward.f_type}", ResultType.GOOD);
    }

    static void RaiseHall()
    {
        var hall = Hall;
        if (hall.f_params_int[0] < hall.f_params_int[1] || hall.NextLevel() is not { } next) return;
        hall.f_lv = next.f_lv;
        hall.f_params_int = [hall.f_params_int[0], next.f_shengjipoints];
        GameResult.Append($"{hall.f_showname}升至{hall.f_lv}级", ResultType.GOOD);
    }
}
