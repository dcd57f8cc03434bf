using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>Medallions on the map, and the emblems of missions, encounters and duties.</summary>
sealed class MapPointPainter : IconPainter
{
    static readonly Color[] Levels = [Green, Blue, Red];

    public MapPointPainter()
    {
        Dictionary<string, Motif> markers = new()
        {
            ["战场"] = Battle,
            ["事件"] = Pin(Blue, Books.Letter),
            ["历史事件"] = Pin(Crimson, Vessels.Cauldron),
            ["主线"] = Pin(Gamboge, Treasures.Seal(Jade)),
            ["强盗地图"] = Pin(Soot, Put(Architecture.Lair, 0, -8, 0.84f)),
        };
        Dictionary<string, Motif> icons = new()
        {
            ["事件图标"] = Books.Letter, ["随机事件图标"] = Implements.Lantern, ["历史事件图标"] = Vessels.Cauldron,
            ["主线图标"] = Treasures.Seal(Jade), ["强盗图标"] = Architecture.Lair,
        };
        foreach (var (level, color) in Levels.Index())
        {
            markers[$"军事{level + 1}"] = Pin(color, Crossed(Arms.Sword, Arms.Sword)) + Stars(level + 1);
            icons[$"军事任务{level + 1}"] = Arms.Banner(color, Put(Stars(level + 1), 0, 260, 3.1f));
        }
        Add(PictureFolder.MapPoints, markers, Finish.Haloed);
        Add(PictureFolder.MapPoints, new() { ["随机事件"] = Token(Celadon, Implements.Lantern) }, Finish.Plain);
        Add(PictureFolder.MapPoints, icons);
        Add(PictureFolder.MapPoints, Duties());
        Dictionary<string, Motif> shadows = new()
        {
            ["shadow"] = Shade(Ink.WithAlpha(0.5f)), ["历史事件shadow"] = Shade(Brass) + Shade(Ink.WithAlpha(0.2f)),
        };
        Add(PictureFolder.MapPoints, shadows, Finish.Plain, new(-100, -40, 100, 40));
    }

    static Dictionary<string, Motif> Duties() => new()
    {
        ["巡城"] = Pair(Architecture.Gate(Tile), Implements.Lantern),
        ["募兵"] = Put(Arms.Banner(Blue), 0, -2) + Put(Instruments.Drum, 30, 40, 0.62f),
        ["劫营"] = Put(Nature.Flame, 36, -34, 0.66f) + Put(Architecture.Tent(Blue), -8, 12, 0.9f) + Put(Nature.Flame, 58, 56, 0.4f),
        ["擂台"] = Architecture.Ring,
        ["政厅"] = Architecture.Palace(Tile),
        ["城市军事任务"] = Arms.Banner(Red),
        ["军事任务"] = AbilityPainter.Emblems["军事"],
        ["内政任务"] = AbilityPainter.Emblems["内政"],
        ["谋略任务"] = AbilityPainter.Emblems["谋略"],
        ["单挑任务"] = AbilityPainter.Emblems["武艺"],
        ["舌战任务"] = Pair(Books.Slips(Straw), Treasures.Fan),
    };

    static Motif Shade(Color color) => pen => pen.Glow(0, 0, 98, 38, color);

    /// <summary>A lobed medallion that comes to a point at the place it marks.</summary>
    static Motif Pin(Color enamel, Motif emblem) => pen =>
    {
        var outline = Mirrored("0 -96, 30 -86!, 62 -74, 72 -46!, 83 -14, 70 20!, 54 46, 26 62, 0 100!");
        pen.Polished(Brass, outline);
        using (pen.At(0, -2, 0, 0.88f, 0.86f)) pen.Form(outline, enamel);
        pen.Glow(0, -18, 66, 66, enamel.Pale(0.7f));
        pen.Put(emblem, 0, -16, 0.68f);
    };

    /// <summary>A round of paper in a thin rim, on a short point.</summary>
    static Motif Token(Color rim, Motif emblem) => pen =>
    {
        pen.Fill(Mirrored("0 50!, 24 58!, 0 98!"), rim.Deep(0.2f));
        pen.Fill(Oval(0, -14, 84), rim.Deep(0.2f));
        pen.Fill(Oval(0, -14, 75), Paper.Mix(rim, 0.12f));
        pen.Put(emblem, 0, -14, 0.62f);
    };

    static Motif Stars(int count) => pen =>
    {
        for (var star = 0; star < count; star++)
            pen.Polished(Brass.Pale(0.2f), Mirrored("0 -16!, 13 0!, 0 16!").Moved((star - (count - 1) / 2f) * 28, -84));
    };

    static void Battle(Pen pen)
    {
        pen.Put(Nature.Flame, 0, 14, 0.82f);
        pen.Put(Arms.Banner(Blue), -50, -40, -0.5f, -8);
        pen.Put(Arms.Banner(Red), 50, -40, 0.5f, 8);
        pen.Put(Crossed(Arms.Halberd, Arms.Sabre), 0, 18, 0.9f);
    }
}
