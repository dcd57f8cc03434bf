namespace Fenggu.Game;

/// <summary>The three parts of a name that the player gives, and what is wrong with them.</summary>
public sealed class NameForm : Section
{
    readonly Text remark = new("", Theme.Small);
    readonly Func<Sex, XingMing> propose;
    XingMing drawn = new("", "", "");

    /// <param name="propose">Draws a name to offer; any at all when left out.</param>
    public NameForm(Func<Sex> sex, Func<Sex, XingMing>? propose = null) : base("姓名")
    {
        this.propose = propose ?? XingMing.RandomName;
        Head.Add(GameButton.Small("随机取名", () => RandomName(sex())));
        XingInput = Input("姓");
        MingInput = Input("名");
        ZiInput = Input("字");
        Add(new Grid(3, Theme.Gap) { Labelled(XingInput), Labelled(MingInput), Labelled(ZiInput) }, remark);
        RandomName(sex());
    }

    public TextField XingInput { get; }
    public TextField MingInput { get; }
    public TextField ZiInput { get; }

    public string? Objection => PlayerNames.Objection(XingInput.Value, MingInput.Value, ZiInput.Value);

    public void RandomName(Sex sex)
    {
        drawn = propose(sex);
        (XingInput.Value, MingInput.Value, ZiInput.Value) = drawn;
        Judge();
    }

    /// <summary>What was drawn for the other sex is drawn anew. The family name stays, and so does whatever the player has typed.</summary>
    public void ChangeSex(Sex sex)
    {
        var fresh = XingMing.RandomName(sex, XingInput.Value, 0);
        if (MingInput.Value == drawn.ming) MingInput.Value = fresh.ming;
        if (ZiInput.Value == drawn.zi) ZiInput.Value = fresh.zi;
        drawn = fresh;
        Judge();
    }

    static Field Labelled(TextField input) => new(input.AccessibleName!, input.Grown()) { Gap = 14 };

    TextField Input(string part) => new(changed: _ => Judge()) { AccessibleName = part, FontSize = 52, MinWidth = 0, MaxLength = 8 };

    void Judge() =>
        (remark.Value, remark.Color) = Objection is { } reason ? (reason, Theme.Vermilion) : ("姓与名各一到两个字；表字可以不取。", Theme.Faded);
}
