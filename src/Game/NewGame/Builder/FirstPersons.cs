namespace Fenggu.Game;

/// <summary>Makes the person rows of a new life, as far as they are plain copies of the content.</summary>
static class FirstPersons
{
    public const int PlayersAge = 16;
    const int PlayersYears = 49;

    /// <summary>The player as a nameless officer of the lowest grade.</summary>
    public static M_S_WuJiang Player(M_JB_JuBen scenario)
    {
        var player = M_S_WuJiang.NewEntity();
        player.f_name = "ZhuJue";
        player.f_npctype = NPCType.主角;
        player.f_old = PlayersAge;
        player.f_chusheng = scenario.f_nianfen - PlayersAge;
        player.f_siwang = scenario.f_nianfen + PlayersYears;
        player.f_isdengchang = true;
        player.f_zhongcheng = 100;
        player.f_tili = 100;
        player.TakeGrade(GuanJie.九品);
        return player;
    }

    public static void Settle(M_S_WuJiang player, string faction, string city)
    {
        player.f_shili = faction;
        player.f_suoshu = city;
        player.f_suozai = city;
        player.f_pos = (M_G_City.GetEntity(city) ?? throw new InvalidDataException($"{faction} begins in {city}, which is no city")).f_pos;
    }

    public static void Rate(M_S_WuJiang person, int junshi, int neizheng, int moulue, int wuyi, int wencai)
    {
        person.f_r_junshi = junshi;
        person.f_r_neizheng = neizheng;
        person.f_r_moulue = moulue;
        person.f_r_wuyi = wuyi;
        person.f_r_wencai = wencai;
    }

    public static M_S_NengLi NengLi(M_S_WuJiang person, string name)
    {
        var row = M_S_NengLi.NewEntity();
        row.f_name = name;
        row.f_wujiang = person;
        return row;
    }

    public static M_S_WuJiang Townsman(M_G_NPC npc)
    {
        var person = M_S_WuJiang.NewEntity();
        person.f_name = npc.f_name;
        person.f_xing = npc.f_xing;
        person.f_ming = npc.f_ming;
        person.f_zi = npc.f_zi;
        person.f_suozai = npc.f_suozai;
        person.f_sheshi = npc.f_sheshi;
        person.f_zhiye = npc.f_zhiye;
        person.f_touxiang = npc.f_touxiang;
        person.f_isdengchang = true;
        return person;
    }

    /// <summary>A person of the roster with his abilities and skills, in no place yet.</summary>
    public static M_S_WuJiang FromRoster(M_G_WuJiang source, M_JB_JuBen scenario)
    {
        var person = M_S_WuJiang.NewEntity();
        person.f_name = source.f_name;
        person.f_xing = source.f_xing;
        person.f_ming = source.f_ming;
        person.f_zi = source.f_zi;
        person.f_npctype = source.f_type;
        person.f_sex = source.f_sex;
        person.f_touxiang = source.f_touxiang;
        person.f_rare = source.f_rare;
        person.f_yili = source.f_yili;
        person.f_yongmeng = source.f_yongmeng;
        person.f_yexin = source.f_yexin;
        person.f_chusheng = source.f_chusheng;
        person.f_dengchang = source.f_dengchang;
        person.f_siwang = source.f_siwang;
        person.f_old = scenario.f_nianfen - source.f_chusheng;
        person.f_tili = 100;
        person.f_isknow = true;
        Rate(person, source.f_r_junshi, source.f_r_neizheng, source.f_r_moulue, source.f_r_wuyi, source.f_r_wencai);
        CopyNengLi(source, person);
        InitJuBen2.initSkill(source, person);
        return person;
    }

    public static M_G_WuJiang SourceOf(M_JB_WuJiang placement) =>
        M_G_WuJiang.GetEntity(placement.f_wujiangname) ?? throw new InvalidDataException($"{placement} places nobody of the roster");

    /// <summary>A general where the scenario puts him, with his standing; an officer also with his grade's limits and salary.</summary>
    public static M_S_WuJiang Placed(M_JB_WuJiang placement, M_JB_JuBen scenario, string knownToHisCityAs)
    {
        var general = FromRoster(SourceOf(placement), scenario);
        general.f_zhiye = nameof(NPCType.武将);
        general.f_shili = placement.f_shili;
        general.f_suoshu = placement.f_suozai;
        general.f_suozai = placement.f_suozai;
        general.f_mingsheng = placement.f_mingsheng;
        general.f_zhongcheng = placement.f_zhongcheng;
        general.f_shiguan = placement.f_shiguan;
        general.f_bingli = placement.f_bingli;
        general.f_shiqi = placement.f_shiqi;
        general.f_guanjie = placement.f_guanjie;
        general.f_isdengchang = placement.f_isdengchang;
        general.f_isdead = placement.f_isdead;
        general.f_shenfen = Standing(placement, knownToHisCityAs);
        if (general.HoldsGrade()) general.TakeGrade(placement.f_guanjie);
        return general;
    }

    static ShenFen Standing(M_JB_WuJiang placement, string knownToHisCityAs)
    {
        if (placement.f_shili == "") return ShenFen.在野;
        if (M_S_ShiLi.GetEntity(placement.f_shili) is not { } faction)
        {
            Log.Warning($"势力不存在：{placement.f_name}_{placement.f_shili}");
            return ShenFen.在野;
        }
        if (faction.f_junzhu == placement.f_wujiangname) return ShenFen.君主;
        var city = M_S_City.GetEntity(placement.f_suozai);
        if (city is null) Log.Warning($"City不存在：{placement.f_name}_{placement.f_suozai}");
        return city?.f_taishou == knownToHisCityAs ? ShenFen.太守 : ShenFen.一般;
    }

    static void CopyNengLi(M_G_WuJiang source, M_S_WuJiang person)
    {
        var shipped = M_G_NengLi.FirstBy_wujiang(source) ?? throw new InvalidDataException($"{source} has no sub-abilities");
        var row = NengLi(person, shipped.f_name);
        foreach (var ability in M_G_Attribute.SubAbilities)
            row.Set(ability.f_dbname, shipped.Get<int>(ability.f_dbname));
        foreach (var formation in M_G_ZhenXing.All) row.Set(formation.f_dbname, shipped.Get<bool>(formation.f_dbname));
    }
}
