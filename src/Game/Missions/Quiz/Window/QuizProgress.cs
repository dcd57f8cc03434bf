namespace Fenggu.Game;

/// <summary>The stage of a quiz and its progress, with a mark where each better ending begins.</summary>
sealed class QuizProgress : HBox
{
    const float BarWidth = 1440, FillSeconds = 0.5f;

    static readonly Color[] _progressColors = [Color.Bytes(217, 79, 79), Color.Bytes(244, 197, 54), Color.Bytes(85, 183, 109)];
    static readonly string[] Endings = ["失败", "成功", "大成"];

    readonly Text title = new("", Theme.Large, Theme.Oxblood) { Wrap = false };
    readonly ProgressBar bar = new() { Width = BarWidth, Height = 26 };
    readonly Node marks = new();
    readonly Text progressValue = new("", Theme.Large) { Wrap = false, MinWidth = 130, Align = Align.End };

    public QuizProgress() : base(gap: 22)
    {
        Height = 96;
        bar.Add(marks);
        Add(new Text("阶段", 36, Theme.Faded) { Wrap = false }, title, new Spacer(), bar, progressValue);
    }

    public void Show(MissionIIPlus.QA page)
    {
        title.Value = $"{page.index} / {page.max}";
        bar.Active = page.hasprogress;
        progressValue.Active = page.hasprogress;
        progressValue.Value = $"{page.progress}%";
        bar.Fill = Art.BarFill(_progressColors[page.progressrank < _progressColors.Length ? page.progressrank : 1]);
        bar.StopTweens();
        bar.FillTo(page.progress / 100f, FillSeconds);
        marks.DestroyChildren();
        foreach (var (needed, ending) in page.thresholds.Zip(Endings).Skip(1))
        {
            var x = BarWidth * needed / 100;
            marks.Add(new Box(Theme.Ink, 2) { Width = 4, Height = 38 }.At(x, -6, Anchor.Top));
            marks.Add(new Text(ending, Theme.Small, page.progress >= needed ? Theme.Jade : Theme.Faded) { Wrap = false }.At(x, 30, Anchor.Top));
        }
    }
}
