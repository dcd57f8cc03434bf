namespace Fenggu.Game;

/// <summary>Writes the chronicle of the player's life: dated lines under a heading for each season.</summary>
public static class Life
{
    /// <summary>名词: marks a name within a line.</summary>
    public static string MingCi(string str) => str.Colored(Ink.Name);

    public static string Good(string str) => str.Colored(Ink.Good);

    public static string Bad(string str) => str.Colored(Ink.Bad);

    public static void Add(string desc)
    {
        var year = Option.I.f_nian;
        var season = Option.I.f_jijie;
        var month = Math.Min(Option.f_day / GameDay.DaysInMonth + 1, 12);
        if (M_S_Life.FindEntity(row => row.f_year == year && row.f_jijie == season) is null) AddTitle(year, month, season);
        SignedRow(year, month, season).f_desc = $"{month}月，{desc}";
    }

    public static void AddTitle(int year, int month, JiJie jijie)
    {
        var row = SignedRow(year, month, jijie);
        row.f_desc = $"{year}年 {jijie}";
        row.f_is_title = true;
    }

    public static void AddBlank(int year, int month, JiJie jijie) => DatedRow(year, month, jijie).f_is_blank = true;

    /// <summary>The whole chronicle backwards, but each season beneath its heading.</summary>
    public static List<M_S_Life> NewestFirst() =>
    [
        .. M_S_Life.All.Reverse().GroupBy(line => (line.f_year, line.f_jijie))
            .SelectMany(season => season.OrderByDescending(line => line.f_is_title)),
    ];

    /// <summary>A person's office as the chronicle names it.</summary>
    public static string GetGuanZhi(M_S_WuJiang person) => person.f_shenfen switch
    {
        ShenFen.君主 => "君主",
        ShenFen.太守 => $"{person.f_guanzhi} · {person.GetSuoShuCity()?.f_city.f_showname}太守",
        _ => person.f_guanzhi,
    };

    static M_S_Life DatedRow(int year, int month, JiJie season)
    {
        var row = M_S_Life.NewEntity();
        row.f_name = ID.create();
        row.f_year = year;
        row.f_month = month;
        row.f_jijie = season;
        return row;
    }

    static M_S_Life SignedRow(int year, int month, JiJie season)
    {
        var row = DatedRow(year, month, season);
        var player = ZhuJue.I;
        row.f_xingming = player.FullName();
        row.f_touxiang = player.f_touxiang;
        row.f_guanwei = GetGuanZhi(player);
        row.f_old = player.f_old;
        return row;
    }
}
