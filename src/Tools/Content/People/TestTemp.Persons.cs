namespace Fenggu.Tools;

// Persons and abilities straight from a roster. The build doesn't use these: the master list has its own five ratings, and
// sub-abilities drawn around the rating itself would make every general a quarter stronger than a player of his rating.
static partial class TestTemp
{
    static readonly string[] Heroines = ["祝融", "孙尚香", "黄月英", "貂蝉"];
    static readonly int[] RankSteps = [10, 19, 28, 37, 45, 53, 60, 67, 74, 80, 86, 91, 95, 99];

    /// <summary>Makes the four heroines, with ranks of 1 to 15 for ratings.</summary>
    public static void createGWuJiang()
    {
        foreach (var row in M_T_WuJiang12.FindEntities(row => Heroines.Contains(row.f_name)))
        {
            var person = M_G_WuJiang.NewEntity();
            person.f_name = row.f_mingzi;
            person.f_sex = row.f_sex;
            person.f_siyin = row.f_siyin;
            person.f_chusheng = row.f_chusheng;
            person.f_dengchang = row.f_dengchang;
            person.f_siwang = row.f_siwang;
            foreach (var rating in M_G_Attribute.Ratings)
                person.Set(rating.f_dbname, GetRank(rating.f_type == MissionAttr.文才 ? LettersBase(row) : BaseOf(rating.f_type, row)));
        }
    }

    public static int GetRank(int num) => 1 + RankSteps.Count(step => num > step);

    /// <summary>Stretches a rating to a scale up to 120.</summary>
    public static int GetRankNew(int num) =>
        num switch { > 99 => 120, 99 => 115, 98 => 108, 97 => 105, 96 => 102, 95 => 100, _ => Mathf.CeilToInt(num * 1.05f) };

    public static void createNengLi()
    {
        foreach (var (person, row) in WithRosterRows())
        {
            var abilities = PersonRows.NewAbilities(person);
            foreach (var sub in M_G_Attribute.SubAbilities) abilities.Set(sub.f_dbname, RandomNengli(BaseOf(sub.f_type, row)));
            var formations = Enum.GetValues<ZhenXing>().ToList();
            var limit = Math.Min(formations.Count, Mathf.FloorToInt(row.f_tongshuai / 12.5f));
            for (var count = Session.Dice.Range(Math.Max(1, limit / 2), limit); count > 0; count--)
                SetZhenXing(abilities, RandomA.Take(formations));
        }
    }

    public static int RandomNengli(int value) => AbilityDraw.RandomNengli(value);

    public static void SetZhenXing(M_G_NengLi row, ZhenXing formation)
    {
        if (Enum.IsDefined(formation)) row.Set(M_G_ZhenXing.Of(formation).f_dbname, true);
    }

    public static void ReCountWuJiangNengLi()
    {
        foreach (var (person, row) in WithRosterRows()) person.f_r_wencai = LettersBase(row);
    }

    static IEnumerable<(M_G_WuJiang Person, M_T_WuJiang12 Row)> WithRosterRows()
    {
        foreach (var person in M_G_WuJiang.All)
        {
            if (M_T_WuJiang12.GetEntity(person.f_name) is { } row) yield return (person, row);
            else Log.Warning(person.f_name + "!!!");
        }
    }

    static int BaseOf(MissionAttr kind, M_T_WuJiang12 row) => kind switch
    {
        MissionAttr.军事 => row.f_tongshuai,
        MissionAttr.内政 => row.f_zhengzhi,
        MissionAttr.武艺 => row.f_wuli,
        _ => row.f_zhili,
    };

    static int LettersBase(M_T_WuJiang12 row) =>
        row.f_shezhan == OtherToDB.YesMark ? Math.Max(row.f_zhili, row.f_zhengzhi) : Math.Min(row.f_zhili, row.f_zhengzhi);
}
