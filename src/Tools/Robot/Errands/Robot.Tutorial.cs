namespace Fenggu.Tools;

// Lessons and help. A lesson may come between the robot and any goal; it mostly obeys, and now and then skips.
sealed partial class Robot
{
    const int StepsASkip = 40;

    [Detour]
    bool AcceptGuidance()
    {
        if (IsInFront<HelpWindow>()) Hand.Press(Key.Escape);
        else if (IsInFront<TutorPage>()) Obey(GameTutor.Page!);
        else if (!GameTutor.isPlaying() || !IsInFront<GameDialogue>()) return false;
        else if (GameDialogue.Running is { Choices.Count: 0 }) Hand.Press(Key.Space);
        else if (Pupil.IsAddressed) Hand.Press(Key.Digit1);
        else return false;
        return true;
    }

    bool IsInFront<T>() where T : Node => Hand.Offers.Exists(offer => offer.Node.Ancestor<T>() != null);

    void Obey(TutorPage page)
    {
        if (dice.Range(0, StepsASkip) == 0 && Button("跳过此课") is { } skip) Hand.Click(skip);
        else Hand.ClickAt(page.WayOn!.Value);
    }
}
