namespace Fenggu.Engine;

/// <summary>A row (or column) of toggles of which one is on; at first the first, without a report.</summary>
public class Tabs : LinearBox
{
    readonly ToggleGroup group = new();

    public Tabs(IEnumerable<string> captions, Action<int>? changed = null)
        : this(captions.Select(caption => new Toggle(caption)), changed) { }

    public Tabs(IEnumerable<Toggle> toggles, Action<int>? changed = null, bool vertical = false) : base(!vertical, gap: 12)
    {
        Changed = changed;
        foreach (var toggle in toggles)
        {
            Add(toggle).Group = group;
            toggle.Changed += on =>
            {
                if (on) Changed?.Invoke(Selected);
            };
        }
        Toggles.FirstOrDefault()?.SetQuietly(true);
    }

    /// <summary>Raised when another tab comes on, by a click or by code.</summary>
    public Action<int>? Changed { get; set; }

    public IReadOnlyList<Toggle> Toggles => group.Members;

    public int Selected { get => group.SelectedIndex; set => Toggles[value].IsOn = true; }

    public void SelectQuietly(int index) => Toggles[index].SetQuietly(true);
}
