namespace Fenggu.Game;

// Everybody but the player: townsfolk, the persons that events call on, and the scenario's generals.
public static partial class InitJuBen2
{
    const int RulersRetinue = 5000;

    static IEnumerable<BuildProgress> initWuJiang(M_JB_JuBen juBen)
    {
        var extras = M_G_WuJiang.FindEntities(person => person.f_type == NPCType.NPC);
        var placements = M_JB_WuJiang.By_juben(juBen.f_name);
        var phases = Phase(M_G_NPC.All, 10, "初始化NPC", npc => FirstPersons.Townsman(npc).f_rare = WuJiang_Rare.绝)
            .Concat(Phase(extras, 10, "初始化NPC", person => FirstPersons.FromRoster(person, juBen)))
            .Concat(Phase(placements, 80, "初始化武将", placement => PlaceGeneral(placement, juBen), reportEvery: 10));
        foreach (var progress in phases) yield return progress;
        foreach (var city in M_S_City.All) Aides.FillSeats(city);
    }

    static void PlaceGeneral(M_JB_WuJiang placement, M_JB_JuBen juBen)
    {
        var source = FirstPersons.SourceOf(placement);
        var general = FirstPersons.Placed(placement, juBen, knownToHisCityAs: placement.f_wujiangname);
        TakeCharacter(general, source);
        if (general.IsRuler()) general.TakeRulersGrade();
        if (juBen.f_is_huanxiang) general.f_siwang = NewGenerals.FantasyDeathYear;
        else if (source.f_siyin == SiYin.不自然死) general.f_siwang += RandomA.Range(10, 21);

        if (!general.isDengChang()) return;
        if (general.f_shili == ZhuJue.I.f_shili) general.f_qinmi = RandomA.Range(5, 11) + Talents.Value(Talents.Courtesy);
        if (general.HoldsGrade()) GuanZhi.RandomGuanZhi(general);
        if (RetinueOf(general) is > 0 and var soldiers) M_S_BuQu.Create(general, M_G_BingZhong.Require(source.f_bingzhong), soldiers);
    }

    static void TakeCharacter(M_S_WuJiang general, M_G_WuJiang source)
    {
        general.f_wj_zhiye = source.f_zhiye;
        general.f_xingges = [.. source.f_xingges];
        general.f_special_like = source.f_special_like;
        general.f_l_yueqi = source.f_l_yueqi;
        general.f_l_baowu = source.f_l_baowu;
        general.f_l_jiu = source.f_l_jiu;
    }

    static int RetinueOf(M_S_WuJiang general) => general.f_shenfen switch
    {
        ShenFen.君主 => RulersRetinue,
        _ when general.GetSuoShuCity() is null => 0,
        _ => general.Post()?.f_buquqty ?? 0,
    };
}
