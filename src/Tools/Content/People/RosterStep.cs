namespace Fenggu.Tools;

/// <summary>Makes the persons, their names and characters, the name pools and the player's portraits.</summary>
sealed class RosterStep : IContentStep
{
    public const string PortraitFile = "people/portraits.csv";

    public BuildStage Stage => BuildStage.Roster;

    public void Run(ContentBuild build)
    {
        var lines = build.Sheet(MasterList.File);
        foreach (var line in lines) MasterList.EnterHistorical(build, line);
        MakeNames(build, lines);
        foreach (var line in build.Sheet("people/unfit.csv")) DropFromPool(build, line);
        build.RunTools(MasterList.File,
            OtherToDB.SetWuJiangOtherInfo, OtherToDB.SetYeXin, OtherToDB.CreateWuJiangLike,
            OtherToDB.CreateWuJiangXingGe, OtherToDB.CreateWuJiangXingGe2);
        new PersonalDice(build, "traits").ThrowForEverybody(person =>
        {
            OtherToDB.WidenTraits(person);
            OtherToDB.ShuffleTraits(person);
        });
        ToolLog.Discard(M_T_WuJiang9.Table, M_T_WuJiang11.Table, M_T_WuJiang12.Table, M_T_WuJiang13.Table);

        foreach (var line in build.Sheet(MasterList.ServiceFile)) MasterList.EnterService(build, line);
        foreach (var line in build.Sheet(PortraitFile)) AddPortrait(build, line);
    }

    static void MakeNames(ContentBuild build, IReadOnlyList<SheetLine> lines)
    {
        TestTemp.createXingMing();
        // Women's names and characters would otherwise be pooled as men's.
        OtherToDB.createZi();
        foreach (var woman in M_T_WuJiang9.FindEntities(row => row.f_xingbie == nameof(Sex.女)))
            M_T_WuJiang11.GetEntity(woman.f_name)?.Delete();
        TestTemp.createMing();
        TestTemp.createZi();
        OtherToDB.SetZuXing();
        foreach (var (line, person) in lines.Zip(M_G_WuJiang.All))
        {
            if (line["clan"] != "") person.f_zuxing = line["clan"];
            else if (person.f_zuxing == "" || M_G_Xing.GetEntity(person.f_xing) == null)
                build.Error(person, "needs a clan, or his surname in M_G_Xing.csv");
        }
    }

    static void DropFromPool(ContentBuild build, SheetLine line)
    {
        Table[] pools = [M_G_Ming.Table, M_G_Zi.Table];
        var pool = Array.Find(pools, table => table.Name == line["pool"]);
        if (pool == null) build.Unknown(line, "pool", line["pool"], pools.Select(table => table.Name));
        foreach (var row in pool?.Rows.Where(row => row.f_name is [var only] && line["characters"].Contains(only)).ToList() ?? [])
            row.Delete();
    }

    static void AddPortrait(ContentBuild build, SheetLine line)
    {
        var portrait = build.From(line, M_G_ZhuJueTouXiangs.NewEntity());
        portrait.f_name = line["name"];
        portrait.f_touxiang = portrait.f_name;
        portrait.f_sex = line.Enum<Sex>("sex");
        portrait.f_ispijia = line["looks"].Contains('甲');
    }
}
