using Fenggu.Graphics.Portraits;

namespace Fenggu.Tools;

/// <summary>Every word of a looks cell is known to the painter, and every portrait that a row asks for has one look.</summary>
sealed class CheckLooks : IContentCheck
{
    public void Check(ContentBuild build)
    {
        var keys = new HashSet<string>();
        foreach (var line in LookBook.Sheets.SelectMany(build.Sheet))
        {
            if (!keys.Add(line["name"])) build.Error(line, $"「{line["name"]}」 has a second look");
            CheckWords(build, line);
        }
        var wanted = M_G_WuJiang.All.Select(row => ((Row)row, row.f_touxiang))
            .Concat(M_G_NPC.All.Select(row => ((Row)row, row.f_touxiang)))
            .Concat(M_G_ZhuJueTouXiangs.All.Select(row => ((Row)row, row.f_touxiang)));
        foreach (var (row, key) in wanted)
            if (!keys.Contains(key)) build.Unknown(build.PlaceOf(row), "portrait", key, keys);
    }

    static void CheckWords(ContentBuild build, SheetLine line)
    {
        foreach (var (index, word) in line.List("looks").DefaultIfEmpty("").Index())
        {
            var known = index == 0 ? LookBook.ArchetypeWords : LookBook.FeatureWords;
            if (!known.Contains(word)) build.Unknown(line, index == 0 ? "archetype" : "feature", word, known);
        }
    }
}
