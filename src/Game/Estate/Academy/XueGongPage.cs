namespace Fenggu.Game;

/// <summary>学宫: the subjects that each noble rank opens, and what researching one of them takes.</summary>
[Help("学宫")]
public sealed class XueGongPage : Page
{
    const string Introduction = "择一门学问，召集有专长的武将一同研究。每研究一次，可在政厅「培养」一名武将；爵位越高，可研究的学问越深。";

    readonly Tabs ranks;
    readonly ScrollViewContentVertical<XueGongOption> NengLiNode = new(rowHeight: 228) { Columns = 3, Padding = 8 };
    readonly VBox DetailNode = new(14) { Grow = 1 };
    readonly GameButton DetailButton;
    int rank;
    M_S_XueGongNengLi? current;

    public XueGongPage()
    {
        Title = MansionArt.Academy;
        Header.Add(new FuDITop(Theme.Ink));
        var tabs =
            Enumerable.Range(0, M_S_XueGongNengLi.All.Max(item => item.f_junzhu_lv) + 1).Select(level => TabView.Tab(RankName(level)));
        ranks = new(tabs, SelectJueWei) { Gap = 8, Padding = (16, 0) };
        DetailButton = GameButton.Primary("研究", YanJiu).Aligned(Align.Center);
        var shelves = new VBox { ranks, new Box(Theme.Oxblood) { Height = 4 }, NengLiNode };
        var desk = new Well { DetailNode, DetailButton }.Sized(width: 740).Padded(32);
        Body.Add(new HBox(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { shelves.Grown(), desk } });
    }

    public static void UpdatePage() => (GamePage.Current as XueGongPage)?.Refresh();

    public override void Refresh()
    {
        foreach (var (level, tab) in ranks.Toggles.Index()) tab.Opacity = level > Option.I.f_junzhu_lv ? 0.45f : 1;
        var items = M_S_XueGongNengLi.FindEntities(item => item.f_junzhu_lv == rank);
        NengLiNode.init(items.Count,
            (index, row) => row.Init(items[index], IsCurrentNengLi(items[index].f_name), () => Choose(items[index])), keepOffset: true);
        DetailNode.DestroyChildren();
        DetailButton.Active = current != null;
        DetailNode.Add(new YardPicture { Grow = 1, Path = MansionArt.Yard(MansionArt.Academy, 1) });
        if (current == null) DetailNode.Add(new Text(Introduction, 36, Theme.Faded));
        else Describe(current);
    }

    public void SelectJueWei(int index)
    {
        if (index > Option.I.f_junzhu_lv)
        {
            ranks.SelectQuietly(rank);
            GameResult.Say($"升级至{RankName(index).BanKuoHao()}后解锁");
            return;
        }
        rank = index;
        current = null;
        Refresh();
    }

    public void SelectNengLi(string name)
    {
        current = M_S_XueGongNengLi.GetEntity(name);
        Refresh();
    }

    public bool IsCurrentNengLi(string name) => current?.f_name == name;

    public void YanJiu()
    {
        if (Readiness.MayAct()) GameWindow.ShowXueGongWuJiangWindow().Init(current!);
    }

    static string RankName(int level) => M_G_JunZhuLevel.Of(level).f_showlv;

    void Choose(M_S_XueGongNengLi item)
    {
        SelectNengLi(item.f_name);
        GameTutor.Next(item.f_name);
    }

    void Describe(M_S_XueGongNengLi item)
    {
        var able = Research.Qualified(item).Count;
        var tally = $"（现有{able}人）".Colored(able < item.f_renshu ? Theme.Vermilion : Theme.Faded);
        DetailNode.Add(
            new Section(item.f_showname) { new Text(item.f_desc, 36) }
                .With(subject => subject.Head.Add(new Field("可培养", $"{item.f_qty}次"))),
            new HBox(28) { new Field("用时", $"{item.f_day}天"), new Field("体力", StaminaWords.After(item.f_day)).Grown() },
            new Text($"{Research.Condition(item)} {item.f_renshu}人{tally}", 36) { Wrap = false, ShrinkToFit = true },
            new Section("工料", gap: 4) { Children = { Research.Costs(item).Select(cost => new BuildOption(cost)) } }
                .With(costs => costs.Head.Add(Means.Legend())));
        DetailButton.Enabled = Research.CanPay(item);
        DetailButton.Caption = DetailButton.Enabled ? "研究" : "资源不足";
    }
}
