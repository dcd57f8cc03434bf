namespace Fenggu.Game;

/// <summary>制定方针: the year's possible directions side by side, each with the officers who back it.</summary>
[Help("方针")]
public sealed class ZhiDingFangZhenPage : HallPage
{
    readonly HBox fangZhenButtons = new(28) { Grow = 1, Align = Align.Stretch, Justify = Align.Center };
    readonly Text note = new("", 36, Theme.Faded) { Wrap = false };

    public ZhiDingFangZhenPage()
    {
        Title = "制定方针";
        Header.Add(note);
        Body.Add(fangZhenButtons);
    }

    public void Init(M_S_City city)
    {
        YearsDirection.RandomFangZhen(city);
        note.Value = "方针一年一定，定后不可更改" + (YearsDirection.PayDue() is > 0 and var pay ? $"；可得贡献 {$"{pay}".Colored(Theme.Vermilion)}" : "");
        foreach (var direction in Enum.GetValues<FangZhen>())
            if (YearsDirection.Offer(city, direction) is { } offer) fangZhenButtons.Add(new FangZhenButton(offer));
    }
}
