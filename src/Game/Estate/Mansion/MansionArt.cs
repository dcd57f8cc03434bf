namespace Fenggu.Game;

/// <summary>The paintings of the mansion as it stands, and where its yards lie in them.</summary>
static class MansionArt
{
    public const string Academy = "学宫", Home = "内宅";

    /// <summary>Where each yard's sign stands. The painter lays the yards out by the same sheet.</summary>
    public static readonly Dictionary<string, Vector2> Signs = Assets.Text("realm/mansion.txt").Split('\n', StringSplitOptions.TrimEntries)
        .Where(line => line is not ("" or ['#', ..])).Select(line => line.Split(' '))
        .ToDictionary(cells => cells[0], cells => new Vector2(int.Parse(cells[1]), int.Parse(cells[2])));

    public static string Whole => new MansionPicture($"{Option.I.f_jijie}", [.. Signs.Keys.Select(LevelOf)]).Path;

    /// <summary>One building close up; one that isn't built is shown as it will be.</summary>
    public static string Yard(string name, int level) => new CourtyardPicture($"{Option.I.f_jijie}", name, Math.Max(1, level)).Path;

    static int LevelOf(string yard) => yard switch
    {
        Academy => ZhuJue.I.f_shenfen == ShenFen.君主 ? 1 : 0,
        Home => JiaZu.PeiOu == null ? 0 : Math.Min(2, M_S_JiaZu.CountEntities),
        _ => Mansion.LevelOf(yard),
    };
}
