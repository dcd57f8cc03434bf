namespace Fenggu.Game.Tests;

/// <summary>A test of things: the shipped catalogues, and only the persons, cities and items that the test makes.</summary>
public abstract class ThingsTest : GameTest
{
    protected static M_G_BaoWu Template(string name) => M_G_BaoWu.Require(name);

    protected static M_S_BaoWu Make(string name, M_S_WuJiang? holder = null) => ShengChenUtil.CreateBaoWu(Template(name), holder, false);

    protected static M_S_WuJiang Person(Action<M_S_WuJiang>? shape = null) => M_S_WuJiang.NewEntity(person =>
    {
        person.f_name = ID.create();
        person.f_npctype = NPCType.武将;
        shape?.Invoke(person);
    });

    protected static M_S_City City(string name, int relation = 0) =>
        M_S_City.NewEntity(city =>
        {
            city.f_name = name;
            city.f_city = M_G_City.GetEntity(name)!;
            city.f_guanxi = relation;
        });

    protected static M_S_WuJiang Player()
    {
        M_S_Option.NewEntity().f_nian = 200;
        return Person(player =>
        {
            player.f_npctype = NPCType.主角;
            player.f_shili = "汉";
        });
    }
}
