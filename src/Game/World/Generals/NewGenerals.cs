namespace Fenggu.Game;

/// <summary>Young generals after the pattern of dead ones, for a world that runs short of people.</summary>
public static class NewGenerals
{
    public const int FantasyDeathYear = 2024;

    static readonly string[] MainRatings = ["r_junshi", "r_neizheng", "r_moulue", "r_wencai", "r_wuyi"];

    /// <summary>Each is made after another model, and never after a copy.</summary>
    public static void Create(int count)
    {
        var models = M_S_WuJiang.FindEntities(person => person is { f_npctype: NPCType.武将, f_isdead: true, f_yuanxing: "" });
        if (models.Count == 0) return;
        var caps = MainRatings.ToDictionary(rating => rating, rating => Math.Clamp(models.Max(model => model.Get<int>(rating)), 90, 96));
        for (var made = 0; made < count && models.Count > 0; made++)
        {
            var model = RandomA.Take(models);
            var general = model.Duplicate();
            general.f_yuanxing = model.f_name;
            GiveNewIdentity(general);
            ClearCareer(general);
            foreach (var rating in MainRatings) general.Set(rating, DrawAbility(model.Get<int>(rating), caps[rating]));
            CopyAbilities(model, general);
            model.CopyMostSkillsTo(general);
        }
    }

    /// <summary>A copy's ability: at most 3 above its model's, mostly somewhat below.</summary>
    public static int DrawAbility(int ofModel, int cap) => Math.Clamp(Math.Min(ofModel + 3, cap) - RandomA.Range(0, 11), 1, cap);

    static void GiveNewIdentity(M_S_WuJiang general)
    {
        var name = XingMing.RandomName(general.f_sex);
        general.f_name = ID.create();
        general.f_xing = name.xing;
        general.f_ming = name.ming;
        general.f_zi = name.zi;
        Service.Wander(general);
        general.f_old = RandomA.Range(16, 25);
        general.f_dengchang = Option.I.f_nian;
        general.f_chusheng = Option.I.f_nian - general.f_old;
        general.f_siwang = Option.I.f_is_huanxiang ? FantasyDeathYear : general.f_chusheng + RandomA.Range(40, 80);
    }

    static void ClearCareer(M_S_WuJiang general)
    {
        general.f_shenfen = ShenFen.在野;
        general.f_guanjie = GuanJie.九品;
        general.f_join_tiaojian = GongShiTiaoJian.无;
        general.f_teammate_type = TeammateType.无;
        general.f_shiqi = 100;
        general.f_guanzhi = "";
        general.f_shili = "";
        general.f_suoshu = "";
        general.f_sheshi = "";
        general.f_join_param = "";
        general.f_isdead = false;
        general.f_isdengchang = false;
        general.f_isteammate = false;
        general.f_isshengbing = false;
        general.f_has_songli = false;
        general.f_in_qiecuocd = false;
        general.f_shiguan = 0;
        general.f_qinmi = 0;
        general.f_gold = 0;
        general.f_zhongcheng = 0;
        general.f_fenglu = 0;
        general.f_gong = 0;
        general.f_gong_max = 0;
        general.f_guo = 0;
        general.f_guo_max = 0;
        general.f_helptimes = 0;
        general.f_cd_qiecuo = 0;
    }

    static void CopyAbilities(M_S_WuJiang model, M_S_WuJiang general)
    {
        if (model.CopyNengLiTo(general) is not { } abilities) return;
        foreach (var ability in M_G_Attribute.All.Where(ability => !ability.f_ismain))
            abilities.Set(ability.f_dbname, DrawAbility(abilities.Get<int>(ability.f_dbname), 100));
    }
}
