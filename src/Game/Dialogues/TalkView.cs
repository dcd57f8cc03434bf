namespace Fenggu.Game;

/// <summary>
/// The conversation panel: the speaker, his line typing out, and the choices. A long press or Ctrl runs ahead to the next choice.
/// </summary>
sealed class TalkView : Stack
{
    const float SheetHeight = 380, SheetMargin = 40, SideMargin = 150, LettersPerSecond = 36, RunAheadPause = 0.08f, HoldToHurry = 0.5f;

    readonly SceneryView scenery = new() { Active = false };
    readonly Picture LeftTouXiang = Figure(Anchor.BottomLeft), RightTouXiang = Figure(Anchor.BottomRight);
    readonly Text NameLabel = new("", 100, Theme.Cream) { Wrap = false, ShrinkToFit = true, LineSpacing = 1, VerticalAlign = Align.Center };
    readonly Stack namePlate = new() { Background = Art.TitlePlate, Width = 660, Height = 104, Padding = (122, 23) };
    readonly Text line = new("", 50) { Grow = 1, LineSpacing = 1.55f, ShrinkToFit = true };
    readonly Picture more = new(Art.Arrow, 40, 40) { Tint = Theme.Vermilion, Rotation = 180 };
    readonly VBox choices = new(14) { MinWidth = 820, MaxWidth = 1300, Margin = (SideMargin + 40, 0, SideMargin + 40, SheetHeight + 90) };
    readonly VBox aside = new VBox().Sized(width: 510).Anchored(Anchor.Bottom, 0, -SheetHeight - 90);
    readonly HelpButton help = new(null, 84);
    TalkRunner? runner;
    M_S_WuJiang? speakerShown;
    int linesShown;
    IReadOnlyList<TalkChoice> choicesShown = [], choicesSeen = [];
    float sinceRunAhead;
    bool ranAheadOnPress;

    public TalkView()
    {
        Modal = true;
        IsHarmless = true;
        AccessibleName = "继续";
        Clicked = TakeClick;
        KeyPressed = TakeKey;
        PressChanged = isDown => ranAheadOnPress &= !isDown;
        var sheet = new Panel { line, namePlate, more.Anchored(Anchor.BottomRight, -84, -52) }.Padded((120, 78, 140, 50));
        sheet.Anchor = Anchor.BottomEdge;
        sheet.Height = SheetHeight;
        sheet.Margin = (SideMargin, SheetMargin);
        sheet.BlocksPointer = false;
        namePlate.Add(NameLabel);
        sheet.Add(help.Anchored(Anchor.TopRight, 30, -30));
        Lookup.LinkNames(line);
        Add(scenery, LeftTouXiang, RightTouXiang, aside, sheet, choices);
    }

    public void Show(TalkRunner talk, M_S_WuJiang? speaker, bool isRight)
    {
        if (talk != runner) help.helpType = HelpAttribute.TopicOf(GameDialogue._info);
        if (talk != runner || talk.LinesSpoken != linesShown)
        {
            runner = talk;
            linesShown = talk.LinesSpoken;
            line.Value = talk.Line;
            line.Reveal(LettersPerSecond).Then(Prompt);
            Background = Veil;
            aside.DestroyChildren();
            if (GameDialogue._info?.Aside() is { } card) aside.Add(card);
        }
        if (talk.Choices != choicesShown) Offer(talk.Choices);
        ShowTX(speaker, isRight);
        scenery.Show(GameDialogue._info?.Scenery, stageIsEmpty: speaker == null && talk.Choices.Count == 0);
        Prompt();
    }

    protected override void OnFrame(float seconds)
    {
        var input = Stage.Current.Input;
        var isUrged = input.IsControlHeld && IsInFront || IsPressed && input.HeldSeconds >= HoldToHurry;
        sinceRunAhead += seconds;
        if (!isUrged || sinceRunAhead < RunAheadPause) return;
        sinceRunAhead = 0;
        ranAheadOnPress = IsPressed;
        Proceed();
    }

    bool IsInFront => Stage.Current.Input.NodeAt(Vector2.One) == this;

