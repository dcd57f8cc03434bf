namespace Fenggu.Game.Tests;

/// <summary>The player governs 许昌 for 曹操, who sits in 陈留. Next door lie 袁术's 汝南 and 张绣's 宛, both hostile.</summary>
public abstract class GovernmentTest : LittleWorld
{
    protected GovernmentTest()
    {
        Found("曹操", "陈留", "许昌");
        Found("袁术", "汝南");
        Found("张绣", "宛");
        Relate("曹操", "袁术", 30);
        Relate("曹操", "张绣", 40);
        Relate("袁术", "张绣", 60);
        Serve(Player, "许昌", ShenFen.太守, GuanJie.一品);
        foreach (var city in new[] { Home, City("汝南"), City("宛") })
        {
            city.f_zijin = 50000;
            city.f_liangcao = 50000;
            city.f_renkou = 200000;
            city.f_fanrongdu = 400;
            city.f_naijiu = 300;
        }
        Option.I.f_city = "许昌";
        Option.I.f_zhengling = 8;
    }

    protected static M_S_City Home => City("许昌");

    /// <summary>Whether the city's clerk of this trade receives the player.</summary>
    protected static bool IsReceivedBy(string trade, string city) =>
        M_S_WuJiang.FindEntity(person => person.f_zhiye == trade && person.f_suozai == city)!.f_isdengchang;

    protected static M_S_ShiLi Faction(string name) => M_S_ShiLi.Require(name);
}
