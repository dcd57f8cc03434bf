namespace Fenggu.Tools;

/// <summary>One skill on the authoring screen: whether the person has it, and how well he meets what it asks.</summary>
sealed class CSKillToggle : HBox
{
    const float ScrollBarRoom = 22;

    string _skillName = "";

    public CSKillToggle() : base(gap: 8)
    {
        Padding = (0, 0, ScrollBarRoom, 0);
        toggle = new CheckBox("", changed: onClick);
        Add(toggle.Grown(), percentLabel);
        Watch(() => toggle.SetQuietly(CSkillToDB.skillIsOn(_skillName)));
    }

    public CheckBox toggle { get; }

    public Text nameLabal => toggle.Label;

    public Text percentLabel { get; } = new("", Theme.Small, Theme.Faded) { Wrap = false };

    public void Init(string name, float percent, bool ison)
    {
        _skillName = name;
        toggle.Caption = name;
        toggle.IsOn = ison;
        percentLabel.Value = $"{Mathf.RoundToInt(percent * 100)}%";
    }

    public void onClick(bool isOn) => CSkillToDB.setSkill(_skillName, isOn);
}
