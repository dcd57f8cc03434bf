namespace Fenggu.Game;

/// <summary>An answer of a quiz, with what it tests, costs and may bring. Its number on the keyboard chooses it too.</summary>
public sealed class MissionSelectionOption : Button
{
    readonly Text label = new() { Wrap = false, ShrinkToFit = true, Grow = 1 };
    readonly Picture icon = new(null, 64, 64);
    readonly Text hint = new("", Theme.Small) { Wrap = false };
    readonly Text progress = new("", Theme.Body, Theme.Jade) { Wrap = false, MinWidth = 340, Align = Align.End };
    readonly Action<MissionSelectionOption> chosen;
    MissionIIPlus.Answer _answer = null!;

    public MissionSelectionOption(Action<MissionSelectionOption> chosen)
    {
        this.chosen = chosen;
        Clicked = OnClick;
        Skin = Skins.Card;
        Silent = true;
        ReadsOn = true;
        Height = 100;
        Padding = (36, 0);
        Add(new HBox(16) { label, icon, hint, progress });
    }

    public void init(MissionIIPlus.Answer answer, bool showProgress)
    {
        _answer = answer;
        label.Value = $"({answer.i}).{answer.label}";
        AccessibleName = label.Value;
        Shortcut = Key.Digit1 + (answer.i - 1);
        icon.Path = answer.icon;
        hint.Value = answer.hint;
        progress.Active = showProgress;
        progress.Value = answer.progress > 0 ? $"<size={Theme.Small}>至多 </size>{answer.progress}%<size={Theme.Small}> 任务进度</size>" : "";
    }

    public MissionIIPlus.Answer GetAnswer() => _answer;

    public void OnClick()
    {
        SE.Page.Play();
        chosen(this);
    }
}
