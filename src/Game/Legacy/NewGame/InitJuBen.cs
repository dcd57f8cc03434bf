namespace Fenggu.Game;

/// <summary>
/// The plain builder of the trial scenarios: a world at once from a scenario's name, without role, talents, posts, troops or
/// equipment. The game starts its lives with <see cref="InitJuBen2"/>.
/// </summary>
public static partial class InitJuBen
{
    public static void InitDB(string juben)
    {
        var juBen = M_JB_JuBen.Require(juben);
        DB.Clear();
        initZhuJue(juBen);
        initOption(juBen);
        initShiLi(juBen);
        initCities(juBen);
        initWuJiang(juBen);
        initBaoWu(juBen);
    }

    static void initOption(M_JB_JuBen juBen) => FirstRows.Option(juBen, mingshu: 30);

    static void initShiLi(M_JB_JuBen juBen)
    {
        M_JB_ShiLi.By_juben(juBen.f_name).ForEach(FirstRows.Faction);
        M_JB_ShiLiGuanXi.By_juben(juBen.f_name).ForEach(FirstRows.Relation);
    }

    static void initCities(M_JB_JuBen juBen)
    {
        foreach (var place in M_G_City.All)
            foreach (var slot in FirstRows.BuildPlannedSlots(FirstRows.City(place, FirstRows.StartOf(place, juBen))))
                if (M_G_CityJianZhu.GetEntity(slot.f_jianzhuname) is { f_type: CityJianZhuType.军营 } camp) UnlockFirstTroops(place, camp);
    }

    static void UnlockFirstTroops(M_G_City place, M_G_CityJianZhu camp)
    {
        var lowest = M_G_BingZhong.FindEntities(type => type.f_jianzhuname == camp.f_name).MinBy(type => type.f_lv);
        if (M_S_CityBingZhong.FindEntity(row => row.f_city == place && row.f_bingzhong == lowest) is { } troops) troops.f_isunlock = true;
    }

    static void initWuJiang(M_JB_JuBen juBen)
    {
        M_G_NPC.ForEachEntity(npc => FirstPersons.Townsman(npc));
        M_G_WuJiang.ForEachEntity(person => FirstPersons.FromRoster(person, juBen), person => person.f_type == NPCType.NPC);
        foreach (var placement in M_JB_WuJiang.By_juben(juBen.f_name))
        {
            var general = FirstPersons.Placed(placement, juBen, knownToHisCityAs: placement.f_name);
            if (general.f_name != "诸葛亮" && general.isDengChang() && general.f_shili == ZhuJue.I.f_shili)
                general.f_qinmi = RandomA.Range(10, 20);
        }
    }

    static void initBaoWu(M_JB_JuBen juBen) => M_JB_BaoWu.By_juben(juBen.f_name).ForEach(row => FirstRows.Item(row));
}
