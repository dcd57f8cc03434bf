namespace Fenggu.Game;

/// <summary>送礼: picks one of the player's things for a general. The mark stays on it, and the talk hands it over.</summary>
[Help("宝物")]
public sealed class SongLiWindow : Window
{
    /// <summary>喜爱: how welcome a gift is.</summary>
    public enum XiAiLevel { 任务物品 = 0, 个人喜好 = 1, 职业喜好 = 2, 不喜欢 = 3 }

    static readonly (string Marker, string Meaning, Color Color)[] Likings =
        [("◎", "正是所求", Theme.Vermilion), ("○", "心爱之物", Theme.Jade), ("△", "合用之物", Theme.Azure), ("", "聊表心意", Theme.Faded)];

    readonly ScrollViewContentVertical<SongLiOption> scrollView = new(104);
    readonly Text hint = new("", 36);
    readonly Well detailNode = new Well().Sized(width: 720).Padded(36);
    readonly GameButton confirmButton;
    List<M_S_BaoWu> _baowus = [];
    Func<M_S_BaoWu, XiAiLevel> liking = _ => XiAiLevel.不喜欢;

    public SongLiWindow() : base(Wide, Tall)
    {
        Title = "赠礼";
        Body.Add(hint, new HBox(32) { Align = Align.Stretch, Grow = 1, Children = { scrollView, detailNode } });
        confirmButton = Buttons.Add("赠送", Confirm);
        Buttons.Add("取消", Cancel);
    }

    public static Rare GetLiWuRare(M_S_WuJiang person) => person.GetLiWuRare();

    public void Init(M_S_WuJiang person)
    {
        hint.Value = Tastes(person.FullName(), GetLiWuRare(person), [.. person.Likes()], person.f_wj_zhiye);
        scrollView.EmptyText = "行囊中没有可赠之物，不妨去商人那里看看";
        liking = item => Gifts.Liking(person, item);
        List(Gifts.Giftable.OrderBy(liking).ThenBy(item => item.f_baowu.f_rare));
    }

    /// <summary>The gift that a teacher expects.</summary>
    public void Init(Rare rare, List<ItemType> itemTypes, ZhiYe zhiYe)
    {
        hint.Value = Tastes("这位师长", rare, itemTypes, zhiYe);
        scrollView.EmptyText = $"行囊中没有{Gifts.AtLeast(rare)}的礼物，不妨去各城的商人那里看看";
        liking = item => Gifts.Liking(item, rare, itemTypes, zhiYe);
        List(Gifts.Giftable.Where(item => item.f_baowu.f_rare >= rare).OrderBy(item => item.f_baowu.f_rare));
    }

    /// <summary>The weapon that a future companion wishes for.</summary>
    public void Init(M_S_ShengChanTuZhi tuZhi)
    {
        hint.Value = $"对方所求的是{tuZhi.f_showname.DarkRareColorText(tuZhi.f_rare)}。";
        scrollView.EmptyText = "尚未取得此物，可请工匠锻造";
        liking = _ => XiAiLevel.任务物品;
        List(Gifts.Giftable.Where(item => tuZhi.f_chanchu.Contains(item.f_baowu)).OrderBy(item => item.f_baowu.f_rare));
    }

    public string GetXiAi(M_S_BaoWu item) => Likings[(int)liking(item)].Marker;

    public void selectBaoWu(M_S_BaoWu item)
    {
        resetSelected();
        item.f_selected = true;
        confirmButton.Enabled = true;
        ShowDetail(item);
    }

    public void Confirm()
    {
        Close();
        GameDialogue.ContinueConversation("songliback");
    }

    public void Cancel()
    {
        resetSelected();
        Confirm();
    }

    protected override void Back() => Cancel();

    static void resetSelected() => Gifts.Giftable.ForEach(item => item.f_selected = false);

    static string Tastes(string who, Rare rare, List<ItemType> loved, ZhiYe career) =>
        $"{who.Colored(Theme.Azure)}只看得上{Gifts.AtLeast(rare).DarkRareColorText(rare)}的礼物。　"
        + (loved.Count == 0 ? "" : $"{"○ 心爱".Colored(Theme.Jade)}：{string.Join(" · ", loved)}　　")
        + $"{"△ 合用".Colored(Theme.Azure)}：{Gifts.Useful(career)}";

    void List(IEnumerable<M_S_BaoWu> items)
    {
        resetSelected();
        _baowus = [.. items];
        confirmButton.Enabled = false;
        scrollView.init(_baowus.Count, initOption);
        detailNode.Active = _baowus.Count > 0;
        detailNode.Add(new Text("礼轻礼重，贵在投其所好。\n请从左边挑选一件。", 36, Theme.Faded)
        {
            Align = Align.Center, Grow = 1, VerticalAlign = Align.Center,
        });
    }

    void initOption(int index, SongLiOption row)
    {
        var item = _baowus[index];
        var (_, meaning, color) = Likings[(int)liking(item)];
        row.init(item, index, $"{GetXiAi(item)} {meaning}".Colored(color), selectBaoWu);
    }

    void ShowDetail(M_S_BaoWu item)
    {
        static Text Centred(string words, float size, Color color) =>
            new(words, size, color) { Align = Align.Center, Active = words != "" };
        var model = item.f_baowu;
        detailNode.DestroyChildren();
        detailNode.Add(
            new ItemIcon(220) { AlignSelf = Align.Center }.Show(model),
            Centred(item.f_showname, Theme.Large, model.f_rare.NameColor()),
            Centred($"{model.f_rare} · {model.f_itemtype}", Theme.Small, Theme.Faded),
            Centred(item.StatsText(), Theme.Small, Theme.Ink),
            Centred(item.EffectsText(), Theme.Small, Theme.Ink),
            new Divider(),
            new Text(item.f_desc == "" ? model.f_desc : item.f_desc, 36) { Grow = 1, ShrinkToFit = true });
    }
}
