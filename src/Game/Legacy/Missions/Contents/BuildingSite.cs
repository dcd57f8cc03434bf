namespace Fenggu.Game;

/// <summary>The building slot that a city's policy names as its target.</summary>
public sealed record BuildingSite(M_S_City City, M_S_CityJianZhu Slot, M_G_CityJianZhu Kind)
{
    public int Progress => Slot.f_buildpercent;

    public int Room => Math.Max(0, 100 - Progress);

    public static bool IsBuilding(M_S_City city) => city.f_fangzhen is FangZhen.充实内政 or FangZhen.充实军备;

    public static BuildingSite? Of(M_S_City city) =>
        M_S_CityJianZhu.GetEntity(city.f_fangzhentarget) is { f_jianzhu: { } kind } slot ? new(city, slot, kind) : null;

    /// <summary>Builds on as far as there is room, and tells of it.</summary>
    public string Raise(int percent)
    {
        var gain = Math.Clamp(percent, 0, Room);
        Slot.f_buildpercent += gain;
        return $"{MissionPlus.Marked(City.ShowName())}的{MissionPlus.Marked(Kind.f_showname)}修建进度增加了{gain}%。";
    }
}
