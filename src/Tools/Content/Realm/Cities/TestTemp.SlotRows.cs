namespace Fenggu.Tools;

// Turns the city sheet into the building slots that every life starts with.
static partial class TestTemp
{
    const int SlotsPerGroup = 6;

    public static void CreateSCityJianZhu()
    {
        Log.Info("casda");
        foreach (var info in M_T_CityInfos.All)
            foreach (var group in Enum.GetValues<CityGuiMo>())
                foreach (var (position, kind) in ChangeQuene(KindsIn(info, group), group).Index())
                    CreateSlot(info.f_cityname, group, SlotsPerGroup * (int)group + position, kind);
    }

    /// <summary>The order of a group's slots: by tier, equal tiers by chance. Empties the list it is given.</summary>
    public static List<M_G_CityJianZhu> ChangeQuene(List<M_G_CityJianZhu> kinds, CityGuiMo group)
    {
        var shuffled = new List<M_G_CityJianZhu>();
        while (kinds.Count > 0) shuffled.Add(RandomA.Take(kinds));
        return [.. shuffled.OrderBy(kind => GetJianZhuIndex(kind, group))];
    }

    /// <summary>A basic camp sorts with the lowest kinds that are usual in its group.</summary>
    public static int GetJianZhuIndex(M_G_CityJianZhu kind, CityGuiMo group) =>
        kind is { f_type: CityJianZhuType.军营, f_desc: "1" } ? (int)group : Tier(kind);

    static List<M_G_CityJianZhu> KindsIn(M_T_CityInfos info, CityGuiMo group)
    {
        var kinds = new List<M_G_CityJianZhu>();
        foreach (var name in Filled(info, group))
            if (M_G_CityJianZhu.GetEntity(name) is { } kind) kinds.Add(kind);
            else Log.Info("NULL:" + name);
        return kinds;
    }

    static void CreateSlot(string city, CityGuiMo group, int index, M_G_CityJianZhu kind)
    {
        var slot = M_S_CityJianZhu.NewEntity();
        slot.f_name = $"{city}_{index}";
        slot.f_cityname = city;
        slot.f_guimo = group;
        slot.f_Index = index;
        slot.f_jianzhuname = kind.f_name;
        slot.f_status = BuildStatus.未修建;
    }
}
