namespace Fenggu.Game.Tests;

/// <summary>The least that a life needs: the player 张三 in the service of 刘备 at 新野, in the spring of 200.</summary>
public abstract class LittleLifeTest : GameTest
{
    protected LittleLifeTest()
    {
        City = M_S_City.NewEntity();
        (City.f_name, City.f_city, City.f_shili) = ("新野", M_G_City.GetEntity("新野"), "刘备");
        Player = General("ZhuJue");
        (Player.f_npctype, Player.f_xing, Player.f_ming, Player.f_tili) = (NPCType.主角, "张", "三", 100);
        State = M_S_Option.NewEntity();
        (State.f_nian, State.f_tipo, State.f_mingshu) = (200, 50, 50);
    }

    protected M_S_City City { get; }

    protected M_S_WuJiang Player { get; }

    protected M_S_Option State { get; }

    /// <summary>An ordinary officer of the player's faction and city.</summary>
    protected static M_S_WuJiang General(string name, GuanJie grade = GuanJie.九品)
    {
        var person = M_S_WuJiang.NewEntity();
        (person.f_name, person.f_npctype, person.f_isdengchang, person.f_guanjie) = (name, NPCType.武将, true, grade);
        (person.f_shili, person.f_suoshu) = ("刘备", "新野");
        M_S_NengLi.NewEntity().f_wujiang = person;
        return person;
    }

    protected static M_S_BaoWu Item(M_S_WuJiang holder, ItemType kind, bool equipped = false, string ability = "步兵", int bonus = 1)
    {
        var item = M_S_BaoWu.NewEntity();
        (item.f_wujiang, item.f_baowu, item.f_zhuangbeizhong) = (holder, M_G_BaoWu.FindEntity(row => row.f_itemtype == kind), equipped);
        var line = M_S_BaoWuDetail.NewEntity();
        (line.f_baowu, line.f_attrname, line.f_value) = (item, ability, bonus);
        return item;
    }

    /// <summary>Every outcome of many tries, in order.</summary>
    protected static List<T> Outcomes<T>(Func<T> attempt) => [.. Enumerable.Range(0, 500).Select(_ => attempt()).Distinct().Order()];
}
