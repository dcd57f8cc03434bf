namespace Fenggu.Game;

/// <summary>起名: names a newborn. The year waits for it, so there is no way out but a proper name.</summary>
public sealed class QiMingWindow : Window
{
    readonly Text sexText = new("", Theme.Large, Theme.Oxblood);
    readonly VBox right = new(36) { Grow = 1, Justify = Align.Center };
    NameForm names = null!;
    M_S_JiaZu _ZiSi = null!;

    public QiMingWindow() : base(1900)
    {
        Title = "起名";
        CanGoBack = false;
        var newborn = new Picture(PictureFolder.Family.PathOf("襁褓"), 440, 440);
        var cradle = new Celebration(520) { newborn.Anchored(Anchor.Center) }.Sized(520, 520);
        right.Add(sexText, new Text("名以正体，字以表德。这两三个字，要伴孩子一生。", 36, Theme.Faded));
        Body.Add(new HBox(56) { Align = Align.Stretch, Children = { cradle, right } });
        Buttons.Add("确定", Confirm);
    }

    M_S_WuJiang Child => _ZiSi.f_chengyuan;

    protected override bool IsWeighty => true;

    public void Init(M_S_JiaZu zisi)
    {
        _ZiSi = zisi;
        sexText.Value = $"是个{Child.f_sex}孩，家中的{zisi.f_shenfen}";
        names = right.Add(new NameForm(() => Child.f_sex, RandomName));
    }

    public void Confirm()
    {
        if (names.Objection != null)
        {
            GameResult.Say("这个名字不合礼数，请换一个。", ResultType.BAD);
            return;
        }
        Child.f_xing = names.XingInput.Value;
        Child.f_ming = names.MingInput.Value;
        Child.f_zi = names.ZiInput.Value;
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}的{_ZiSi.f_shenfen}{Life.MingCi(Child.FullName())}出生了。");
        Close();
        GameController.SeasonStartEnd3();
    }

    /// <summary>The father's surname, a given name that no sister or brother bears, and a courtesy name that tells the order of birth.</summary>
    static XingMing RandomName(Sex sex)
    {
        var father = ZhuJue.I.f_sex == Sex.女 ? JiaZu.PeiOu! : ZhuJue.I;
        XingMing name;
        do name = XingMing.RandomName(sex, father.f_xing, JiaZu.CountChildren(sex));
        while (name.ming != "" && JiaZu.Children.Exists(child => child.f_chengyuan.f_ming == name.ming));
        return name;
    }
}
