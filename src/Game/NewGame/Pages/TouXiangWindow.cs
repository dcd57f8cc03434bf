namespace Fenggu.Game;

/// <summary>头像: picks the new character's portrait. Nothing changes until the pick is confirmed.</summary>
public sealed class TouXiangWindow : Window
{
    readonly Grid options = new(4, 14);
    readonly PortraitFrame preview = new(620, 820);
    M_G_ZhuJueTouXiangs? currentTouXiang;
    Action? _Action;

    public TouXiangWindow() : base(1900)
    {
        Title = "选择头像";
        Body.Add(new HBox(40) { preview, new ScrollView { Grow = 1, Height = 820, Children = { options } } });
        Buttons.Add(("确定", Confirm), ("取消", Close));
    }

    /// <summary>The marked portrait of a sex, else its first.</summary>
    public static M_G_ZhuJueTouXiangs Current(Sex sex) => Portraits(sex).Find(portrait => portrait.f_is_select) ?? Portraits(sex)[0];

    public void Init(Sex sex, Action selectAction)
    {
        _Action = selectAction;
        var group = new ToggleGroup();
        foreach (var portrait in Portraits(sex))
            options.Add(new TouXiangOption(portrait, Pick) { Group = group }).IsOn = portrait == Current(sex);
    }

    public void Confirm()
    {
        foreach (var portrait in M_G_ZhuJueTouXiangs.All) portrait.f_is_select = portrait == currentTouXiang;
        _Action?.Invoke();
        Close();
    }

    static List<M_G_ZhuJueTouXiangs> Portraits(Sex sex) => M_G_ZhuJueTouXiangs.FindEntities(portrait => portrait.f_sex == sex);

    void Pick(M_G_ZhuJueTouXiangs portrait)
    {
        currentTouXiang = portrait;
        preview.Path = portrait.BanShen();
    }
}
