namespace Fenggu.Tools;

sealed partial class CreateJuBen
{
    public const int DurabilityScale = 5;
    const int LeaderlessShare = 5;
    const int LeastForThreeUnits = 5000;

    public void CreateCity()
    {
        foreach (var city in M_G_City.All)
        {
            var standIn = M_T_JBCityYingShe.FindEntity(mapping => mapping.f_citynamedb == city.f_name && mapping.f_yingshetype == "替代");
            if (M_T_JBCity.FindEntity(row => row.f_cityname == (standIn?.f_citynamein13 ?? city.f_name)) is { } sheet) AddCity(city, sheet);
            else Log.Warning("无City:" + city.f_name);
        }
    }

    /// <summary>Splits each city's troops by its mix; a small garrison is one unit of the largest share, of cavalry on a tie.</summary>
    public void CreateBuQu()
    {
        foreach (var city in M_JB_City.By_juben(JuBenName))
        {
            var mix = M_G_City.Require(city.f_cityname).f_bingzhongbili;
            if (city.f_bingli < LeastForThreeUnits) AddUnit(city, LargestShare(mix), city.f_bingli);
            else
                foreach (var kind in (BingZhongType[])[BingZhongType.步兵, BingZhongType.弓兵, BingZhongType.骑兵])
                    AddUnit(city, kind, Mathf.RoundToInt((float)mix.ShareOf(kind) / TroopMix.Total * city.f_bingli));
        }
    }

    /// <summary>Deletes the scenario's cities, and their units with them.</summary>
    public void ResetJuBen()
    {
        foreach (var city in M_JB_City.By_juben(JuBenName).ToList())
        {
            foreach (var unit in M_JB_BuQu.By_city(city).ToList()) unit.Delete();
            city.Delete();
        }
    }

    void AddCity(M_G_City place, M_T_JBCity sheet)
    {
        var city = M_JB_City.NewEntity();
        city.f_juben = JuBenName;
        city.f_cityname = place.f_name;
        city.f_name = Key(place.f_name);
        city.f_shili = RulerOf(Corps(sheet.f_shili));
        city.f_taishou = Governor(sheet, city.f_shili);
        var share = city.f_taishou == sheet.f_taishou ? 1 : LeaderlessShare;
        city.f_liangcao = sheet.f_junliang / share;
        city.f_bingli = sheet.f_bingli / share;
        city.f_maxbingli = city.f_bingli;
        city.f_zijin = sheet.f_zijin;
        city.f_renkou = sheet.f_renkou;
        city.f_shiqi = 100;
        city.f_naijiu = sheet.f_naijiu / DurabilityScale;
        city.f_maxnaijiu = city.f_naijiu;
        city.f_fanrongdu = Mathf.RoundToInt((sheet.f_shangye + sheet.f_nongye) * 300f * 0.5f / 2000);
        city.f_guimo = sheet.f_fanrong switch { "中" => CityGuiMo.中, "高" => CityGuiMo.大, _ => CityGuiMo.小 };
    }

    static string Governor(M_T_JBCity sheet, string ruler)
    {
        if (sheet.f_taishou == "" || ruler == "") return "";
        if (M_G_WuJiang.GetEntity(sheet.f_taishou) != null) return sheet.f_taishou;
        Log.Warning($"太守不存在：{sheet.f_cityname}/{sheet.f_taishou}");
        return "";
    }

    static BingZhongType LargestShare(List<int> mix) =>
        TroopMix.BasicKinds.GroupBy(kind => mix.ShareOf(kind)).MaxBy(kinds => kinds.Key)!.ToList() is [var only] ? only : BingZhongType.骑兵;

    static void AddUnit(M_JB_City city, BingZhongType kind, int soldiers)
    {
        var unit = M_JB_BuQu.NewEntity();
        unit.f_name = ID.create();
        unit.f_city = city;
        unit.f_bingzhong = M_G_BingZhong.Basic(kind);
        unit.f_qty = soldiers;
        unit.f_maxqty = soldiers;
    }
}
