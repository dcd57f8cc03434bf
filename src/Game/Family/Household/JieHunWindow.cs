namespace Fenggu.Game;

/// <summary>结婚: the two step apart around a pair of wild geese. Then they speak for the first time as a pair.</summary>
public sealed class JieHunWindow : Window
{
    const float Apart = 480, Seconds = 0.4f;

    readonly Picture Nan = Figure(), Nv = Figure();
    readonly Picture Geese = new(PictureFolder.Marks.PathOf("雁"), 380, 380) { Anchor = Anchor.Center, Scale = 0 };
    readonly Text Letter = new("", Theme.Large) { Align = Align.Center, Opacity = 0 };
    bool canExit;

    public JieHunWindow() : base(Wide)
    {
        var player = ZhuJue.I;
        var spouse = JiaZu.PeiOu!;
        var (husband, wife) = player.f_sex == Sex.女 ? (spouse, player) : (player, spouse);
        Title = "喜结连理";
        Nan.Path = husband.BanShen(isUnarmed: true);
        Nv.Path = wife.BanShen(isUnarmed: true, facesLeft: true);
        Letter.Value = $"{Option.I.f_nian}年，{Life.MingCi(player.FullName())}与{Life.MingCi(spouse.FullName())}结为夫妻。";
        Body.Add(new Celebration(760) { Nan, Nv, Geese }, Letter);
        Buttons.Add("礼成", close);
    }

    public void close()
    {
        if (!canExit) return;
        Close();
        GameDialogue.StartConversation(new D_JiaZu(D_JiaZu.JiaZuDialogueType.开始));
    }

    protected override void OnStart()
    {
        SE.OK2.Play();
        Geese.ScaleTo(1, 0.25f);
        Nan.MoveTo(new(-Apart, 0), Seconds);
        Nv.MoveTo(new(Apart, 0), Seconds);
        After(Seconds, () =>
        {
            Letter.Opacity = 1;
            canExit = true;
        });
    }

    protected override void Back() => close();

    static Picture Figure() => new(null, 610, 732) { Anchor = Anchor.Bottom };
}
