namespace Fenggu.Game;

/// <summary>同僚: who stands with the player, and how many more may.</summary>
sealed class ColleaguesTab : VBox
{
    readonly WuJiangScrollView TongLiaoScrollView = new();
    readonly Field TongLiaoQty = new($"{Colleagues.Word}人数："), XiaShuQty = new("下属人数：");
    readonly Action<M_S_WuJiang> select;

    public ColleaguesTab(Action<M_S_WuJiang> select) : base(gap: 16)
    {
        this.select = select;
        TongLiaoScrollView.ScrollView.EmptyText = "去官邸拜访武将，相熟之后便可邀他共事。";
        var dissolve = GameButton.Small($"解除{Colleagues.Word}关系", JieChuTongLiaoGuanXi);
        Add(new HBox(24) { TongLiaoQty.Sized(width: 400), XiaShuQty.Sized(width: 360), new Spacer(), dissolve }, TongLiaoScrollView);
    }

    public static void JieChuTongLiaoGuanXi() => GameWindow.ShowJieChuTongLiaoWindow().init();

    public void ShowTongLiao()
    {
        var all = Colleagues.All;
        TongLiaoQty.Value = $"{Colleagues.Invited.Count(person => person.f_npctype == NPCType.武将)} / {Colleagues.Most}";
        XiaShuQty.Value = $"{all.Count(person => person.IsSubordinate())}";
        XiaShuQty.Active = ZhuJue.I.f_shenfen != ShenFen.一般;
        if (all.Count > 0 && TongLiaoScrollView.GetRowList().ToHashSet().SetEquals(all))
        {
            TongLiaoScrollView.ShowPage();
            return;
        }
        TongLiaoScrollView.Init(all, (index, person, row) => row.With(own => own.ShowsSelection = false).init(person, index, select));
        TongLiaoScrollView.AddItems("所属", "评价", "关系", "部曲", "士气", "军事", "内政", "谋略", "文才", "武艺", "职别", "官职", "官阶", "亲密", "忠诚");
        TongLiaoScrollView.ShowScrollView();
    }
}
