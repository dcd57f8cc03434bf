namespace Fenggu.Game.Tests;

/// <summary>
/// The shipped map in the year 200, swept clean: no buildings, no troops, no generals in play but 公孙度, whom the player serves
/// far away in 襄平. A test founds what it needs.
/// </summary>
public abstract class LittleWorld : GameTest
{
    protected LittleWorld()
    {
        QuickLife.Start();
        foreach (var row in (List<Row>)[.. M_S_BuQu.All, .. M_S_ShiLiGuanXi.All, .. M_S_ShiLi.All, .. M_S_BaoWuDetail.All]) row.Delete();
        foreach (var slot in M_S_CityJianZhu.All)
        {
            slot.f_status = BuildStatus.未修建;
            slot.f_is_zhengce_active = false;
        }
        foreach (var city in M_S_City.All) Level(city);
        foreach (var general in M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将)) Retire(general);
        Option.I.f_nian = 200;
        Option.I.f_tipo = 100;
        Option.I.f_mingshu = 100;
        Player.f_chusheng = 180;
        Found("公孙度", "襄平");
        Serve(Player, "襄平");
    }

    protected static M_S_WuJiang Player => ZhuJue.I;

    protected static List<string> Reports => [.. M_S_XiaoXi.All.Select(report => report.f_message)];

    protected static M_S_City City(string name) => M_S_City.Require(name);

    protected static M_S_WuJiang Person(string name) => M_S_WuJiang.Require(name);

    /// <summary>A faction whose ruler governs the first of its cities; the others have no governor yet.</summary>
    protected static M_S_ShiLi Found(string ruler, params string[] cities)
    {
        var faction = M_S_ShiLi.NewEntity();
        faction.f_name = ruler;
        faction.f_junzhu = ruler;
        foreach (var city in cities) City(city).f_shili = ruler;
        Serve(Person(ruler), cities[0], ShenFen.君主, GuanJie.无);
        return faction;
    }

    protected static M_S_WuJiang Serve(string name, string city, ShenFen identity = ShenFen.一般, GuanJie grade = GuanJie.九品) =>
        Serve(Person(name), city, identity, grade);

    protected static M_S_WuJiang Serve(M_S_WuJiang person, string city, ShenFen identity = ShenFen.一般, GuanJie grade = GuanJie.九品)
    {
        person.f_shili = City(city).f_shili;
        person.f_shenfen = identity;
        person.f_isdengchang = true;
        person.f_gong = 0;
        person.MoveTo(City(city));
        person.TakeGrade(grade);
        if (identity <= ShenFen.太守) City(city).f_taishou = person.f_name;
        return person;
    }

    /// <summary>The player takes the place of a faction's ruler.</summary>
    protected static void Usurp(M_S_ShiLi faction)
    {
        var ruler = faction.GetJunZhu()!;
        Serve(Player, ruler.f_suoshu, ShenFen.君主, GuanJie.无);
        faction.f_junzhu = Player.f_name;
        Retire(ruler);
    }

    protected static void Relate(string a, string b, int friendliness)
    {
        foreach (var (from, to) in new[] { (a, b), (b, a) })
        {
            var relation = M_S_ShiLiGuanXi.NewEntity();
            relation.f_shili1 = M_S_ShiLi.GetEntity(from);
            relation.f_shili2 = M_S_ShiLi.GetEntity(to);
            relation.f_youhao = friendliness;
        }
    }

    protected static M_S_BuQu Station(string city, int soldiers, string type = "步兵") =>
        M_S_BuQu.Create(City(city), M_G_BingZhong.Require(type), soldiers);

    /// <summary>Makes the city's next empty slot one of this building.</summary>
    protected static M_S_CityJianZhu Build(string city, string building, BuildStatus status = BuildStatus.已修建)
    {
        var slot = City(city).Slots().First(slot => slot.f_status == BuildStatus.未修建);
        slot.f_jianzhu = M_G_CityJianZhu.Require(building);
        slot.f_jianzhuname = building;
        slot.f_status = status;
        return slot;
    }

    /// <summary>Runs one step of the year end alone.</summary>
    /// <returns>Whether the year would go on.</returns>
    protected static bool EndStep(int order)
    {
        var wentOn = false;
        Chain<YearEnd>.Steps.Single(step => step.Order == order).Run(() => wentOn = true);
        return wentOn;
    }

    /// <summary>Ends a year without news or verdict on a stage, where it comes to rest in the court.</summary>
    /// <returns>What would take it on from there.</returns>
    protected static Action HoldYearAtCourt()
    {
        GameApp.Furnish(Stage.Current);
        Player.f_niangongxian = M_G_GuanJie.Of(Player.f_guanjie).f_mubiao;
        GameController.SeaonFinish();
        return GameController.BackAction!;
    }

    static void Level(M_S_City city)
    {
        city.f_shili = "";
        city.f_taishou = "";
        city.f_guimo = CityGuiMo.小;
        city.f_fangzhen = FangZhen.待制定;
        city.f_zijin = 0;
        city.f_liangcao = 0;
        city.f_renkou = 0;
        city.f_fanrongdu = 0;
        city.f_jingongyuwang = 0;
        city.f_shiqi = 100;
        city.f_naijiu = 500;
        city.f_maxnaijiu = 500;
        city.f_maxbingli = 40000;
        city.f_bingzhongbili = TroopMix.Of(4, 3, 3, 0);
    }

    static void Retire(M_S_WuJiang general)
    {
        general.f_shili = "";
        general.f_suoshu = "";
        general.f_shenfen = ShenFen.在野;
        general.f_isdengchang = false;
        general.f_isdead = false;
        general.f_chusheng = 900;
        general.f_dengchang = 920;
        general.f_siwang = 990;
    }
}
