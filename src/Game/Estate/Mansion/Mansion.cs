namespace Fenggu.Game;

/// <summary>Finds the buildings of the player's mansion and says what they are.</summary>
public static class Mansion
{
    /// <summary>Shown names of the buildings that the rules of the whole mansion know.</summary>
    public const string Residence = "将军府", Council = "议事厅", Library = "万卷楼", HallOfFame = "正厅";

    /// <summary>Those that are built and extended on the page of the 将军府.</summary>
    public static List<M_S_FuDiSheShi> Buildings => M_S_FuDiSheShi.FindEntities(row => IsPlayers(row) && !row.GrowsByItself());

    /// <summary>The building of the player's career that is shown under a name, which must be there.</summary>
    public static M_S_FuDiSheShi Facility(string shownName) =>
        Find(shownName) ?? throw new KeyNotFoundException($"The mansion has no 「{shownName}」.");

    public static M_S_FuDiSheShi? Find(string shownName) =>
        M_S_FuDiSheShi.FindEntity(row => row.f_showname == shownName && IsPlayers(row));

    /// <summary>0 while it is not built.</summary>
    public static int LevelOf(string shownName) => Find(shownName)?.f_lv ?? 0;

    /// <summary>A row without a career in its name is raised on a page of its own, and never by the 将军府.</summary>
    public static bool GrowsByItself(this M_S_FuDiSheShi facility) => !facility.f_name.Contains('_');

    public static string Title(this M_S_FuDiSheShi facility) => $"{facility.f_lv}级 {facility.f_showname}";

    public static M_G_FuDiSheShiLv? CurrentLevel(this M_S_FuDiSheShi facility) => M_G_FuDiSheShiLv.Of(facility.f_name, facility.f_lv);

    public static M_G_FuDiSheShiLv? NextLevel(this M_S_FuDiSheShi facility) => M_G_FuDiSheShiLv.Of(facility.f_name, facility.f_lv + 1);

    public static string GivesNow(this M_S_FuDiSheShi facility) => facility.CurrentLevel() is { } level ? facility.Gives(level) : "尚未建造。";

    /// <summary>What a level gives. The 将军府 names its number of companions, the talent's bonus included.</summary>
    public static string Gives(this M_S_FuDiSheShi facility, M_G_FuDiSheShiLv level)
    {
        if (facility.f_showname != Residence) return level.f_lvdesc;
        var companions = level.f_params_int[0] + facility.f_value_int;
        return level.f_lvdesc.Replace("[v1]", $"{companions}").Replace("[v0]", $"{companions - 1}");
    }

    static bool IsPlayers(M_S_FuDiSheShi facility) => facility.f_zhiye == ZhuJue.I.f_wj_zhiye;
}
