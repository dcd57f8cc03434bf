using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>A coin for each ability and one for 失败 (failure), and the scrolls of the courses.</summary>
sealed class MissionPainter : IconPainter
{
    static readonly Color[] Enamels = [Ochre, Malachite, Purple, Azurite, Crimson];

    public MissionPainter()
    {
        // The five ratings stand first among the emblems; the six sub-abilities of each follow in the same order.
        Color EnamelOf(int index) => Enamels[index < Enamels.Length ? index : (index - Enamels.Length) / 6];
        Add(PictureFolder.Coins, AbilityPainter.Emblems.Index().ToDictionary(at => at.Item.Key,
            at => Coin(Brass, EnamelOf(at.Index), at.Item.Value)));
        Add(PictureFolder.Coins, new() { ["失败"] = Coin(Iron, Soot, BrokenSword) });
        Add(PictureFolder.Courses, new()
        {
            ["study_wencai"] = Books.Scroll(Malachite),
            ["study_neizheng"] = Books.Scroll(Azurite),
            ["study_moulue"] = Books.Scroll(Purple),
            ["study_wuyi"] = Books.Scroll(Crimson),
            ["study_junshi"] = Books.Scroll(Ochre),
            ["study_disable"] = Books.Scroll(Ash, _ => { }),
        });
    }

    static Motif Coin(Color metal, Color enamel, Motif emblem) => pen =>
    {
        pen.Polished(metal, Oval(0, 0, 96));
        pen.Around(28, _ => pen.Bead(0, 87, 3, metal));
        pen.Form(Oval(0, 0, 78), enamel, 2.6f);
        pen.Glow(0, 0, 76, 76, enamel.Pale(0.85f));
        pen.Put(emblem, 0, 0, 0.74f);
    };

    static void BrokenSword(Pen pen)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var place = pen.Placed(side * -12, side * 4, 0.86f, 40 + side * -16);
            using var half =
                pen.Inside(Polygon(new(-60, -40), new(-4, -20), new(3, -32), new(60, 0), new(60, side * 140), new(-60, side * 140)));
            Arms.Sword(pen);
        }
    }
}
