namespace Fenggu.Tools;

/// <summary>数值: the input of one ability, with its name.</summary>
public sealed class ShuZhiInput : HBox
{
    const int LongestNumber = 4;

    public ShuZhiInput(M_G_Attribute ability, Action<string> onChange) : base(gap: 22)
    {
        Ability = ability;
        input = new TextField(changed: onChange) { MaxLength = LongestNumber };
        Add(new Text(ability.f_showname, Theme.Body, Theme.Faded) { Wrap = false }, input.Grown());
    }

    public M_G_Attribute Ability { get; }

    public TextField input { get; }

    public string text => input.Value;

    public void init(int value) => input.Value = $"{value}";
}
