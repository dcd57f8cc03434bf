namespace Fenggu.Samples;

/// <summary>Every block of the kit on one tabbed page.</summary>
static class BlockSamples
{
    [Sample("kit/blocks")]
    static void Blocks()
    {
        SampleScene.Open();
        var page = GamePage.instance!.showPage(new Page { Title = "百工图谱" });
        page.Header.Add(new Field("资金", 12800), GameButton.Small("说明", () => { }));
        page.Body.Add(new TabView(("人物", Columns), ("宝物", () => new Text("库中空空。")), ("列传", () => new Text("尚无记载。"))));
    }

    static Node Columns() => new HBox(64) { Align = Align.Start, Children = { Person().Grown(), Figures().Grown(), Controls().Grown() } };

    static VBox Person() => new(Theme.Gap)
    {
        new HBox(Theme.Gap)
        {
            new PortraitFrame(260, 320, new PortraitPicture(PortraitView.HalfLength, new("关羽")).Path),
            new VBox(8) { new Text("关羽", 84) { Face = FontFace.Brush }, new Text("字 云长", 36, Theme.Faded), new Stars(3.5f) }.Grown(),
            new Seal("绝"),
        },
        new Section("身世")
        {
            new Grid(2, 12)
            {
                new Field("势力", new NameLink("刘备", () => { })), new Field("所属", new NameLink()),
                new Field("身份", "太守"), new Field("官职", "荡寇将军"),
            },
        },
        new Section("性格") { new WrapBox(12) { new Chip("忠义", Theme.Vermilion), new Chip("刚烈", Theme.Azure), new Chip("高傲", Theme.Gold) } },
        new HBox(Theme.Gap) { new Seal("建安风骨", 130), new Seal("已阅", 130) },
    };

    static VBox Figures() => new(Theme.Gap)
    {
        new Section("能力") { new StatBar("军事", 94), new StatBar("内政", 63, color: Theme.Ochre), new StatBar("谋略", 72, color: Theme.Azure) },
        new Well { new Field("木材").With(field => field.ShowCost(120, 80)), new Field("体力").With(field => field.ShowChange(40, 100)) },
        new Section("品级")
        {
            new HBox(12) { Enum.GetValues<Rare>().Select(rare => new ItemIcon(128).Show(PictureFolder.Items.PathOf("玉璧"), rare, quantity: 12)) },
            new Text("[em1]人名[/em1]、[em2]告诫[/em2]，[em7]下品[/em7][em8]凡品[/em8][em9]上品[/em9][em10]珍品[/em10][em11]逸品[/em11]。"),
        },
        new WrapBox(12) { M_G_Skill.All.DistinctBy(skill => skill.f_attrtype).Select((skill, index) => Skill(skill, index != 2)) },
    };

    static SkillSprite Skill(M_G_Skill skill, bool isLearned) => new SkillSprite().With(chip => chip.init(skill, isLearned));

    static VBox Controls() => new(Theme.Gap)
    {
        new Section("号令")
        {
            new Grid(2, 20)
            {
                GameButton.Primary("出征", null), new GameButton("书信") { new AlertDot() },
                new GameButton("修建") { Enabled = false }, GameButton.Small("查看详情", null),
            },
        },
        MyToggle.Row(new ToggleInfo(1, [2]), "内政", "军备", "攻略"),
        new AmountSlider(0, 100) { Value = 40 },
        new HBox(Theme.Gap) { new CheckBox("音乐", isOn: true), new CheckBox("音效") },
        new TextField("请输入姓名"),
        new Grid(2, 20) { new Card { Body = { new Text("春耕") }, IsOn = true }, new Card { Body = { new Text("秋狩") } } },
    };
}
