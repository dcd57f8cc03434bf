namespace Fenggu.Game;

/// <summary>佐官: a city's three military aides (郡尉) and three civil ones (郡丞).</summary>
public static class Aides
{
    public const int OfAKind = 3;

    /// <summary>The nameless official who speaks for an empty seat.</summary>
    public static M_S_WuJiang StandIn(ShenFen post, int seat) => M_S_WuJiang.Require($"{post}{seat}");

    public static bool IsStandIn(M_S_WuJiang person) => person.f_name is ['郡', '尉' or '丞', >= '0' and <= '2'];

    public static List<M_S_WuJiang> Holders(M_S_City city, ShenFen post) =>
        M_S_WuJiang.By_suoshu(city.f_name).FindAll(person => person.f_shenfen == post && person.isDengChang());

    /// <summary>Who sits in the seats of a post in the hall: the highest grade first, stand-ins last.</summary>
    public static List<M_S_WuJiang> Seated(M_S_City city, ShenFen post)
    {
        var holders = Holders(city, post).OrderByDescending(person => person.f_guanjie).ToList();
        return [.. Enumerable.Range(0, OfAKind).Select(seat => holders.ElementAtOrDefault(seat) ?? StandIn(post, seat))];
    }

    /// <summary>The city's generals of the seventh grade and above, whatever post they hold.</summary>
    public static List<M_S_WuJiang> Candidates(M_S_City city) =>
        M_S_WuJiang.By_suoshu(city.f_name).FindAll(person => person.IsGeneralInPlay() && person.f_guanjie >= GuanJie.七品);

    public static bool MayHold(M_S_WuJiang person, ShenFen post) => person.f_shenfen == ShenFen.一般 || person.f_shenfen == post;

    public static int Count(M_S_City city) => Holders(city, ShenFen.郡尉).Count + Holders(city, ShenFen.郡丞).Count;

    public static bool CanFillSeat(M_S_City city) =>
        Count(city) < 2 * OfAKind && Candidates(city).Exists(person => person.f_shenfen == ShenFen.一般);

    /// <summary>自动任命: the fittest of the city take the empty seats.</summary>
    public static void FillSeats(M_S_City city)
    {
        city.AddNewZuoGuan();
        ZhengCe.UpdateZhengCe(city.f_name);
    }

    /// <summary>These hold the post from now on, and the other candidates who held it lose it.</summary>
    public static void Appoint(M_S_City city, ShenFen post, List<M_S_WuJiang> chosen)
    {
        foreach (var holder in Candidates(city).Where(person => person.f_shenfen == post)) holder.f_shenfen = ShenFen.一般;
        foreach (var person in chosen) person.f_shenfen = post;
        ZhengCe.UpdateZhengCe(city.f_name);
    }
}
