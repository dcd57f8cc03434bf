namespace Fenggu.Engine;

/// <summary>A button that stays on until it, or another of its group, is clicked.</summary>
public class Toggle : Button
{
    bool isOn;

    public Toggle(Action<bool>? changed = null) => Changed = changed;

    public Toggle(string caption, Action<bool>? changed = null) : base(caption)
    {
        Changed = changed;
        OnSkin = Skin.DefaultOn;
    }

    /// <summary>Raised whenever <see cref="IsOn"/> changes, by a click or by code.</summary>
    public Action<bool>? Changed { get; set; }

    public bool IsOn { get => isOn; set => Set(value, report: true); }

    public Skin? OnSkin
    {
        get;
        set
        {
            field = value;
            ApplySkin();
        }
    }

    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Members.Remove(this);
            field = value;
            value?.Members.Add(this);
        }
    }

    private protected override Skin CurrentSkin => isOn ? OnSkin ?? Skin : Skin;

    public void SetQuietly(bool on) => Set(on, report: false);

    protected override void OnDestroy() => Group = null;

    private protected override void Activate() => IsOn = !isOn || Group != null;

    void Set(bool on, bool report)
    {
        if (isOn == on) return;
        if (on) Group?.Selected?.Set(false, report);
        isOn = on;
        ApplySkin();
        if (report) Changed?.Invoke(on);
    }
}

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup
{
    public Toggle? Selected => Members.Find(toggle => toggle.IsOn);

    /// <summary>In the order they joined; -1 when none is on.</summary>
    public int SelectedIndex => Members.FindIndex(toggle => toggle.IsOn);

    internal List<Toggle> Members { get; } = [];
}
