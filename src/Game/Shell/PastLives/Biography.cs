namespace Fenggu.Game;

/// <summary>A life looked back on: person and score, and the chronicle, which rolls by until the player scrolls it.</summary>
public sealed class Biography : HBox
{
    const float LineHeight = 68;

    readonly PortraitFrame TouXiang = new(440);
    readonly Text NameText = Centred(96, Theme.Ink), GuanZhiText = Centred(Theme.Body, Theme.Oxblood);
    readonly Text XiangNianText = Centred(Theme.Body, Theme.Faded);
    readonly Text pointText = new("", 76, Theme.Vermilion) { Bold = true, LineSpacing = 1.1f };
    readonly Text epitaph = new("", 44) { Active = false, Margin = (12, 4) };
    readonly Stars stars = new(size: 68);
    readonly RecyclingList<QingBaoLifeOption> LifeScrollView = new(LineHeight, () => new());
    readonly GameOverLife slowScroll;
    List<HistoryLife> lines = [];
    History shown = new();

    public Biography() : base(gap: 72)
    {
        Align = Align.Stretch;
        NameText.Face = FontFace.Brush;
        var score = new HBox(24) { Justify = Align.Center, Margin = (0, 16, 0, 0), Children = { stars, pointText } };
        var person = new VBox(8) { TouXiang.Aligned(Align.Center), NameText, GuanZhiText, XiangNianText, score };
        person.Width = 700;
        person.Justify = Align.Center;
        Add(person, new Section("生平") { epitaph, new Well { LifeScrollView.Grown() }.Grown() }.Grown());
        slowScroll = new(LifeScrollView);
        Watch(Follow);
    }

    /// <summary>The left side shows the person as he was at the line being read.</summary>
    public bool FollowsChronicle { get; init; }

    public void Show(History life)
    {
        shown = life;
        ShowEnd();
        stars.Lit = life.point / 2;
        pointText.Value = LifeScore.Text(life.point);
        lines = life.lives;
        LifeScrollView.Show(lines, (row, line) => row.Init3(line));
        slowScroll.Roll();
    }

    public void ShowEpitaph(string words)
    {
        epitaph.Value = words;
        epitaph.Active = true;
    }

    /// <summary>Lines that speak of nobody change nothing.</summary>
    public void changeTouXiang(HistoryLife? line)
    {
        if (line is not { touxiang: not "", xingming: not "" }) return;
        ShowPerson(line.touxiang, line.xingming, line.guanwei, line.old);
        XiangNianText.Value = $"{line.old} 岁";
    }

    void ShowPerson(string portrait, string name, string office, int age)
    {
        TouXiang.Path = portrait == "" ? null : new PortraitPicture(PortraitView.Head, new(portrait, age)).Path;
        NameText.Value = name;
        GuanZhiText.Value = $"【 {(office == "" ? "布衣" : office)} 】";
    }

    void Follow()
    {
        if (!FollowsChronicle || lines.Count == 0) return;
        if (LifeScrollView.Offset >= LifeScrollView.MaxOffset) ShowEnd();
        else changeTouXiang(lines.ElementAtOrDefault((int)(LifeScrollView.Offset / LineHeight) + 1));
    }

    /// <summary>Where the chronicle's last line is in view, he is shown as he died.</summary>
    void ShowEnd()
    {
        ShowPerson(shown.touxiang, shown.xing + shown.ming, shown.guanzhi, shown.old);
        XiangNianText.Value = $"享年 {shown.old} 岁";
    }

    static Text Centred(float size, Color color) => new("", size, color) { Align = Align.Center, Wrap = false, ShrinkToFit = true };
}
