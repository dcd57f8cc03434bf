namespace Fenggu.Tools;

// What follows from the cities' building slots: their troop types and the buildings that stand at the start.
static partial class OtherToDB
{
    public static void SetCityJianZhu() => M_S_CityJianZhu.ForEachEntity(LinkSlot);

    /// <summary>Links the slots that have no kind yet and logs those whose name and link disagree.</summary>
    public static void CheckCityJianZhu()
    {
        M_S_CityJianZhu.ForEachEntity(LinkSlot, slot => slot.f_jianzhu == null);
        var wrong = M_S_CityJianZhu.FindEntities(slot => slot.f_jianzhuname != slot.f_jianzhu?.f_name);
        Log.Info("Error:" + wrong.Count);
        foreach (var slot in wrong) Log.Info(slot.f_name);
    }

    public static void CheckCityBingShe()
    {
        foreach (var city in M_G_City.All)
        {
            var barracks = M_S_CityJianZhu.By_cityname(city.f_name).Count(slot => slot.f_jianzhu?.f_type == CityJianZhuType.兵舍);
            Log.Info($"{city.f_name}:{barracks}");
        }
    }

    /// <summary>A special troop type is at home where the only slot of its camp is.</summary>
    public static void SetBingZhongCity()
    {
        foreach (var troop in M_G_BingZhong.FindEntities(troop => !troop.f_isbasic))
        {
            var camps = M_S_CityJianZhu.FindEntities(slot => slot.f_jianzhuname == troop.f_jianzhuname);
            if (camps is [var only]) troop.f_city = M_G_City.GetEntity(only.f_cityname);
            else Log.Info($"{troop.f_jianzhuname}:{camps.Count}");
        }
    }

    public static void CreateCityBingZhong()
    {
        foreach (var city in M_G_City.All)
            foreach (var troop in M_G_BingZhong.All)
            {
                var camps = M_S_CityJianZhu.By_cityname(city.f_name).Count(slot => slot.f_jianzhuname == troop.f_jianzhuname);
                var row = M_S_CityBingZhong.NewEntity();
                // A save knows a shipped row by its name, so the name must be the same in the next release.
                row.f_name = $"{city.f_name}_{troop.f_name}";
                row.f_city = city;
                row.f_bingzhong = troop;
                row.f_isunlock = troop.f_lv == 1;
                row.f_ishave = troop.f_lv switch { 1 => true, 2 or 4 => camps >= 1, 3 => camps >= 2, _ => false };
            }
    }

    /// <summary>The five slots of each city that a scenario may start with: four small ones, then a medium one.</summary>
    public static void CreateJBCityJianZhu()
    {
        const int Small = 4;
        foreach (var city in M_G_City.All)
        {
            var slots = M_S_CityJianZhu.By_cityname(city.f_name).OrderBy(slot => slot.f_Index).ToLookup(slot => slot.f_guimo);
            foreach (var (index, slot) in slots[CityGuiMo.小].Take(Small).Index()) PlanSlot(slot, index);
            if (slots[CityGuiMo.中].FirstOrDefault() is { } medium) PlanSlot(medium, Small);
        }
    }

    /// <summary>For scenario cities whose durability is still on the sheets' scale. The build's are not: it never runs this.</summary>
    public static void ChangeNaiJiu() => M_JB_City.ForEachEntity(city => city.f_naijiu /= 5);

    /// <summary>A misspelled kind leaves its own slot without one, and the check above names it.</summary>
    static void LinkSlot(M_S_CityJianZhu slot) => slot.f_jianzhu = M_G_CityJianZhu.GetEntity(slot.f_jianzhuname)!;

    static void PlanSlot(M_S_CityJianZhu slot, int index)
    {
        var plan = M_JB_CityJianZhu.NewEntity();
        plan.f_name = ID.create();
        plan.f_cityname = slot.f_cityname;
        plan.f_jianzhuname = slot.f_name;
        plan.f_cityguimo = slot.f_guimo;
        plan.f_index = index;
    }
}
