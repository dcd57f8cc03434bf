namespace Fenggu.Tools;

/// <summary>A crowded life: 1,500 persons with abilities and at least five skills and three items with their bonus lines.</summary>
sealed class SaveBenchmark : IBenchmark
{
    const int Persons = 1500, Finds = 1000;

    public IEnumerable<Figure> Measure()
    {
        Headless.Start(seed: 1);
        // Row names are made from the clock, and those of a standing clock would pack too well.
        WallClock.Fixed = null;
        QuickLife.Start();
        Crowd();
        var database = Catalogue.Database;
        yield return new("find_last_row", FindLastRow(), "µs");
        yield return new("save_image", Timing.MedianMilliseconds(21, () => database.MakeImage()), "ms");
        var bytes = database.MakeImage().ToBytes();
        yield return new("save_size", bytes.Length / 1024.0, "KiB");
        yield return new("save_load", Timing.MedianMilliseconds(11, () => database.LoadImage(bytes)), "ms");
        yield return new("save_on_frame", SaveOnFrame(), "ms");
    }

    /// <summary>All that a save to the disk costs the frame: checks, slot list and image.</summary>
    internal static double SaveOnFrame()
    {
        var folder = Directory.CreateTempSubdirectory("fenggu-").FullName;
        DataFolder.Use(new DiskFolder(folder));
        var milliseconds = Timing.MedianMilliseconds(21, DB.Save);
        DataFolder.Use(new MemoryFolder());
        Directory.Delete(folder, recursive: true);
        return milliseconds;
    }

    static double FindLastRow()
    {
        var last = M_S_WuJiang.All[^1].f_name;
        return Timing.MedianMilliseconds(51, () =>
        {
            for (var i = 0; i < Finds; i++)
                _ = M_S_WuJiang.FindEntity(person => person.f_name == last) ?? throw new KeyNotFoundException(last);
        }) * 1000 / Finds;
    }

    // Townsfolk have no rows of their own and would make the figures look too good: generals made in play take their places.
    static void Crowd()
    {
        M_S_WuJiang.ForEachEntity(person => person.Delete(), person => person.NengLiRow() is null);
        var models = M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将);
        while (M_S_WuJiang.CountEntities < Persons) Vary(RandomA.One(models).DuplicateWithDetails());
        foreach (var person in M_S_WuJiang.All)
        {
            while (person.Skills().Count < 5) M_S_Skill.Create(person, RandomA.One(M_G_Skill.All), isLearned: true);
            while (person.Items().Count < 3) person.CreateWuQi(Rare.上品);
        }
    }

    // Exact copies would pack too well.
    static void Vary(M_S_WuJiang person)
    {
        var row = person.NengLiRow()!;
        foreach (var ability in M_G_Attribute.SubAbilities) row.Set(ability.f_dbname, RandomA.Range(1, 101));
    }
}
