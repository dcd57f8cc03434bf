namespace Fenggu.Game.Tests;

/// <summary>The least that a life needs: the player 张三 in the service of 刘备 at 新野, in the spring of 200.</summary>
public abstract class LittleLifeTest : GameTest
{
    protected LittleLifeTest()
    {
        City = M_S_City.NewEntity();
        City.f_name = "新野";
        City.f_city = M_G_City.Require("新野");
        City.f_shili = "刘备";
        Player = General("ZhuJue");
        Player.f_npctype = NPCType.主角;
        Player.f_xing = "张";
        Player.f_ming = "三";
        Player.f_tili = 100;
        State = M_S_Option.NewEntity();
        State.f_nian = 200;
        State.f_tipo = 50;
        State.f_mingshu = 50;
    }

    protected M_S_City City { get; }

    protected M_S_WuJiang Player { get; }

    protected M_S_Option State { get; }

    /// <summary>An ordinary officer of the player's faction and city.</summary>
    protected static M_S_WuJiang General(string name, GuanJie grade = GuanJie.九品)
    {
        var person = M_S_WuJiang.NewEntity();
        person.f_name = name;
        person.f_npctype = NPCType.武将;
        person.f_isdengchang = true;
        person.f_guanjie = grade;
        person.f_shili = "刘备";
        person.f_suoshu = "新野";
        M_S_NengLi.NewEntity().f_wujiang = person;
        return person;
    }

    protected static M_S_BaoWu Item(M_S_WuJiang holder, ItemType kind, bool equipped = false, string ability = "步兵", int bonus = 1)
    {
        var item = M_S_BaoWu.NewEntity();
        item.f_wujiang = holder;
        item.f_baowu = M_G_BaoWu.FindEntity(row => row.f_itemtype == kind)!;
        item.f_zhuangbeizhong = equipped;
        var line = M_S_BaoWuDetail.NewEntity();
        line.f_baowu = item;
        line.f_attrname = ability;
        line.f_value = bonus;
        return item;
    }

    /// <summary>Every outcome of many tries, in order.</summary>
    protected static List<T> Outcomes<T>(Func<T> attempt) => [.. Enumerable.Range(0, 500).Select(_ => attempt()).Distinct().Order()];
}
