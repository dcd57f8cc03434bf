namespace Fenggu.Tools;

// Lessons and help. A lesson may come between the robot and any goal; it mostly obeys, and now and then skips.
public sealed partial class Robot
{
    const int StepsASkip = 40;

    [Detour]
    bool AcceptGuidance()
    {
        if (HelpManager.IsShowing) Hand.Press(Key.Escape);
        else if (GameTutor.Page is { } page) Obey(page);
        else if (!GameTutor.isPlaying() || Lookup.IsOpen || GameWindow.isShowing()) return false;
        else if (GameDialogue.Running is { Choices.Count: 0 }) Hand.Press(Key.Space);
        else if (Pupil.IsAddressed) Hand.Press(Key.Digit1);
        else return false;
        return true;
    }

    void Obey(TutorPage page)
    {
        if (dice.Range(0, StepsASkip) == 0 && Button("跳过此课") is { } skip) Hand.Click(skip);
        else if (page.WayOn is { } point) Hand.ClickAt(point);
        else Hand.Wait(1);
    }
}
