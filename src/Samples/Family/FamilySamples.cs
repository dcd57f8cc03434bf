namespace Fenggu.Samples;

/// <summary>Friends, wedding, children and heirs.</summary>
static class FamilySamples
{
    [Sample("family/general", Seconds = 3)]
    static void General()
    {
        Begin();
        GameDialogue.StartConversation(new D_WuJiang(SampleFamily.Friend(72)));
    }

    [Sample("family/stranger", Seconds = 3)]
    static void Stranger()
    {
        Begin();
        GameDialogue.StartConversation(new D_WuJiang(M_S_WuJiang.Require("吕布")));
    }

    [Sample("family/match", Seconds = 3)]
    static void Match()
    {
        Begin();
        GameDialogue.StartConversation(new D_WuJiang(SampleFamily.Friend(Marriage.Closeness)));
        new Driver().Answer("联姻");
        GameDialogue.Advance();
        GameDialogue.Advance();
    }

    [Sample("family/gift")]
    static void Gift()
    {
        Begin();
        foreach (var kind in new[] { ItemType.美酒, ItemType.长兵, ItemType.乐器, ItemType.宝物 }) SampleFamily.Item(kind, Rare.上品);
        SampleFamily.Item(ItemType.美酒, Rare.逸品);
        var spear = SampleFamily.Item(ItemType.长兵, Rare.逸品);
        var window = GameWindow.ShowSongLiWindow();
        window.Init(M_S_WuJiang.Require("张飞"));
        window.selectBaoWu(spear);
    }

    [Sample("family/lesson")]
    static void Lesson()
    {
        Begin();
        var teacher = M_S_WuJiang.Require("关羽");
        var window = GameWindow.ShowQingJiaoWindow();
        window.init(teacher);
        window.selectSkill(Teaching.Offer(teacher)[0]);
    }

    [Sample("family/wedding", Seconds = 1)]
    static void Wedding()
    {
        Begin();
        SampleFamily.Marry();
        GameWindow.ShowJieHunWindow();
    }

    [Sample("family/birth", Seconds = 3)]
    static void Birth()
    {
        Begin();
        GameDialogue.StartConversation(new D_JiaZu(D_JiaZu.JiaZuDialogueType.起名, SampleFamily.Child(0)));
    }

    [Sample("family/naming")]
    static void Naming()
    {
        Begin();
        D_JiaZu.qiming(SampleFamily.Child(0));
    }

    [Sample("family/newlyweds")]
    static void Newlyweds()
    {
        Begin();
        SampleFamily.Marry();
        GamePage.ShowJiaZu();
    }

    [Sample("family/page")]
    static void Page() => Household();

    [Sample("family/pupils")]
    static void Pupils()
    {
        Household();
        JiaZuPage.PeiYang();
    }

    [Sample("family/plans", Seconds = 1)]
    static void Plans()
    {
        var pupil = Household();
        GameWindow.ShowPeiYangXiangMuWindow().Init(pupil);
    }

    [Sample("family/raised", Seconds = 3)]
    static void Raised()
    {
        var pupil = Household();
        GameWindow.ShowPeiYangResultWindow().Of(pupil).init(JiaZu.PeiYang(pupil, PeiYangType.自由, ""));
    }

    [Sample("family/youths")]
    static void Youths()
    {
        Household();
        JiaZuPage.YuanFu();
    }

    [Sample("family/grown", Seconds = 1)]
    static void Grown()
    {
        Begin();
        GameWindow.ShowYuanFuFinishWindow().Init(SampleFamily.Heir(16));
    }

    [Sample("family/death", Seconds = 3)]
    static void Death()
    {
        Begin(Standing.Old);
        GameDialogue.StartConversation(new D_Die(isTipo: true));
    }

    [Sample("family/heir")]
    static void Heir()
    {
        Begin(Standing.Governor);
        var eldest = SampleFamily.Heir(24);
        SampleFamily.Heir(19);
        var window = GameWindow.ShowJiChengRenWindow();
        window.Init(() => { });
        window.SelectWuJiang(eldest);
    }

    static void Begin(Standing standing = Standing.Newcomer)
    {
        QuickLife.Start();
        HeadStart.Give(standing);
        SampleScene.Open();
    }

    /// <summary>The family page with four children.</summary>
    /// <returns>One of them who can be raised.</returns>
    static M_S_JiaZu Household()
    {
        QuickLife.Start();
        SampleGame.Play(MainUI.FuDiTab);
        SampleFamily.Heir(21);
        JiaZu.PeiYang(SampleFamily.Child(16, raisings: 1), PeiYangType.名师, "");
        var pupil = SampleFamily.Child(9, raisings: 3);
        JiaZu.PeiYang(pupil, PeiYangType.名师, "");
        SampleFamily.Child(3, raisings: 2);
        GamePage.ShowJiaZu();
        return pupil;
    }
}
