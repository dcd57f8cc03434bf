namespace Fenggu.Game;

/// <summary>A horse in the order of running, or the empty place of one.</summary>
sealed class SaiMaSprite : Button
{
    readonly ItemIcon Icon = new(170) { AlignSelf = Align.Center };
    readonly PortraitFrame vacancy = new(170) { AlignSelf = Align.Center };
    readonly Text BaoWuName = new("", 44) { Align = Align.Center, Wrap = false, ShrinkToFit = true };
    readonly Text speed = new("", Theme.Small, Theme.Faded) { Align = Align.Center };
    readonly IconButton cross;

    /// <summary>Without the two actions it shows a rival's horse, which is only looked at.</summary>
    public SaiMaSprite(Action? select = null, Action? clear = null) : base(select)
    {
        Height = 340;
        Skin = select == null ? new Skin(Art.Well, Art.Well, Art.Well, Art.Well) : Skins.Card;
        Enabled = select != null;
        cross = new IconButton("撤下", Art.Close, clear ?? (() => { })) { Active = false }.Anchored(Anchor.TopRight, -10, 10);
        Add(new VBox(2) { Justify = Align.Center, Padding = (20, 0), Children = { Icon, vacancy, BaoWuName, speed } }, cross);
    }

    public M_S_BaoWu? SelectedMa { get; private set; }

    public void SetMa(M_S_BaoWu? Ma)
    {
        SelectedMa = Ma;
        cross.Active = Ma != null && Enabled;
        Icon.Active = Ma != null;
        BaoWuName.Active = Ma != null;
        vacancy.Active = Ma == null;
        if (Ma != null) Show(Ma.f_baowu, Ma.f_showname, $"{Ma.f_yidongli}");
        else speed.Value = "请选一匹马";
    }

    public void SetMa(M_G_BaoWu Ma) => Show(Ma, Ma.f_showname, string.Join('～', Ma.f_yidongli));

    void Show(M_G_BaoWu breed, string name, string pace)
    {
        vacancy.Active = false;
        Icon.Show(breed);
        BaoWuName.Value = name.DarkRareColorText(breed.f_rare);
        speed.Value = $"移动力 {pace}";
    }
}

/// <summary>A horse that is still free, with its speed.</summary>
public sealed class SaiMaOption : MultipleScrollOption
{
    readonly ItemIcon Icon;
    readonly Text PinZhi = new("", Theme.Body) { Wrap = false };

    public SaiMaOption()
    {
        Icon = Lead(new ItemIcon(84));
        Add(PinZhi.Anchored(Anchor.Right, x: -28));
    }

    public void Init(M_S_BaoWu baoWu, int index, Action<M_S_BaoWu> choose)
    {
        Icon.Show(baoWu.f_baowu);
        PinZhi.Value = $"{baoWu.f_yidongli}";
        Bind(index, baoWu.f_showname.DarkRareColorText(baoWu.f_baowu.f_rare), () => choose(baoWu));
    }
}
