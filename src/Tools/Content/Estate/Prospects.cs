namespace Fenggu.Tools;

/// <summary>
/// What an officer can have built and can come by, grade by grade. It counts only the sources that every life has, year after
/// year: the faction's storehouse and the retainers' tasks. Spoils, gifts and surveys come on top.
/// </summary>
sealed class Prospects
{
    const string Career = "武官_";

    readonly Dictionary<string, int> levels = M_S_FuDiSheShi.All.DistinctBy(row => row.f_name)
        .ToDictionary(row => row.f_name, row => row.f_lv);

    Prospects(GuanJie grade)
    {
        Grade = grade;
        while (Unlocked().Find(level => Needs(level).All(HasSource)) is { } next) levels[next.f_sheshiname] = next.f_lv;
    }

    public GuanJie Grade { get; }

    public static List<Prospects> ByGrade() =>
        [.. Enum.GetValues<GuanJie>().Where(grade => grade != GuanJie.无).Select(grade => new Prospects(grade))];

    public static IEnumerable<string> Needs(M_G_FuDiSheShiLv level) => new[] { level.f_shengjiteshucailiao }.Where(name => name != "");

    public static IEnumerable<string> Needs(M_S_ShengChanTuZhi blueprint) =>
        M_S_ShengChanCaiLiao.By_tuzhi(blueprint).Select(line => line.f_cailiaoname);

    public int LevelOf(string building) => levels.GetValueOrDefault(Career + building);

    /// <summary>The first number of a building at the level it has reached: soldiers, foals, retainers.</summary>
    public int CapacityOf(string building) => M_G_FuDiSheShiLv.Of(Career + building, LevelOf(building))?.f_params_int.FirstOrDefault() ?? 0;

    /// <summary>The next levels whose grade or 将军府 the officer has. Those that are left in the end lack a material.</summary>
    public List<M_G_FuDiSheShiLv> Unlocked() => M_G_FuDiSheShiLv.FindEntities(level =>
        level.f_sheshiname.StartsWith(Career, StringComparison.Ordinal) && level.f_lv == levels.GetValueOrDefault(level.f_sheshiname) + 1
        && (level.f_needguanjie == GuanJie.无 ? LevelOf(Mansion.Residence) >= level.f_needzhengtinglv : Grade >= level.f_needguanjie));

    public bool CanWorkFrom(M_S_ShengChanTuZhi blueprint) =>
        LevelOf(Workshop.Name) >= blueprint.f_requirelv && FactionStore.CarriesBlueprints(blueprint.f_rare, Grade);

    public bool HasSource(string name)
    {
        if (M_G_CaiLiao.GetEntity(name) is not { } material) return false;
        var isInStore = name is CangKu.MuCai or CangKu.TieKuang or CangKu.LiangShi || FactionStore.CarriesMaterials(material.f_rare, Grade);
        return isInStore || Tasks().Exists(task => task.f_cailiaos.Contains(material));
    }

    /// <summary>Those that the council hall deals and has the retainers for.</summary>
    public List<M_G_MenKeRenWu> Tasks() =>
        M_G_MenKeRenWu.FindEntities(task => task.f_lv == LevelOf(Mansion.Council) && task.f_renshu <= CapacityOf(Mansion.Council));
}
