namespace Fenggu.Tools;

sealed partial class Robot
{
    /// <summary>Reads an event line by line and gives any of its answers.</summary>
    [Detour]
    bool FollowEvent()
    {
        if (GameDialogue._info is not EventIICommon || GameDialogue.Running is not { } talk || Lookup.IsOpen) return false;
        Hand.Press(Key.Space);
        if (talk.Choices.Count > 0) Hand.Press(Key.Digit1 + dice.Range(0, talk.Choices.Count));
        return true;
    }
}
