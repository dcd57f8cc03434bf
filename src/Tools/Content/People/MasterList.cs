namespace Fenggu.Tools;

/// <summary>Enters the authored persons: a row each, and their cells in the four rosters that the tools read.</summary>
static class MasterList
{
    public const string File = "people/people.csv";
    public const string ServiceFile = "people/service.csv";

    static readonly string[] Tempers = ["莽撞", "大胆", "冷静", "小心"];
    static readonly string[] Desires = ["", "贪心", "无欲"];
    static readonly string[] HandSetTraits = ["高傲", "谦逊", "仁慈", "暴戾", "直率", "多疑"];
    static readonly string[] Likes = ["乐器", "宝物", "美酒"];
    static readonly string[] BorderPeoples = ["南蛮", "羌胡"];

    /// <summary>Loyalty on the rosters' scale by sense of duty: the two ends give the traits 反骨 and 忠义.</summary>
    static readonly int[] LoyaltyByDuty = [0, 4, 7, 10, 14];

    public static void EnterHistorical(ContentBuild build, SheetLine line)
    {
        var person = NewPerson(build, line, NPCType.武将);
        person.f_chusheng = line.Int("birth");
        person.f_siwang = line.Int("death");
        person.f_siyin = line.Flag("killed") ? SiYin.不自然死 : SiYin.自然死;
        person.f_dengchang = Career.Read(build, line).Debut;
        // The rosters have no letter for 丙, so the grade is taken as written.
        person.f_rare = line.Enum<WuJiang_Rare>("grade");
        person.f_bingzhong = line["troop"];
        person.f_is_shaoshuminzu = line.List("looks").Intersect(BorderPeoples).Any();
        var traits = Words(build, line, "traits", HandSetTraits);
        person.f_xingge6 = traits.ElementAtOrDefault(0) ?? "";
        person.f_xingge7 = traits.ElementAtOrDefault(1) ?? "";
        person.f_xingge8 = traits.ElementAtOrDefault(2) ?? "";
        EnterInRosters(build, line, person);
    }

    public static void EnterService(ContentBuild build, SheetLine line)
    {
        var person = NewPerson(build, line, NPCType.NPC);
        if (line["shown"].Split(' ') is [var surname, var given])
        {
            person.f_xing = surname;
            person.f_ming = given;
        }
        else build.Error(line, "shown needs a blank between surname and given name");
        if (line["portrait"] != "") person.f_touxiang = line["portrait"];
    }

    static M_G_WuJiang NewPerson(ContentBuild build, SheetLine line, NPCType type)
    {
        var person = build.From(line, M_G_WuJiang.NewEntity());
        person.f_name = line["name"];
        person.f_touxiang = person.f_name;
        person.f_type = type;
        person.f_sex = line.Enum<Sex>("sex");
        foreach (var rating in M_G_Attribute.Ratings) person.Set(rating.f_dbname, line.Int(rating.f_name));
        return person;
    }

    static void EnterInRosters(ContentBuild build, SheetLine line, M_G_WuJiang person)
    {
        var duty = line.Int("duty");
        var loyalties = NewRow<M_T_WuJiang9>(person);
        loyalties.f_zi = line["zi"];
        loyalties.f_xingbie = person.f_sex.ToString();
        loyalties.f_qingyi = LoyaltyByDuty.ElementAtOrDefault(duty);
        loyalties.f_yexin = line.Int("ambition");

        NewRow<M_T_WuJiang11>(person).f_biaozi = line["zi"];

        var virtues = NewRow<M_T_WuJiang12>(person);
        virtues.f_yili = duty;
        virtues.f_yongmeng = Math.Min(4, person.f_r_wuyi / 20);

        var tastes = NewRow<M_T_WuJiang13>(person);
        var likes = Words(build, line, "likes", Likes);
        tastes.f_sex = person.f_sex;
        tastes.f_gexing = Word(build, line, "temper", Tempers);
        tastes.f_wuyu = Word(build, line, "desire", Desires);
        tastes.f_l_shuji = Mark("乐器");
        tastes.f_l_baowu = Mark("宝物");
        tastes.f_l_jiu = Mark("美酒");

        string Mark(string like) => likes.Contains(like) ? OtherToDB.YesMark : "";
    }

    static T NewRow<T>(M_G_WuJiang person) where T : Row<T>, IRowClass
    {
        var row = Row<T>.NewEntity();
        row.f_name = person.f_name;
        return row;
    }

    static string Word(ContentBuild build, SheetLine line, string header, string[] known)
    {
        if (!known.Contains(line[header])) build.Unknown(line, header, line[header], known);
        return line[header];
    }

    static List<string> Words(ContentBuild build, SheetLine line, string header, string[] known)
    {
        foreach (var word in line.List(header).Except(known)) build.Unknown(line, header, word, known);
        return line.List(header);
    }
}
