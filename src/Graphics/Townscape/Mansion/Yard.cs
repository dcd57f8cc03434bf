namespace Fenggu.Graphics.Townscape;

/// <summary>One yard of the mansion. Its layout begins at the middle of its south edge and grows with its level.</summary>
sealed record Yard(string Name, Vector2 Sign)
{
    public const string Residence = "将军府";

    /// <summary>What a yard takes up; the 将军府 is larger.</summary>
    public static readonly Plot Grounds = new(-2.2f, 0, 2.2f, 5.5f);

    static readonly Dictionary<string, Action<Site, int>> Layouts = new()
    {
        [Residence] = MainCourt.Paint, ["万卷楼"] = CivilYards.Library, ["兰亭"] = CivilYards.Garden, ["书斋"] = CivilYards.Study,
        ["学宫"] = CivilYards.Academy, ["库藏"] = CivilYards.Storehouse, ["议事厅"] = CivilYards.Council, ["内宅"] = CivilYards.Home,
        ["演武堂"] = MartialYards.DrillHall, ["军械处"] = MartialYards.Armoury, ["练武场"] = MartialYards.TrainingGround,
        ["冶兵坊"] = MartialYards.Smithy, ["马舍"] = MartialYards.Stable,
    };

    /// <summary>From the same sheet that the game places its signs by; the 将军府 is the first.</summary>
    public static readonly List<Yard> All =
    [
        .. from line in Assets.Text("realm/mansion.txt").Split('\n', StringSplitOptions.TrimEntries)
           where line is not ("" or ['#', ..])
           let cells = line.Split(' ')
           select new Yard(cells[0], new(int.Parse(cells[1]), int.Parse(cells[2]))),
    ];

    public void Paint(Site site, int level)
    {
        if (level > 0) Layouts[Name](site, level);
        else Fallow(site);
    }

    // Until something is built, the land feeds the household.
    void Fallow(Site site)
    {
        switch (Name)
        {
            case "学宫" or "冶兵坊":
                site.Fields(Grounds.Grown(-0.1f));
                site.At(0.4f, 2.4f).Peasant();
                site.At(1.6f, 5.2f).Haystack();
                break;
            case "内宅" or "议事厅":
                foreach (var south in new[] { 0.9f, 2.1f }) site.Bed(new(-1.8f, south, 1.6f, south + 0.9f), Pigments.Gamboge);
                foreach (var east in new[] { -1.3f, 0.2f, 1.5f }) site.At(east, 4.2f + site.Chance.Within(0.6f)).FineTree(1.7f);
                site.At(1.9f, 1.9f).Peasant();
                break;
            case "兰亭":
                site.Water(site.At(0, 2.6f).Pool(1.6f, 1.2f));
                site.Banks(site.At(0, 2.6f).Pool(1.6f, 1.2f), _ => true);
                site.Fowl(new(-0.7f, 2.2f, 0.7f, 3));
                site.At(-0.8f, 4.5f).Tree(TreeKind.Willow, 2.2f);
                break;
            case "马舍" or "练武场":
                site.Heath(Grounds, 1);
                for (var sheep = 0; sheep < 4; sheep++) site.Somewhere(new(-1.4f, 1.4f, 1.4f, 3.6f)).Sheep();
                break;
            default:
                site.Heath(Grounds, 3);
                break;
        }
    }
}
