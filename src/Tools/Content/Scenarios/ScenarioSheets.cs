namespace Fenggu.Tools;

/// <summary>Fills the import sheets that the scenario builder reads.</summary>
static class ScenarioSheets
{
    const int GovernorMerit = 7000;
    const int HighestMerit = 20000;
    const int MeritPerYear = 150;
    const int UnownedTroopPercent = 30;
    const float ProsperityPerPoint = 0.075f;

    /// <summary>Grain for a soldier; doubled at the start of a life, it lasts two years.</summary>
    const float GrainPerSoldier = 0.75f;

    static readonly int[] MeritByGrade = [200, 900, 2200, 5000, 9500];

    public static void Discard() => ToolLog.Discard(M_T_JBJunTuan.Table, M_T_JBCity.Table, M_T_JBWuJiang.Table);

    public static void AddCorps(FactionPlan faction)
    {
        var corps = M_T_JBJunTuan.NewEntity();
        corps.f_name = faction.Ruler;
        corps.f_juntuanname = faction.Ruler;
        corps.f_shili = faction.Ruler;
    }

    /// <summary>A city from its line and its owner's, if it has one.</summary>
    public static void AddCity(SheetLine line, SheetLine? owner, string governor)
    {
        var city = M_T_JBCity.NewEntity();
        city.f_name = line["city"];
        city.f_cityname = city.f_name;
        city.f_shili = owner?["ruler"] ?? "";
        city.f_taishou = governor;
        city.f_renkou = line.Int("people");
        city.f_zijin = line.Int("funds");
        city.f_bingli = line.Int("troops") * (owner?.Int("troops", 100) ?? UnownedTroopPercent) / 100;
        city.f_junliang = Mathf.RoundToInt(city.f_bingli * GrainPerSoldier);
        city.f_shangye = Mathf.RoundToInt(line.Int("prosperity") / ProsperityPerPoint / 2);
        city.f_nongye = city.f_shangye;
        (city.f_fanrong, var walls) = line.Enum<CityGuiMo>("size") switch
        {
            CityGuiMo.大 => ("高", 1200),
            CityGuiMo.中 => ("中", 800),
            _ => ("低", 500),
        };
        city.f_naijiu = walls * CreateJuBen.DurabilityScale;
    }

    public static void AddPerson(Placement placement, int year)
    {
        var row = M_T_JBWuJiang.NewEntity();
        row.f_name = placement.Who.Name;
        row.f_wujiang = placement.Who.Name;
        row.f_suoshu = placement.City;
        row.f_zhuangtai = placement.Status;
        if (placement.Faction is not { } faction) return;

        var person = placement.Who.Person;
        var merit = MeritByGrade[(int)person.f_rare] + (year - placement.Since) * MeritPerYear * (1 + (int)person.f_rare / 2);
        row.f_juntuan = faction.Ruler;
        row.f_kaishishiguan = placement.Since;
        row.f_gongji = Math.Clamp(merit, placement.IsGovernor ? GovernorMerit : 0, HighestMerit);
        row.f_zhongcheng = placement.IsRuler || Bonds.AreClose(faction.Ruler, person.f_name) ? 100 : 78 + person.f_yili * 5;
    }
}
