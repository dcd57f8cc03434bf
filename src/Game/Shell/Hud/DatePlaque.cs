namespace Fenggu.Game;

/// <summary>The date and the days that are left of the year, on a slip of paper.</summary>
public sealed class DatePlaque : HBox
{
    readonly Text dateText = new("", 30) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f, Height = 46 };
    readonly Text shengyuText = new("", 28) { Wrap = false, ShrinkToFit = true, Align = Align.End, LineSpacing = 1, Width = 316 };
    readonly ProgressBar dateBar = new() { Height = 10, Track = new(Theme.Ink.WithAlpha(0.16f), 5), Fill = new(Theme.Vermilion, 5) };

    public DatePlaque() : base(gap: 8)
    {
        Height = 92;
        Padding = (20, 0);
        Margin = (8, 0);
        Background = new Surface(Theme.Paper, 8, Theme.Gold, 3);
        Add(new VBox(8) { dateText, dateBar }.Grown(), shengyuText);
    }

    public void Show(int year, int day, JiJie season)
    {
        var date = new GameDay(year, day);
        var left = Math.Max(GameDay.DaysInYear - day, 0);
        dateText.Value = $"{date.year} 年 {date.month} 月 {date.day} 日 {season}";
        shengyuText.Value = $"今年剩余 {$"<size=80>{left}</size>".Colored(Ink.Price)} 天";
        dateBar.Value = (float)left / GameDay.DaysInYear;
    }
}
