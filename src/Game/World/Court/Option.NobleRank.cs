namespace Fenggu.Game;

// 爵位: the ladder of noble ranks that a ruling player climbs.
public static partial class Option
{
    static readonly PerLife<bool> isRankNoticeDue = new();

    /// <summary>A rank was gained and its window is still due.</summary>
    public static bool IsJueWeiShengJi { get => isRankNoticeDue.Value; set => isRankNoticeDue.Value = value; }

    /// <summary>Experience toward the next rank. One write gains one rank at most and keeps the surplus.</summary>
    public static int f_junzhuexp
    {
        get => I.f_junzhu_exp;
        set
        {
            var rank = M_G_JunZhuLevel.Of(I.f_junzhu_lv);
            if (rank.f_is_max) return;
            if (value < rank.f_exp) I.f_junzhu_exp = value;
            else RiseTo(M_G_JunZhuLevel.Of(rank.f_lv + 1), value - rank.f_exp);
            MainUI.UpdateGongJi(ZhuJue.I);
        }
    }

    public static void ShowJueWeiShengJi()
    {
        if (!IsJueWeiShengJi || ZhuJue.I.f_shenfen != ShenFen.君主) return;
        IsJueWeiShengJi = false;
        GameWindow.ShowJueWeiShengJiWindow().Init();
    }

    static void RiseTo(M_G_JunZhuLevel rank, int surplus)
    {
        I.f_junzhu_lv = rank.f_lv;
        I.f_junzhu_exp = surplus;
        GameResult.Say($"爵位升至{rank.f_showlv.BanKuoHao()}！", ResultType.GOOD);
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}爵位升级为{rank.f_showlv}。");
        IsJueWeiShengJi = true;
    }
}
