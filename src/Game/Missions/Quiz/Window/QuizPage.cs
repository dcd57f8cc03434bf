namespace Fenggu.Game;

/// <summary>One scene of a quiz: who is met, what happens, and what the player may do about it.</summary>
sealed class QuizPage : VBox
{
    const float PictureHeight = 550, NameHeight = 50;

    readonly bool isOutcome;

    public QuizPage(MissionIIPlus.QA page, Action<MissionSelectionOption> chosen) : base(gap: 14)
    {
        var scene = new Section(page.isEnding ? "尾声" : page.eventname, gap: 18) { Grow = 1 };
        scene.Add(new Text(page.q, 52) { LineSpacing = 1.6f, Grow = 1, ShrinkToFit = true, VerticalAlign = Align.Center });
        var outcome = scene.Add(new HBox(14) { Height = 64 });
        if (page.judgeInfo is { } coins) outcome.Add(Recap(coins));
        if (page.hasprogress && page.progressup > 0)
            outcome.Add(new Spacer(), new Text($"任务进度+{page.progressup}%", Theme.Large, Theme.Jade) { Wrap = false });
        Add(new HBox(48) { Align = Align.Stretch, Grow = 1, Margin = (0, 0, 0, 10), Children = { Face(page.face ?? ZhuJue.I), scene } });
        foreach (var answer in page.a) Add(new MissionSelectionOption(chosen)).init(answer, page.hasprogress);
        isOutcome = page.a.Count == 1;
        if (!isOutcome) return;
        var wayOn = (MissionSelectionOption)Children[^1];
        wayOn.BindKey(Key.Space, wayOn.OnClick);
        wayOn.BindKey(Key.Enter, wayOn.OnClick);
    }

    protected override void OnWake()
    {
        if (isOutcome) Stage.Current.Input.ComeUpUnasked();
    }

    /// <summary>A stock face plays many parts, so its name is left to the text.</summary>
    static Node Face(M_S_WuJiang person)
    {
        var isNamed = person.f_npctype != NPCType.NPC;
        return new VBox(6)
        {
            MaxHeight = PictureHeight + (isNamed ? NameHeight : 0),
            Children =
            {
                new PortraitFrame(440, path: person.BanShen()) { Height = null, Grow = 1 },
                new Text(person.FullName(), 36, Theme.Oxblood) { Align = Align.Center, Active = isNamed },
            },
        };
    }

    static IEnumerable<Node> Recap(MissionIIPlus.QAJudgeInfo coins) =>
    [
        .. coins.results.Select(isGood => new Picture(CoinThrow.Side(coins, isGood), 60, 60)),
        new Text($"{coins.attrName} · {CoinThrow.Verdict(coins)}", 36, Theme.Faded) { Wrap = false },
    ];
}
