namespace Fenggu.Game;

/// <summary>The quiz of a mission, a page at a time. It has no way out but its answers.</summary>
[Help("抉择")]
public sealed class MissionSelectionWindow : Window
{
    const float TurnSeconds = 0.5f, DeafSeconds = 0.25f;

    readonly QuizProgress progress = new();
    readonly Stack pages = new() { Grow = 1 };
    QuizPage? shown;

    public MissionSelectionWindow() : base(Wide, Tall)
    {
        CanGoBack = false;
        Body.Add(progress, pages);
    }

    public MissionIIPlus.QA? Page { get; private set; }

    public void init(MissionIIPlus.QA page) => UpdateInfo(page);

    public void UpdateInfo(MissionIIPlus.QA page)
    {
        Page = page;
        Title = page.title;
        progress.Show(page);
        shown = pages.Insert(0, new QuizPage(page, SelectOption));
        QuizNotes.Tell();
    }

    public void SelectOption(MissionSelectionOption option)
    {
        if (IsDestroyed || option.Ancestor<QuizPage>() != shown) return;
        var page = GameMissionII.AnswerQA(option.GetAnswer());
        if (page == null) Close();
        else if (page.judgeInfo != null) ShowJudgeInfo(page, option);
        else ShowNextPage(page);
    }

    public void ShowJudgeInfo(MissionIIPlus.QA page, MissionSelectionOption option) =>
        Add(new CoinThrow(page.judgeInfo!, option.GetAnswer().label, () => ShowNextPage(page)));

    /// <summary>The old page flies off the new one. The second half of a double click answers nothing.</summary>
    public void ShowNextPage(MissionIIPlus.QA page)
    {
        var old = shown!;
        UpdateInfo(page);
        old.Background = Art.Paper;
        old.Enabled = false;
        old.RotateTo(-15, TurnSeconds);
        old.FadeTo(0, TurnSeconds).Eased(Ease.In);
        old.MoveTo(new(-2000, -400), TurnSeconds).Then(() =>
        {
            old.Destroy();
            if (page.a.Count > 1) Stage.Current.Input.ComeUp();
        });
        var cover = Add(new Stack { Modal = true });
        cover.After(DeafSeconds, cover.Destroy);
    }
}
