namespace Fenggu.Game;

/// <summary>集注: one ancient book at a time is annotated in the library tower, while the days pass over other things.</summary>
public static class Annotation
{
    public const string Stationery = "文房四宝";

    /// <summary>Its numbers are the chances of the better yield, for books of 上品, 珍品 and 逸品.</summary>
    public static M_S_FuDiSheShi Tower => M_S_FuDiSheShi.Require(Mansion.Library);

    public static M_S_GuShu? Book => M_S_GuShu.FindEntity(book => book.f_isreading);

    public static bool IsFinished => Book is { } book && DaysLeft(book) == 0;

    public static int DaysLeft(M_S_GuShu book) =>
        Math.Max(0, book.f_maxday - ((Option.I.f_nian - book.f_year) * GameDay.DaysInYear + Option.f_day - book.f_day));

    public static bool CanStart(M_S_GuShu book) => Book == null && CangKu.GetCaiLiaoQty(Stationery) >= book.f_cost;

    public static int BetterPercent(M_S_GuShu book) => Tower.f_params_int[book.f_rare - Rare.上品];

    /// <summary>The ordinary yield, then the better one.</summary>
    public static List<M_G_BaoWu> Yields(M_S_GuShu book) => [.. book.f_chanchus.OrderBy(item => item.f_rare).Take(2)];

    public static void Start(M_S_GuShu book)
    {
        CangKu.AddCaiLiao(Stationery, -book.f_cost);
        book.f_isreading = true;
        book.f_year = Option.I.f_nian;
        book.f_day = Option.f_day;
    }

    public static void Stop()
    {
        if (Book is not { } book) return;
        book.f_isreading = false;
        book.f_year = 0;
        book.f_day = 0;
    }

    /// <summary>The work that a finished annotation has become; none before it is finished.</summary>
    public static M_S_BaoWu? Collect()
    {
        if (!IsFinished) return null;
        var book = Book!;
        Stop();
        var work = ShengChenUtil.CreateBaoWu(Yields(book)[RandomA.Percent(BetterPercent(book)) ? 1 : 0], ZhuJue.I, NeedCaiLiao: false);
        GameChengJiu.Up(ChengJiu.集注);
        return work;
    }

    public static void Unlock(M_G_FuDiSheShiLv level)
    {
        if (level.f_params_str.Count > 0) GameResult.Begin();
        foreach (var book in M_S_GuShu.All.Where(book => level.f_params_str.Contains(book.f_name)))
        {
            book.f_iscanread = true;
            GameResult.Append($"古书{book.f_showname}解锁", ResultType.GOOD);
        }
    }
}
