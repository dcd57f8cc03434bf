namespace Fenggu.Game;

/// <summary>人才提案: the player asks his lord for a colleague by name, or for anybody with certain abilities.</summary>
[Help("人才提案")]
public sealed class RenCaiTiAnWindow : Window
{
    const int ByName = 0;

    readonly Speaker aide = new();
    readonly Text DescText = new("", 36) { Grow = 1 }, QtyText = new("[0/3]", color: Theme.Vermilion) { Wrap = false };
    readonly TabView ways;
    readonly GameButton confirm;
    readonly List<M_S_WuJiang> _TongLiaos = TalentProposals.Colleagues();
    readonly List<string> _SelectAttrs = [];
    readonly List<RenCaiTiAnNengLiOption> NengLiOptions = [];

    public RenCaiTiAnWindow() : base(2300, Tall)
    {
        Title = "人才提案";
        ways = new TabView(("指名同僚", ShowTongLiaos), ("委托举荐", SelectWeiPai)) { Sound = SE.Click, Changed = _ => Refresh() };
        var ZouZhangs = Enumerable.Range(0, TalentProposals.MostMemorials)
            .Select(index => new Seal("奏", 64) { Opacity = index < Option.I.f_zouzhang ? 1 : 0.2f });
        Body.Add(aide, new HBox(10) { DescText, new Text("奏章", 36, Theme.Faded), ZouZhangs }, ways);
        confirm = Buttons.Add("确定", () => (ways.Selected == ByName ? ConfirmTongLiao : (Action)ConfirmWeiTuo)());
        Buttons.Add("取消", Close);
        Unmark();
    }

    M_S_WuJiang? Named => _TongLiaos.Find(colleague => colleague.f_isselected);

    public void Init(M_S_WuJiang? junwei)
    {
        aide.Show(junwei, "要增加怎么样的人才呢？");
        DescText.Value = $"为了增加麾下的人才，向主公提案将其麾下的一名武将调动到{Domain.Home.ShowName().Colored(Ink.Name)}，请选择提案方式。";
        if (_TongLiaos.Count == 0) ways.Selected = 1;
    }

    public override void Refresh()
    {
        confirm.Enabled = ways.Selected == ByName ? Named != null : _SelectAttrs.Count > 0;
        QtyText.Value = $"[{_SelectAttrs.Count}/{TalentProposals.MostAbilities}]";
        foreach (var option in NengLiOptions) option.Show(_SelectAttrs);
    }

    public void SelectWuJiang(M_S_WuJiang wuJiang)
    {
        Unmark();
        wuJiang.f_isselected = true;
        Refresh();
    }

    public void SelectNengLi(string name)
    {
        if (_SelectAttrs.Contains(name)) _SelectAttrs.Remove(name);
        else if (_SelectAttrs.Count < TalentProposals.MostAbilities) _SelectAttrs.Add(name);
        else GameResult.Say("只能选择3项能力");
        Refresh();
    }

    public void ConfirmTongLiao()
    {
        if (!HasMemorial() || Named is not { } colleague) return;
        if (TalentProposals.MeetsObjection(colleague)) GameDialogue.StartConversation(new D_FanDuiTiAn(colleague));
        else Welcome(colleague);
        Close();
    }

    public void ConfirmWeiTuo()
    {
        if (!HasMemorial()) return;
        if (TalentProposals.RandomWuJiang(_SelectAttrs) is not { } general)
        {
            GameResult.Say("当前没有适合的人才", ResultType.BAD);
            return;
        }
        Option.I.f_rencai_nenglis = [];
        Welcome(general);
        Close();
    }

    public override void Close()
    {
        Unmark();
        base.Close();
        GameTutor.Next("关闭人才");
    }

    static void Welcome(M_S_WuJiang general)
    {
        TalentProposals.Grant(general);
        GameDialogue.StartConversation(new D_DaoRen(general));
    }

    static bool HasMemorial()
    {
        if (Option.I.f_zouzhang < 1) GameResult.Say("奏章数量不足", ResultType.BAD);
        return Option.I.f_zouzhang >= 1;
    }

    void Unmark() => _TongLiaos.ForEach(colleague => colleague.f_isselected = false);

    Node ShowTongLiaos()
    {
        var table = new WuJiangScrollView { ScrollView = { EmptyText = "别处并无同僚可调" } };
        table.Offer(_TongLiaos, SelectWuJiang, isOpen: colleague => !colleague.f_tiaodong_reject);
        table.SetColumn("朝议", TalentProposals.ObjectionChance, colleague => colleague.f_tiaodong_reject ? "今年已议"
            : TalentProposals.ObjectionChance(colleague) switch { 0 => "无异议", 100 => "必有异议", _ => "或有异议" }, size: SortSize.中);
        table.ShowPages("所属 身份 评价 朝议", Ledgers.Ratings, Ledgers.Arts, "官职 官阶 职别", "忠诚 亲密");
        return table;
    }

    Node SelectWeiPai()
    {
        NengLiOptions.AddRange(TalentProposals.OfferedAbilities().Select(name => new RenCaiTiAnNengLiOption(name, SelectNengLi)));
        Refresh();
        var request = new Text("选出最看重的能力，主公会从官阶不高于你的武将中择一人遣来。", 36, Theme.Faded);
        return new VBox(16) { new HBox { request.Grown(), QtyText }, new Grid(3, 16) { Children = { NengLiOptions } } };
    }
}
