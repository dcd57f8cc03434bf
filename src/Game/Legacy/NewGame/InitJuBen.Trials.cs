namespace Fenggu.Game;

// What the trial scenarios fix by their names: the player, his first companions and his first task.
public static partial class InitJuBen
{
    const string PlainTrial = "测试普通", WarTrial = "测试战争";

    /// <param name="Ratings">军事, 内政, 谋略, 武艺, 文才.</param>
    /// <param name="Levels">What the sub-abilities of each group lie around; none where they follow from the ratings.</param>
    sealed record Start(
        string Faction, string City, int[] Ratings, int Troops, int Morale, int Credit, int[]? Levels, ZhenXing[] Formations);

    static readonly Dictionary<string, Start> Starts = new()
    {
        [PlainTrial] = new("刘备", "新野", [4, 8, 9, 6, 7], 3000, 50, 0, [36, 68, 72, 75, 54], [ZhenXing.圆阵, ZhenXing.钩形阵]),
        ["赤壁之战"] = new("曹操", "江陵", [64, 45, 49, 66, 52], 500, 100, 500, null, [ZhenXing.圆阵, ZhenXing.钩形阵]),
        ["卧龙出山"] = new("刘备", "新野", [64, 38, 52, 62, 49], 500, 100, 500, null, [ZhenXing.圆阵, ZhenXing.钩形阵]),
        [WarTrial] = new("曹操", "襄阳", [10, 3, 7, 9, 6], 6000, 80, 0, [77, 24, 60, 54, 75],
            [ZhenXing.方阵, ZhenXing.数阵, ZhenXing.雁形阵, ZhenXing.箕形阵]),
    };

    public static void randomJoin(M_JB_JuBen juBen)
    {
        string[] companions = juBen.f_name switch { PlainTrial => ["诸葛亮"], WarTrial => ["程昱", "徐晃"], _ => [] };
        foreach (var companion in companions.Select(M_S_WuJiang.GetEntity).OfType<M_S_WuJiang>())
        {
            companion.f_join_tiaojian = GongShiTiaoJian.同意;
            companion.f_isteammate = true;
        }
        if (juBen.f_name == PlainTrial && M_S_WuJiang.GetEntity("简雍") is { } asking)
        {
            asking.f_sheshi = "工坊";
            asking.f_join_tiaojian = GongShiTiaoJian.物品;
            asking.f_join_param = "吴钩";
        }
    }

    public static void randomRenWu(M_JB_JuBen juBen)
    {
        if (juBen.f_name == PlainTrial) AddFarmTask();
        if (juBen.f_name == WarTrial) AddWallTask();
    }

    internal static void AddFarmTask() => AddTask("开发农田", "TestRenWu01", "新野", "农场");

    internal static void AddWallTask() => AddTask("破坏城墙", "TestRenWu02", "江陵", "城门");

    static void AddTask(string title, string behaviour, string city, string facility)
    {
        var task = M_S_RenWu.NewEntity();
        task.f_name = ID.create();
        task.f_type = RenWuType.势力任务;
        task.f_reward = "贡献 +100";
        task.f_renwuname = title;
        task.f_renwudesc = $"前往{Life.MingCi(city + facility)}{title}。";
        task.f_classname = behaviour;
        task.f_targetcity = city;
        task.f_targetsheshi = facility;
    }

    static void initZhuJue(M_JB_JuBen juBen)
    {
        var player = FirstPersons.Player(juBen);
        (player.f_xing, player.f_ming, player.f_zi) = XingMing.RandomName(Sex.男);
        var nengLi = FirstPersons.NengLi(player, player.f_name);
        if (Starts.TryGetValue(juBen.f_name, out var start)) Begin(player, nengLi, start);
        player.f_gold = 300;
        player.f_fenglu = 50;
        InitJuBen2.RandomSkill(player, nengLi);
        player.f_touxiang = "男主角" + RandomA.Range(1, 9);
    }

    static void Begin(M_S_WuJiang player, M_S_NengLi nengLi, Start start)
    {
        FirstPersons.Settle(player, start.Faction, start.City);
        FirstPersons.Rate(player, start.Ratings[0], start.Ratings[1], start.Ratings[2], start.Ratings[3], start.Ratings[4]);
        player.f_bingli = start.Troops;
        player.f_shiqi = start.Morale;
        player.f_gongxian = start.Credit;
        foreach (var formation in M_G_ZhenXing.All) nengLi.Set(formation.f_dbname, start.Formations.Contains(formation.f_zhenxing));
        if (start.Levels is null) AbilityDraw.RandomShuXing(player, nengLi);
        else
            foreach (var ability in M_G_Attribute.SubAbilities)
                nengLi.Set(ability.f_dbname, AbilityDraw.RandomNengli(start.Levels[(int)ability.f_type]));
    }
}