    // A street or a map sets the scene; the faces and figures of a page would only crowd the speaker.
    static Color Veil => Theme.Veil.WithAlpha(GamePage.Current is Page { IsShown: true } ? 0.9f : 0.4f);

    static Picture Figure(Anchor side) =>
        new(null, 800, 960) { Anchor = side, Focus = Anchor.Bottom, Margin = (SideMargin + 20, SheetHeight - 20) };

    void ShowTX(M_S_WuJiang? speaker, bool isRight)
    {
        var onRight = speaker != null && isRight;
        LeftTouXiang.Active = speaker != null && !isRight;
        RightTouXiang.Active = onRight;
        namePlate.Active = speaker != null;
        var leavesWeapons = HallView.instance != null && speaker?.IsRuler() == false;
        LeftTouXiang.Path = speaker?.BanShen(leavesWeapons);
        RightTouXiang.Path = speaker?.BanShen(leavesWeapons, facesLeft: true);
        NameLabel.Value = speaker == null ? "" : speaker.FullName() + (speaker.f_zi == "" ? "" : $"<size=72> 字 {speaker.f_zi}</size>");
        if (speaker != speakerShown) NameLabel.Links = words => words == speaker?.FullName() ? Lookup.LinkTo(speaker) : null;
        speakerShown = speaker;
        NameLabel.Align = onRight ? Align.End : Align.Start;
        namePlate.Anchored(onRight ? Anchor.TopRight : Anchor.TopLeft, onRight ? -90 : 90, -46);
        choices.Anchor = speaker == null ? Anchor.Bottom : onRight ? Anchor.BottomLeft : Anchor.BottomRight;
    }

    void Prompt()
    {
        if (!line.IsRevealing && choicesShown != choicesSeen)
        {
            choicesSeen = choicesShown;
            var wantsThought = choicesShown.Count > 1 && GameDialogue._info is { IsWeighty: true };
            if (choicesShown.Count > 0) Stage.Current.Input.ComeUp(wantsThought ? InputRouter.TimeToThink : InputRouter.TimeToSee);
        }
        choices.Active = !line.IsRevealing;
        more.Active = !line.IsRevealing && choicesShown.Count == 0;
    }

    void Offer(IReadOnlyList<TalkChoice> offered)
    {
        choicesShown = offered;
        choices.DestroyChildren();
        choices.Add(offered.Select(ChoiceButton));
        if (offered.Count == 1) AnswerTo(Key.Enter, 0);
        if (offered.ToList().FindIndex(choice => choice.IsBack) is >= 0 and var back) AnswerTo(Key.Escape, back);
    }

    void AnswerTo(Key key, int index) => choices.Children[index].BindKey(key, () =>
    {
        SE.Click.Play();
        GameDialogue.Choose(index);
    });

    static Node ChoiceButton(TalkChoice choice, int index)
    {
        var skin = new Skin(Skins.Light.Normal, Art.ChosenCard, Skins.Light.Pressed);
        var digit = new Text($"{index + 1}", Theme.Small, Theme.Cream) { Align = Align.Center, Width = 52, Height = 52 };
        digit.Background = Art.Tinted(Art.Chip, Theme.Vermilion);
        var words = new Text(choice.Text, 44) { Grow = 1, LineSpacing = 1.25f };
        return new Button(() => GameDialogue.Choose(index))
        {
            ReadsOn = true, Skin = skin, MinHeight = 92, Padding = (24, 12, 40, 12), Shortcut = Key.Digit1 + index, AccessibleName = words.PlainText,
            Children = { new HBox(28) { digit, words } },
        }.With(button => GameTutor.RegisterListener(words.PlainText.Split('（')[0] + "选项", button));
    }

    // Letting go after a long press is no click: the line in view then hasn't been read.
    void TakeClick()
    {
        if (!ranAheadOnPress) Proceed();
    }

    void Proceed()
    {
        if (line.IsRevealing) line.FinishReveal();
        else GameDialogue.Advance();
    }

    bool TakeKey(KeyPress press)
    {
        if (press.Repeat || press.Key is not (Key.Enter or Key.Space or Key.Escape)) return false;
        Proceed();
        return true;
    }
}
