namespace Fenggu.Game;

/// <summary>培养武将: first the faction's generals, then for one of them the academy's points and what each would do for him.</summary>
[Help("学宫")]
public sealed class PeiYangWuJiangWindow : Window
{
    static readonly Color Open = Color.Bytes(0, 147, 25), Reached = Color.Bytes(106, 106, 106);

    readonly Speaker speaker = new(null, "要培养那一名武将呢？");
    readonly WuJiangScrollView wujiangScrollView = new();
    readonly ScrollViewContentVertical<PeiYangNengLiOption> nengliScrollView = new(rowHeight: 172) { Columns = 2, Padding = 8 };
    readonly PortraitFrame portrait = new(400, 560);
    readonly Text wujiangNameText = Lacquer.Caption("", 56).With(text => text.Align = Align.Center);
    readonly Text ratings = new("", 36, Theme.Cream) { Align = Align.Center };
    readonly Well DetailNode = new(10) { Width = 560 };
    readonly Tabs tabs;
    readonly HBox nengLiWindow;
    readonly GameButton confirmButton;
    M_S_WuJiang? pupil;
    M_S_XueGongNengLi? current;
    bool HasPeiYang;

    public PeiYangWuJiangWindow() : base(2400, Tall)
    {
        Title = "培养武将";
        tabs = new(Enum.GetNames<XueGongNengLiType>().Prepend("全部").Select(TabView.Tab), SelectTab) { Gap = 8, Padding = (16, 0) };
        var plate = new Lacquer { portrait, wujiangNameText, ratings }.Padded(32);
        var shelves = new VBox { tabs, new Box(Theme.Oxblood) { Height = 4 }, nengliScrollView };
        nengLiWindow = new(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { plate, shelves.Grown(), DetailNode } };
        Body.Add(speaker, wujiangScrollView, nengLiWindow);
        confirmButton = Buttons.Add("培养", PeiYang);
        Buttons.Add("另选一人", CloseNengLi);
    }

    public void init(M_S_WuJiang? officer)
    {
        speaker.Show(officer);
        ShowWuJiangList();
    }

    public override void Refresh()
    {
        speaker.Active = pupil == null;
        wujiangScrollView.Active = pupil == null;
        nengLiWindow.Active = pupil != null;
        Buttons.Active = pupil != null;
        if (pupil == null) return;
        portrait.Path = pupil.BanShen();
        wujiangNameText.Value = pupil.FullName();
        ratings.Value =
            Enum.GetValues<MissionAttr>().Select(kind => $"{kind} {pupil.Rating(kind)}").Chunk(2).Select(pair => pair.Join("　")).Join("\n");
        ShowSubjects(keepOffset: true);
        ShowDetail(pupil);
    }

    public void ShowWuJiangList()
    {
        var generals = Research.Generals;
        generals.ForEach(person => person.f_isselected = false);
        var abilities = M_G_Attribute.Ratings.Concat(M_G_Attribute.SubAbilities).Select(ability => ability.f_showname);
        wujiangScrollView.Init(generals, (index, person, row) => row.init(person, index, SelectWuJiang));
        wujiangScrollView.AddItems(["评价", "职别", "身份", .. abilities]);
        wujiangScrollView.ShowScrollView();
    }

    public void SelectWuJiang(M_S_WuJiang wuJiang)
    {
        pupil = wuJiang;
        HasPeiYang = false;
        SelectTab(0);
    }

    public void SelectTab(int index)
    {
        tabs.SelectQuietly(index);
        current = null;
        ShowSubjects(keepOffset: false);
        Refresh();
    }

    public void SelectNengLi(M_S_XueGongNengLi item)
    {
        current = item;
        Refresh();
    }

    public bool IsCurrentNengLi(M_S_XueGongNengLi item) => item == current;

    public void PeiYang()
    {
        SE.OK2.Play();
        HasPeiYang = true;
        GameResult.Begin();
        foreach (var gain in new Schooling(pupil!, current!).Give()) GameResult.Append(gain, ResultType.GOOD);
        Refresh();
    }

    public void CloseNengLi()
    {
        pupil = null;
        if (HasPeiYang) ShowWuJiangList();
        Refresh();
    }

    protected override void Back()
    {
        if (pupil == null) Close();
        else CloseNengLi();
    }

    void ShowSubjects(bool keepOffset)
    {
        var items = M_S_XueGongNengLi.FindEntities(item =>
            item.f_junzhu_lv <= Option.I.f_junzhu_lv && (tabs.Selected == 0 || (int)item.f_type == tabs.Selected - 1));
        nengliScrollView.EmptyText = "爵位再进，方有此类学问";
        nengliScrollView.init(items.Count,
            (index, row) => row.Init(items[index], IsCurrentNengLi(items[index]), () => SelectNengLi(items[index])), keepOffset);
    }

    void ShowDetail(M_S_WuJiang person)
    {
        var schooling = current == null ? null : new Schooling(person, current);
        confirmButton.Enabled = schooling is { IsPossible: true };
        DetailNode.DestroyChildren();
        DetailNode.Add(new Section(current?.f_showname ?? "所学何事"));
        if (schooling != null) DetailNode.Add(schooling.Lines.Select(RowOf));
        DetailNode.Add(new Spacer(), new Text(Advice(), Theme.Small, Theme.Faded));
    }

    static HBox RowOf(Schooling.Line line)
    {
        var color = line.IsOpen ? Open : Reached;
        var row = new HBox(16) { new Text($"{line.Name} {line.State}", 38, color) { Wrap = false, MinWidth = 250 } };
        if (line.Share is { } share) row.Add(new ProgressBar(share) { Height = 16, Grow = 1, Fill = Art.BarFill(color) });
        return row;
    }

    string Advice() =>
        current == null ? "点选一门学问，查看此人尚可长进之处。学问右侧的数目，是还可培养的次数。"
        : current.f_qty < 1 ? "须先在府邸的学宫研究此项。"
        : confirmButton.Enabled ? current.f_desc : "此人于这门学问已无可再学。";
}
