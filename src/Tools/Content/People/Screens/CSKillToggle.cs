namespace Fenggu.Tools;

/// <summary>One skill on the authoring screen: whether the person has it, and how well he meets what it asks.</summary>
public sealed class CSKillToggle : HBox
{
    const float ScrollBarRoom = 22;

    public CSKillToggle() : base(gap: 8)
    {
        Padding = (0, 0, ScrollBarRoom, 0);
        Add(toggle.Grown(), percentLabel);
    }

    public CheckBox toggle { get; } = new("");

    public Text nameLabal => toggle.Label;

    public Text percentLabel { get; } = new("", Theme.Small, Theme.Faded) { Wrap = false };

    public void Init(string name, float percent, bool ison) =>
        (toggle.Caption, toggle.IsOn, percentLabel.Value) = (name, ison, $"{Mathf.RoundToInt(percent * 100)}%");
}
