namespace Fenggu.Tools;

/// <summary>数值: the input of one ability, with its name.</summary>
sealed class ShuZhiInput : HBox
{
    const int LongestNumber = 4;

    MissionAttr _attr;

    public ShuZhiInput(M_G_Attribute ability) : base(gap: 22)
    {
        Ability = ability;
        input = new TextField(changed: onChange) { MaxLength = LongestNumber };
        Add(new Text(ability.f_showname, Theme.Body, Theme.Faded) { Wrap = false }, input.Grown());
    }

    public M_G_Attribute Ability { get; }

    public TextField input { get; }

    public string text => input.Value;

    public void init(MissionAttr attr, int value)
    {
        _attr = attr;
        input.Value = $"{value}";
    }

    /// <summary>Reports an edit to the screen that holds the row.</summary>
    public void onChange(string value)
    {
        if (Ancestor<JueSeShuZhiTest>() is not { } screen) return;
        switch (_attr)
        {
            case MissionAttr.军事: screen.jsChange(value); break;
            case MissionAttr.内政: screen.nzChange(value); break;
            case MissionAttr.谋略: screen.mlChange(value); break;
            case MissionAttr.文才: screen.wcChange(value); break;
            case MissionAttr.武艺: screen.wyChange(value); break;
        }
    }
}
