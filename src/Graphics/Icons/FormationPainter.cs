using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The formations: their companies as shields, facing up; * is the general's.</summary>
sealed class FormationPainter : IconPainter
{
    static readonly Dictionary<string, string[]> Ranks = new()
    {
        ["方阵"] = [" o o o ", " o * o ", " o o o "],
        ["圆阵"] = ["  o o  ", "o     o", "   *   ", "o     o", "  o o  "],
        ["数阵"] = [" ooooo ", " oo*oo ", " ooooo "],
        ["疏阵"] = ["o     o", "   o   ", "o     o", "   *   "],
        ["雁形阵"] = ["o     o", " o   o ", "  o o  ", "   *   "],
        ["锥形阵"] = ["   *   ", "  o o  ", " o o o ", "o o o o"],
        ["钩形阵"] = ["oo o oo", "o  *  o", "o     o", " o   o "],
        ["箕形阵"] = ["o     o", "o     o", " o o o ", "   *   "],
    };

    public FormationPainter() =>
        Add(PictureFolder.Formations, Ranks.ToDictionary(formation => formation.Key, formation => Diagram(formation.Value)));

    static Motif Diagram(string[] ranks) => pen =>
    {
        pen.Solid(Paper, Mirrored("80 -94!, 82 -82, 94 -80!, 94 80!, 82 82, 80 94!"));
        var pitch = Math.Min(46, 124f / (ranks.Length - 1));
        foreach (var (row, rank) in ranks.Index())
            foreach (var (file, sign) in rank.Index().Where(place => place.Item != ' '))
                pen.Put(Company(sign == '*' ? Red : Blue), (file - 3) * 22, (row - (ranks.Length - 1) / 2f) * pitch);
    };

    static Motif Company(Color color) => pen =>
    {
        pen.Solid(color, Mirrored("0 -21!, 12 -11!, 11 2, 13 16!, 0 18"));
        pen.Bead(0, 0, 4, Brass);
    };
}
