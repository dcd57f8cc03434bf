namespace Fenggu.Tools;

sealed partial class CreateJuBen
{
    public const string Serving = "现役";
    public const string Dead = "死亡";
    public const string NotYetOnStage = "未登场";
    public const string Undiscovered = "未发现";
    public const string Free = "在野";

    /// <summary>Places the generals. Service persons are in every life anyway, so nobody misses them in the sheet.</summary>
    public void CreateWuJiang()
    {
        var scenario = M_JB_JuBen.Require(JuBenName);
        foreach (var person in M_G_WuJiang.All)
        {
            if (M_T_JBWuJiang.FirstBy_wujiang(person.f_name) is { } sheet) Place(sheet, scenario.f_nianfen);
            else if (person.f_type != NPCType.NPC) Log.Warning("无武将:" + person.f_name);
        }
    }

    void Place(M_T_JBWuJiang sheet, int year)
    {
        var placed = M_JB_WuJiang.NewEntity();
        placed.f_name = Key(sheet.f_wujiang);
        placed.f_juben = JuBenName;
        placed.f_wujiangname = sheet.f_wujiang;
        placed.f_suozai = CityOf(sheet);
        var corps = Corps(sheet.f_juntuan);
        if (corps == null && sheet.f_juntuan != "") Log.Warning($"无势力：{sheet.f_name}_{sheet.f_juntuan}");
        placed.f_shili = RulerOf(corps);
        if (placed.f_shili != "") SetService(placed, sheet, year);
        placed.f_isdead = sheet.f_zhuangtai == Dead;
        placed.f_isdengchang = sheet.f_zhuangtai switch
        {
            Serving => placed.f_shili != "",
            Dead or NotYetOnStage or Undiscovered or Free => false,
            _ => true,
        };
    }

    static string CityOf(M_T_JBWuJiang sheet)
    {
        if (sheet.f_suoshu == "") return "";
        var name = M_T_JBCityYingShe.FindEntity(mapping => mapping.f_citynamein13 == sheet.f_suoshu)?.f_citynamedb ?? sheet.f_suoshu;
        if (M_G_City.GetEntity(name) != null) return name;
        Log.Warning($"无所属：{sheet.f_wujiang}_{sheet.f_suoshu}");
        return "";
    }

    static void SetService(M_JB_WuJiang placed, M_T_JBWuJiang sheet, int year)
    {
        placed.f_zhongcheng = sheet.f_zhongcheng;
        var band = M_G_GuanJie.FindEntity(grade => grade.f_gongji13min <= sheet.f_gongji && sheet.f_gongji < grade.f_gongji13max);
        if (band != null) placed.f_guanjie = band.f_guanjie;
        else Log.Warning($"无官阶：{placed.f_name}_{sheet.f_gongji}");
        if (sheet.f_kaishishiguan > 0) placed.f_shiguan = Math.Max(0, year - sheet.f_kaishishiguan);
    }
}
