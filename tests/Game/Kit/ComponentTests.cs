namespace Fenggu.Game.Tests;

public class ComponentTests : KitTest
{
    static T Put<T>(T node) where T : Node => Stage.Current.Layer(1).Add(node);

    [Fact]
    public void A_disabled_option_cannot_be_chosen_and_never_looks_chosen()
    {
        var info = new ToggleInfo(0, [0, 1]);
        Put(MyToggle.Row(info, "甲", "乙", "丙"));
        User.Click("乙");
        Assert.Equal(0, info.GetValue());
        User.Click("丙");
        Assert.Equal(["#969696", "#969696", "#97C3B2"], User.All<MyToggle>().Select(option => option.Background.Tint!.Value.Hex));
    }

    [Fact]
    public void A_speaker_is_named_beside_his_words()
    {
        Put(new Speaker(ZhuJue.I, "别来无恙？"));
        Assert.True(User.Sees(ZhuJue.I.FullName()));
    }

    [Theory, InlineData(Rare.下品), InlineData(Rare.凡品), InlineData(Rare.上品), InlineData(Rare.珍品), InlineData(Rare.逸品)]
    public void A_name_in_the_colour_of_its_grade_can_be_read_on_paper(Rare grade)
    {
        static float Light(Color color) => MathF.Pow(Oklch.Of(color).Lightness, 3) + 0.05f;
        var ink = Marks.Inks.GetValueOrDefault(grade.DarkColor(), grade.DarkColor());
        Assert.True(Light(Theme.Paper) / Light(Pigment.Of(ink)) > 4);
    }

    [Theory]
    [InlineData(true, false, "bccc")]
    [InlineData(true, true, "bcab")]
    [InlineData(false, true, "cbac")]
    [InlineData(false, false, "aaaa")]
    public void An_animation_loops_or_stops_at_its_end(bool forward, bool loop, string frames)
    {
        var animation = Put(new UITextureAnim(["a", "b", "c"]) { Loop = loop });
        if (forward) animation.Play();
        else animation.PlayReverse();
        foreach (var frame in frames)
        {
            User.Advance(0.06f);
            Assert.Equal($"{frame}", animation.Path);
        }
        Assert.Equal(loop, animation.IsPlaying);
    }

    [Fact]
    public void A_window_text_addresses_the_player()
    {
        var text = Put(new CommonWindowTalk("[var=chenghu]，[var=chenghu]！[var=zhujuecity]有变。"));
        User.Advance(0);
        Assert.Equal("将军，将军！新野有变。", text.Value);
    }

    [Fact]
    public void Habits_order_and_remove_nodes()
    {
        Node low = new Node().At(0, 90), high = new Node().At(0, 10).SelfDestruct(0), brief = new Node().At(0, 50).SelfDestruct(1);
        var field = new Node { low, high, brief }.FlagSprites();
        var cover = new Node().KeepBottom();
        var scene = Put(new Node { cover, field });
        User.Advance(0.5f);
        Assert.Equal<Node>([field, high, brief, low, cover], scene.Descendants(), ReferenceEqualityComparer.Instance);
        User.Advance(5);
        Assert.Equal<Node>([high, low], field.Children, ReferenceEqualityComparer.Instance);
    }

    [Fact]
    public void A_chip_is_lit_when_anybody_has_learned_the_skill_and_a_childs_once_it_shows()
    {
        var skill = M_G_Skill.FindEntity(row => row.f_attrtype == MissionAttr.文才)!;
        var other = General("乙");
        var chip = new SkillSprite();
        bool IsLit() => chip.Background.Tint == Pigment.Deep(Color.Bytes(83, 149, 231));
        var row = M_S_Skill.NewEntity();
        row.f_wujiang = other;
        row.f_skill = skill;
        row.f_islearn = true;
        var growth = M_S_ChildSkill.NewEntity();
        growth.f_child = other;
        growth.f_skill = skill;
        growth.f_islearn = true;

        chip.init(skill, Player);
        Assert.False(IsLit());
        chip.init(skill, Player, null, other);
        Assert.True(IsLit());
        chip.init(skill, other, zisi: true);
        Assert.False(IsLit());
        growth.f_isshow = true;
        chip.init(skill, other, zisi: true);
        Assert.True(IsLit());

        chip.SetNull();
        chip.OnClick();
        Assert.False(IsLit() || GameWindow.isShowing() || GameResult.Lines.Count > 0);
    }
}
