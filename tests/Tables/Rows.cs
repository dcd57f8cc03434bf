namespace Fenggu.Tables.Tests;

public enum Mood { Calm = 0, Angry = 1, Merry = 2 }

[Table]
public sealed partial class M_G_Town
{
    [RunTime] public partial bool f_visited { get; set; }
    public partial M_S_Hero? f_founder { get; set; }
}

/// <summary>Has a column of every kind.</summary>
[Table]
public sealed partial class M_S_Hero
{
    [Indexed, Default("none")] public partial string f_side { get; set; }
    [Default(100)] public partial int f_health { get; set; }
    [Default(-0.5)] public partial float f_luck { get; set; }
    public partial bool f_alive { get; set; }
    [Default(Mood.Merry)] public partial Mood f_mood { get; set; }
    public partial Vector2 f_place { get; set; }
    public partial Color f_color { get; set; }
    [Indexed] public partial M_S_Hero? f_lord { get; set; }
    public partial M_G_Town? f_home { get; set; }
    public partial List<string> f_words { get; set; }
    public partial List<int> f_scores { get; set; }
    public partial List<float> f_shares { get; set; }
    public partial List<bool> f_marks { get; set; }
    public partial List<Mood> f_moods { get; set; }
    public partial List<Vector2> f_way { get; set; }
    public partial List<M_S_Hero> f_friends { get; set; }
}

[Table]
public sealed partial class M_S_House
{
    [Vital] public partial M_G_Town? f_town { get; set; }
    [Vital] public partial M_S_House? f_main { get; set; }
}

/// <summary>Starts every test with empty tables.</summary>
public abstract class TablesTest
{
    protected static readonly Database Tables = Catalogue.Database;

    protected TablesTest() => Tables.Empty();

    protected static M_S_Hero Hero(string name, string side = "") => M_S_Hero.NewEntity(hero =>
    {
        hero.f_name = name;
        hero.f_side = side;
    });

    protected static M_G_Town Town(string name) => M_G_Town.NewEntity(town => town.f_name = name);

    protected static string Names(IEnumerable<Row> rows) => string.Join(" ", rows.Select(row => row.f_name));
}
