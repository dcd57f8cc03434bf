namespace Fenggu.Game;

/// <summary>A few lines of Jian'an poetry, and the landscape they are shown on.</summary>
public sealed record Verse(int Picture, string Poet, string Title, string[] Lines)
{
    public static IReadOnlyList<Verse> All => field ??=
    [
        .. from line in Assets.Text("shell/verses.txt").Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
           where !line.StartsWith('#')
           let cells = line.Split('|')
           select new Verse(int.Parse(cells[0]), cells[1], cells[2], cells[3].Split(' ')),
    ];
}
