namespace Fenggu.Tools;

// 性格: the traits of the historical persons.
static partial class OtherToDB
{
    const int MostTraits = 3;

    /// <summary>Fills trait slots 1 to 5 from the rosters; a slot that no rule sets keeps its value.</summary>
    public static void CreateWuJiangXingGe()
    {
        foreach (var person in M_G_WuJiang.All)
        {
            if (M_T_WuJiang13.GetEntity(person.f_name) is { } tastes) SetTemperAndDesire(person, tastes);
            else Log.Warning(person.f_name + "No13");
            if (M_T_WuJiang9.GetEntity(person.f_name) is { } loyalties) SetLoyaltyAndAmbition(person, loyalties);
            else Log.Warning(person.f_name + "No9");
        }
    }

    /// <summary>Gathers the first three traits from the slots, the hand-set ones first.</summary>
    public static void CreateWuJiangXingGe2()
    {
        foreach (var person in M_G_WuJiang.All)
        {
            person.f_xingges = [];
            foreach (var slot in (int[])[6, 7, 8, 3, 4, 5, 1, 2]) AddXingGeList(person.f_xingges, person.Get<string>($"xingge{slot}"));
        }
    }

    public static void AddXingGeList(List<string> traits, string trait)
    {
        if (trait != "" && traits.Count < MostTraits) traits.Add(trait);
    }

    public static void CreateWuJiangXingGe3()
    {
        foreach (var person in M_G_WuJiang.All) WidenTraits(person);
    }

    /// <summary>One who has nothing but a temper gets two traits that go with it.</summary>
    public static void WidenTraits(M_G_WuJiang person)
    {
        if (person.f_xingges is [var only] && KindredTraits(only, person.f_yili) is [_, ..] kindred)
            person.f_xingges = [RandomA.Take(kindred), RandomA.Take(kindred)];
    }

    /// <summary>Shuffles everybody's traits and logs how often each occurs.</summary>
    public static void CountXingGe()
    {
        foreach (var person in M_G_WuJiang.All) ShuffleTraits(person);
        foreach (var trait in XingGe.xinggeLists.SelectMany(pair => pair))
            Log.Info($"{trait}:{M_G_WuJiang.All.Count(person => person.f_xingges.Contains(trait))}");
    }

    public static void ShuffleTraits(M_G_WuJiang person) => person.f_xingges = person.f_xingges.RandomSequence();

    static void SetTemperAndDesire(M_G_WuJiang person, M_T_WuJiang13 row)
    {
        person.f_xingge1 = row.f_gexing switch { "莽撞" => "鲁莽", "小心" => "谨慎", _ => person.f_xingge1 };
        person.f_xingge2 = row.f_gexing switch { "大胆" => "刚烈", "冷静" => "冷静", _ => person.f_xingge2 };
        person.f_xingge5 = row.f_wuyu switch { "贪心" => "贪婪", "无欲" => "慷慨", _ => person.f_xingge5 };
    }

    static void SetLoyaltyAndAmbition(M_G_WuJiang person, M_T_WuJiang9 row)
    {
        person.f_xingge3 = row.f_qingyi switch { 0 => "反骨", >= 13 => "忠义", _ => person.f_xingge3 };
        person.f_xingge4 = row.f_yexin switch { <= 2 => "淡泊", >= 13 => "野心", _ => person.f_xingge4 };
    }

    static List<string> KindredTraits(string trait, int duty) => trait switch
    {
        "鲁莽" => ["鲁莽", "刚烈", "高傲", "暴戾", "直率"],
        "谨慎" => ["谨慎", "冷静", "高傲", "多疑"],
        "刚烈" when duty <= 1 => ["刚烈", "高傲", "直率", "暴戾"],
        "刚烈" => ["刚烈", "高傲", "直率"],
        "冷静" when duty >= 3 => ["冷静", "谦逊", "直率", "仁慈"],
        "冷静" => ["冷静", "谦逊", "直率"],
        _ => [],
    };
}
