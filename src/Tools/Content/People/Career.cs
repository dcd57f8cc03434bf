namespace Fenggu.Tools;

/// <summary>From a year on: whom a person serves (nobody when empty) and where (wherever he is needed when empty).</summary>
sealed record Posting(int Year, string Lord, string City, bool IsGovernor);

/// <summary>A person's career line, such as "190 在野 汝南;196 曹操;200 曹操 汝南 太守". Its first year is his debut.</summary>
sealed record Career(IReadOnlyList<Posting> Postings)
{
    const string Free = "在野";
    const string Governor = "太守";

    public int Debut => Postings is [var first, ..] ? first.Year : 0;

    public static Career Read(ContentBuild build, SheetLine line)
    {
        var postings = new List<Posting>();
        foreach (var entry in line["career"].Split(';'))
        {
            if (Parse(entry) is not { } posting) build.Error(line, $"career「{entry}」 is not \"year lord [city [{Governor}]]\"");
            else if (postings is [.., var last] && last.Year >= posting.Year) build.Error(line, $"career「{entry}」 is out of order");
            else postings.Add(posting);
        }
        return new Career(postings);
    }

    public Posting? In(int year) => Postings.LastOrDefault(posting => posting.Year <= year);

    /// <summary>The lords of a life that ends in a given year, the one served longest first.</summary>
    public IEnumerable<string> LordsByLength(int death) => Postings
        .Select((posting, index) => (posting.Lord, Years: (Postings.ElementAtOrDefault(index + 1)?.Year ?? death) - posting.Year))
        .Where(spell => spell.Lord != "").GroupBy(spell => spell.Lord)
        .OrderByDescending(spells => spells.Sum(spell => spell.Years)).Select(spells => spells.Key);

    static Posting? Parse(string entry) =>
        entry.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var from, var lord, .. var post and ([] or [_] or [_, Governor])]
        && int.TryParse(from, out var year)
            ? new Posting(year, lord == Free ? "" : lord, post.FirstOrDefault() ?? "", post.Length == 2)
            : null;
}
