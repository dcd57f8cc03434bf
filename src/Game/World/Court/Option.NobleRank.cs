namespace Fenggu.Game;

// 爵位: the ladder of noble ranks that a ruling player climbs.
public static partial class Option
{
    /// <summary>A rank was gained and its window is still due.</summary>
    public static bool IsJueWeiShengJi
    {
        get => Session.State<RankNotice>().IsDue;
        set => Session.State<RankNotice>().IsDue = value;
    }

    /// <summary>Experience toward the next rank. One write gains one rank at most and keeps the surplus.</summary>
    public static int f_junzhuexp
    {
        get => I.f_junzhu_exp;
        set
        {
            if (Rank(I.f_junzhu_lv) is not { f_is_max: false } rank) return;
            if (value < rank.f_exp) I.f_junzhu_exp = value;
            else if (Rank(rank.f_lv + 1) is { } next) RiseTo(next, value - rank.f_exp);
            MainUI.UpdateGongJi(ZhuJue.I);
        }
    }

    public static void ShowJueWeiShengJi()
    {
        if (!IsJueWeiShengJi || ZhuJue.I.f_shenfen != ShenFen.君主) return;
        IsJueWeiShengJi = false;
        GameWindow.ShowJueWeiShengJiWindow().Init();
    }

    static M_G_JunZhuLevel? Rank(int level) => M_G_JunZhuLevel.FindEntity(row => row.f_lv == level);

    static void RiseTo(M_G_JunZhuLevel rank, int surplus)
    {
        I.f_junzhu_lv = rank.f_lv;
        I.f_junzhu_exp = surplus;
        GameResult.Say($"爵位升至{rank.f_showlv.BanKuoHao()}！", ResultType.GOOD);
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}爵位升级为{rank.f_showlv}。");
        IsJueWeiShengJi = true;
    }

    sealed class RankNotice
    {
        public bool IsDue;
    }
}
