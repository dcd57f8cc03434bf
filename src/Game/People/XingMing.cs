namespace Fenggu.Game;

/// <summary>姓名: a family name, given name and courtesy name drawn from the name pools. An empty pool gives an empty part.</summary>
public sealed record XingMing(string xing, string ming, string zi)
{
    const string BirthOrder = "伯仲叔季幼";

    /// <summary>They would make 道长, 孔子, 国师 or 太祖 of a man.</summary>
    const string Titles = "长师子公祖宗士将";

    public static XingMing RandomName(Sex sex) => RandomName(sex, RandomA.Pick(M_G_Xing.All)?.f_name ?? "", 0);

    /// <param name="num">The birth order: the courtesy names of the first five sons begin with it.</param>
    public static XingMing RandomName(Sex sex, string xing, int num)
    {
        var given = GivenName(sex, xing);
        var front = sex == Sex.男 && num is >= 1 and <= 5 ? BirthOrder[num - 1].ToString() : CourtesyPart(sex, isFront: true, "");
        var used = BirthOrder.Contains(front) ? BirthOrder : front;
        return new XingMing(xing, given, front + CourtesyPart(sex, isFront: false, used + Titles));
    }

    /// <summary>Never one that would make a namesake of a person of history.</summary>
    static string GivenName(Sex sex, string family)
    {
        var pool = M_G_Ming.FindEntities(row => row.f_sex == sex && !Echoes(row.f_name, family));
        while (pool.Count > 0)
        {
            var given = RandomA.Take(pool).f_name;
            if (M_G_WuJiang.GetEntity(family + given) == null) return given;
        }
        return "";
    }

    static bool Echoes(string given, string family) => family != "" && (given.Contains(family) || family.Contains(given));

    static string CourtesyPart(Sex sex, bool isFront, string except) =>
        RandomA.Pick(M_G_Zi.FindEntities(row => row.f_sex == sex && row.f_isfront == isFront && !except.Contains(row.f_name)))?.f_name ?? "";
}
