namespace Fenggu.Tools;

/// <summary>Gives a life the most of all that grows, so that a robot sees every list full and every figure long.</summary>
static class Plenty
{
    const int Fortune = 9_000_000, Treasury = 9_000_000, Stock = 90_000, Copies = 99, Best = 100, Heirs = 9, Soldiers = 150;

    static M_S_WuJiang Player => ZhuJue.I;

    /// <param name="rivals">The factions that are left beside his own.</param>
    public static void Give(int rivals)
    {
        PerfectPlayer();
        FillStores();
        FinishMansion();
        FoundClan();
        TakeRealm(rivals);
        M_S_City.ForEachEntity(Enrich);
        M_S_WuJiang.FindEntities(person => person.f_npctype.IsWuJiang()).ForEach(LengthenName);
    }

    static void PerfectPlayer()
    {
        Player.f_xing = "司马";
        Player.f_ming = "长卿";
        Player.f_zi = "文渊";
        foreach (var kind in Enum.GetValues<MissionAttr>()) Player.Set(kind.RatingColumn(), Best);
        foreach (var ability in M_G_Attribute.All.Where(row => !row.f_ismain)) ZhuJue.NengLi.Set(ability.f_dbname, Best);
        foreach (var formation in M_G_ZhenXing.All) ZhuJue.NengLi.Set(formation.f_dbname, true);
        Player.Skills().ForEach(row => row.Delete());
        foreach (var skill in M_G_Skill.All) M_S_Skill.Create(Player, skill, isLearned: true);
        foreach (var person in M_S_WuJiang.All.Where(person => person.IsGeneralInPlay())) person.f_qinmi = Closeness.Most;
    }

    static void FillStores()
    {
        Player.f_gold = Fortune;
        Player.f_gongxian = Stock;
        foreach (var material in M_G_CaiLiao.All) CangKu.AddCaiLiao(material.f_name, Stock);
        foreach (var kind in M_G_BaoWu.All) ShengChenUtil.CreateBaoWu(kind, Player, NeedCaiLiao: false);
        M_S_LessonII.ForEachEntity(book => book.f_qty = Copies);
        M_S_ShengChanTuZhi.ForEachEntity(blueprint => blueprint.f_qty = Copies);
        M_S_XueGongNengLi.ForEachEntity(lesson => lesson.f_qty = Copies);
        M_S_GuShu.ForEachEntity(book => book.f_iscanread = true);
    }

    static void FinishMansion()
    {
        foreach (var building in Mansion.Buildings)
        {
            while (building.NextLevel() != null) new BuildPlan(building).Grow();
            building.f_params_str = [.. building.CurrentLevel()!.f_params_str];
        }
        YiShiTingManager.YiShiTingUpgrade();
        foreach (var type in M_G_BingZhong.All) M_S_BuQu.Create(Player, type, Soldiers).f_upgradenumbers = Soldiers;
        foreach (var general in ZhuJue.ShiLi!.Officers().Where(Companionship.MayAsk).Where(person => person != Player))
            if (!Companionship.IsFull)
            {
                general.f_isteammate = true;
                general.f_teammate_type = TeammateType.同僚;
            }
    }

    static void FoundClan()
    {
        for (var born = 0; born < Heirs; born++) LengthenName(SampleFamily.Heir());
        for (var born = 0; born < JiaZu.MostMinors; born++) LengthenName(SampleFamily.Child(age: 12, JiaZu.MostRaisings).f_chengyuan);
    }

    /// <summary>The others go over to his faction, with their cities and their people.</summary>
    static void TakeRealm(int rivals)
    {
        foreach (var faction in M_S_ShiLi.FindEntities(other => other != ZhuJue.ShiLi && !other.f_isfinished).Skip(rivals))
        {
            var ruler = faction.GetJunZhu()!;
            ruler.f_shenfen = ShenFen.太守;
            ruler.TakeGrade(GuanJie.一品);
            foreach (var person in M_S_WuJiang.By_shili(faction.f_name)) person.f_shili = Player.f_shili;
            foreach (var city in faction.GetCities()) city.f_shili = Player.f_shili;
            faction.f_isfinished = true;
        }
        if (Player.IsRuler()) Option.I.f_junzhu_lv = M_G_JunZhuLevel.All.Max(rank => rank.f_lv) - 1;
    }

    /// <summary>Whoever is born or named in play may have a name of four letters, and come to any office.</summary>
    static void LengthenName(M_S_WuJiang person)
    {
        person.f_xing = person.f_xing.PadRight(2, '门');
        person.f_ming = person.f_ming.PadRight(2, '之');
    }

    static void Enrich(M_S_City city)
    {
        city.f_zijin = Treasury;
        city.f_liangcao = Treasury;
        city.f_guanxi = Best;
        city.f_guimo = Enum.GetValues<CityGuiMo>().Max();
        foreach (var slot in M_S_CityJianZhu.By_cityname(city.f_name).SkipLast(1)) slot.f_status = BuildStatus.已修建;
    }
}
