namespace Fenggu.Samples;

/// <summary>The engine's own widgets on one screen.</summary>
static class WidgetSamples
{
    const string Verse = "对酒当歌，人生几何！譬如朝露，去日苦多。<color=#AB4848>慨当以慷</color>，忧思难忘。何以解忧？<b>唯有杜康</b>。<size=56>青青子衿</size>，悠悠我心。";

    [Sample("engine-widgets")]
    static Node Widgets() => new HBox(60)
    {
        Padding = 80,
        Align = Align.Stretch,
        Background = Color.Rgb(0xEADFC4),
        Children = { Texts().Grown(), Controls().Grown(), List() },
    };

    static VBox Texts() => new(30)
    {
        new Text("建安风骨", 140) { Face = FontFace.Brush, Shadow = Color.Black.WithAlpha(0.25f) },
        new Text(Verse),
        new Text("官渡之战 200 年", 64, Color.White) { Outline = Color.Black, Align = Align.Center },
        new Text("字多的时候会自己缩小，直到放得下为止") { Width = 500, Wrap = false, ShrinkToFit = true },
        new Text("月明星稀，乌鹊南飞。绕树三匝，何枝可依？", 52) { Vertical = true, Height = 530 },
    };

    static VBox Controls() => new(36)
    {
        new Tabs(["主角", "势力", "地图"]),
        new HBox(20) { new Button("确定"), new Button("不可用") { Enabled = false }, new Toggle("音乐") { IsOn = true } },
        new TextField("请输入姓名"),
        new TextField { Value = "关云长" },
        new Slider(0, 100, 1) { Value = 35 },
        new ProgressBar(0.7f),
        new Grid(3, 16) { "军事 内政 谋略 文才 武艺".Split(' ').Select(name => new Button(name)) },
        new Node
        {
            new Polyline(Color.Rgb(0x9A2F26), 6) { Points = [new(0, 200), new(200, 40), new(420, 180), new(700, 60)], Dash = 18 },
            new Particles { Rate = 80, Color = Color.Rgb(0xC9822B), Gravity = new(0, 200) }.At(420, 180),
        },
    };

    static RecyclingList<Button> List()
    {
        var list = new RecyclingList<Button>(90, () => new Button(""), gap: 10) { Width = 500, Padding = (0, 0, 30, 0) };
        list.Show(1500, (row, index) => row.Caption = $"第 {index + 1} 行");
        return list;
    }
}
