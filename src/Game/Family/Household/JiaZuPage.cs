namespace Fenggu.Game;

/// <summary>家族: the player and the spouse, their children, and the ways to raise these and to declare them grown.</summary>
[Help("家族")]
public sealed class JiaZuPage : Page
{
    const int InARow = 4;

    readonly PortraitFrame zhujuetouxiang = Portrait(), peioutouxiang = Portrait();
    readonly Text zhujueName = Caption(), peiouName = Caption();
    readonly TeChangSprite peiouTeChang = new();
    readonly Text outlook = new("", 36, Theme.Faded);
    readonly Text raising = new("两岁起每年得一次培养，至多积下三次。培养到哪一项，那一项才有望见分晓。", Theme.Small, Theme.Faded);
    readonly Grid members = new(InARow, 18) { RowGap = 18 };
    readonly VBox noChildren = new(Theme.Gap) { Grow = 1, Align = Align.Center, Justify = Align.Center };
    readonly ScrollView memberList;
    readonly GameButton peiyangButton = GameButton.Primary("培养子女", PeiYang), yuanfuButton = new("元服", YuanFu);
    readonly AlertDot peiyangAlert = new(), yuanfuAlert = new();

    public JiaZuPage()
    {
        peiyangButton.Add(peiyangAlert);
        yuanfuButton.Add(yuanfuAlert);
        Header.Add(yuanfuButton, peiyangButton);
        memberList = new ScrollView { Grow = 1, Children = { members } };
        var cradle = new Picture(PictureFolder.Family.PathOf("襁褓"), 360, 360) { Opacity = 0.5f };
        noChildren.Add(cradle, new Text("膝下尚虚，静候佳音。", Theme.Large, Theme.Faded));
        var couple = new HBox(20) { Grow = 1, Align = Align.Stretch };
        couple.Add(new VBox(8) { zhujuetouxiang, zhujueName }, new VBox(8) { peioutouxiang, peiouName });
        couple.Add(new Picture(PictureFolder.Marks.PathOf("雁"), 120, 120).Anchored(Anchor.Bottom, 0, -110));
        var left = new VBox(20) { new Section("伉俪") { couple }.Grown(), new Section("佳偶") { peiouTeChang }, new Section("家事") { outlook } };
        var right = new Section("子女") { memberList, noChildren, raising };
        Body.Add(new HBox(48) { Grow = 1, Align = Align.Stretch, Children = { left.Sized(width: 760), right.Grown() } });
    }

    public static JiaZuPage? instance => GamePage.Current as JiaZuPage;

    public static void UpdateInfo() => instance?.Refresh();

    public static void PeiYang() => GameWindow.ShowPeiYangZiNvWindow();

    public static void YuanFu() => GameWindow.ShowYuanFuWindow();

    public static void ShowZiSi(M_S_JiaZu member)
    {
        if (member.f_is_chengnian) GamePage.ShowCharacter(member.f_chengyuan);
        else GamePage.ShowZiNvCharacter(member);
    }

    /// <summary>For the developer panel: a birth here and now, without a roll and however many children there are.</summary>
    public static void ShengZiTest()
    {
        if (JiaZu.PeiOu == null) GameResult.Say("尚未成婚", ResultType.BAD);
        else JiaZu.BringChild();
    }

    /// <summary>For the developer panel: the children alone grow a year older. The next new year counts from their birth again.</summary>
    public static void NextYearTest()
    {
        foreach (var minor in JiaZu.Minors) GrowingUp.Reach(minor, minor.f_chengyuan.f_old + 1);
        UpdateInfo();
    }

    public override void Refresh()
    {
        var player = ZhuJue.I;
        var spouse = JiaZu.PeiOuJZ;
        var children = JiaZu.Children;
        Title = player.FullName() + "家族";
        zhujuetouxiang.Path = player.BanShen();
        zhujueName.Value = Titled("家主", player);
        peioutouxiang.Path = spouse?.f_chengyuan.BanShen(facesLeft: true);
        peiouName.Value = spouse == null ? "" : Titled(spouse.f_shenfen, spouse.f_chengyuan);
        peiouTeChang.Init(spouse?.f_techang);
        outlook.Value = $"{ChildrenToCome}\n{Succession}";
        members.DestroyChildren();
        members.Add(children.Select(child => new JiaZuTouXiang(child, ShowZiSi)));
        memberList.Active = children.Count > 0;
        raising.Active = JiaZu.Minors.Count > 0;
        noChildren.Active = children.Count == 0;
        peiyangButton.Active = JiaZu.Pupils.Count > 0;
        peiyangAlert.Active = JiaZu.Pupils.Exists(child => child.f_peiyang_times > 0);
        yuanfuButton.Active = JiaZu.Youths.Count > 0;
        yuanfuAlert.Active = JiaZu.Youths.Exists(child => child.f_peiyang_times == 0);
    }

    static string ChildrenToCome => ZhuJue.f_old > JiaZu.LastFertileAge ? "年事已高，不会再添子女了。"
        : JiaZu.Minors.Count >= JiaZu.MostMinors ? "三个孩子尚未成人，暂不会再添丁。"
        : "年纪越轻、体魄越好，越易添丁。";

    static string Succession => JiaZu.Heirs.Count > 0 ? "已有子女成人，家业后继有人。".Colored(Theme.Jade) : "子女十六岁元服之后，方可继承家业。";

    static string Titled(string title, M_S_WuJiang person) =>
        $"<size={Theme.Small}>{title.Colored(Theme.Faded)}</size> {person.FullName()}";

    static PortraitFrame Portrait() => new(370) { Height = null, Grow = 1 };

    static Text Caption() => new("", 44) { Align = Align.Center, Wrap = false };
}
