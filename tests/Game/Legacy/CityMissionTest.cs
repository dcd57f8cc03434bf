namespace Fenggu.Game.Tests;

/// <summary>The player in 襄平, beside a hostile 北平 with four generals. The missions made here have no luck.</summary>
public abstract class CityMissionTest : LittleWorld
{
    Action? restore;

    protected CityMissionTest()
    {
        Found("公孙瓒", "北平");
        Relate("公孙度", "公孙瓒", 20);
        Foes = [Person("公孙瓒"), Serve("赵云", "北平"), Serve("严颜", "北平"), Serve("简雍", "北平")];
        foreach (var foe in Foes)
        {
            foe.f_yili = foe.f_name == "简雍" ? 0 : 4;
            foe.f_zhongcheng = 90;
        }
        foreach (var city in new[] { Home, Enemy })
        {
            city.f_zijin = 5000;
            city.f_liangcao = 50000;
            city.f_fanrongdu = 300;
            city.f_shiqi = 50;
            city.f_naijiu = 300;
            city.f_renkou = 100000;
        }
        Station("北平", 15000);
        Station("北平", 5000, "骑兵");
        foreach (var item in Player.Items()) item.Delete();
        Player.f_bingli = 2000;
        Player.f_shiqi = 90;
        Player.f_tili = 100;
    }

    protected static M_S_City Home => City("襄平");

    protected static M_S_City Enemy => City("北平");

    protected List<M_S_WuJiang> Foes { get; }

    public override void Dispose()
    {
        restore?.Invoke();
        base.Dispose();
    }

    protected static M_G_Mission Template(string name) => M_G_Mission.Require(name);

    protected static MissionWork Content(string name) => (MissionWork)MissionPlus.GetInstance(Template(name))!;

    protected static int Weight(string name) => Content(name).GetCityMissionPercent(Home);

    protected static M_S_Mission Offer(string name)
    {
        var mission = CityMissionSamples.Offer(name);
        mission.f_random = 1;
        return mission;
    }

    /// <summary>An attempt of the player's, without a runner.</summary>
    protected static MissionResultInfo Try(M_S_Mission mission, FightResult fight = FightResult.Win) =>
        Content(mission.f_mission.f_name).GetResult(mission, fight);

    /// <summary>What the whole work, done by nobody in particular, tells.</summary>
    protected static string Done(string name) => Plain(Content(name).DoMission(Offer(name), null).Desc);

    protected static string Plain(string text) => text.Replace("<color=#3F1000>", "").Replace("</color>", "");

    /// <summary>With sub-abilities of 50 a person's strength is his rating. The reference value 100 asks for 120.</summary>
    protected static void Rate(M_S_WuJiang person, int strength)
    {
        foreach (var ability in M_G_Attribute.All)
            if (ability.f_ismain) person.Set(ability.f_dbname, strength);
            else person.NengLiRow()!.Set(ability.f_dbname, 50);
    }

    protected static M_S_CityJianZhu Aim(string building, int progress, FangZhen policy = FangZhen.充实军备)
    {
        var slot = Build("襄平", building, BuildStatus.修建中);
        slot.f_buildpercent = progress;
        Home.f_fangzhen = policy;
        Home.f_fangzhentarget = slot.f_name;
        return slot;
    }

    protected static M_S_WuJiang Friend(string name, int closeness = 60, int helps = 1)
    {
        var friend = Serve(name, "襄平");
        friend.f_qinmi = closeness;
        friend.f_helptimes = helps;
        friend.f_isselected = true;
        return friend;
    }

    protected M_S_Battle Siege(bool attacks) => M_S_Battle.NewEntity(siege =>
    {
        (Home.f_fangzhen, Home.f_fangzhentarget) = attacks ? (FangZhen.攻城略地, "北平") : (FangZhen.领土守备, "");
        (siege.f_attack_city, siege.f_defence_city) = attacks ? (Home, Enemy) : (Enemy, Home);
        (siege.f_attack_wujiang, siege.f_defen_wujiang) = attacks ? ([Player], Foes) : (Foes, (List<M_S_WuJiang>)[Player]);
        siege.f_attack_shibing = 5000;
        siege.f_defen_shibing = 5000;
        siege.f_attack_shiqi = 60;
        siege.f_defen_shiqi = 60;
        siege.f_defen_naijiu = 300;
    });

    /// <summary>Changes one shipped template for this test only.</summary>
    protected void Edit(string name, Action<M_G_Mission> change)
    {
        var template = Template(name);
        var shipped = (template.f_nenglivalue, template.f_jinengs, template.f_liansuo, template.f_dialogue, template.f_plusname);
        restore = () =>
            (template.f_nenglivalue, template.f_jinengs, template.f_liansuo, template.f_dialogue, template.f_plusname) = shipped;
        change(template);
    }
}
