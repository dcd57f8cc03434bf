namespace Fenggu.Game;

/// <summary>请教: the skills that a friend can teach, with what each asks and how long it takes.</summary>
[Help("技能")]
public sealed class QingJiaoWindow : Window
{
    /// <summary>It outlives the window: the teacher names the skill afterwards.</summary>
    static readonly PerLife<M_S_Skill> chosen = new();

    readonly Speaker speaker = new();
    readonly ScrollViewContentVertical<QingJiaoOption> scrollView = new(MultipleScrollOption.RowHeight);
    readonly Well detailNode = new Well(14).Sized(width: 900).Padded(36);
    readonly GameButton confirmButton;
    M_S_WuJiang _WuJiang = null!;

    public QingJiaoWindow() : base(Wide, Tall)
    {
        Title = "请教";
        var offer = new VBox(Theme.Gap) { speaker, scrollView };
        Body.Add(new HBox(32) { Align = Align.Stretch, Grow = 1, Children = { offer.Grown(), detailNode } });
        confirmButton = Buttons.Add("学习", confirm);
        Buttons.Add("取消", Close);
    }

    public static bool isCanLearn(M_S_Skill row) => Teaching.IsReadyFor(row.f_skill);

    public static bool isCurrentSkill(M_S_Skill row) => row == chosen.Value;

    public static string GetLearnSkillName() => chosen.Value?.f_skill.f_showname ?? "";

    public void init(M_S_WuJiang teacher)
    {
        _WuJiang = teacher;
        chosen.Value = null;
        confirmButton.Enabled = false;
        speaker.Show(teacher, "我现在能教你的有这些...");
        var skills = Teaching.Offer(teacher).OrderByDescending(isCanLearn).ToList();
        scrollView.init(skills.Count, (index, row) => row.init(skills[index], index, selectSkill));
        detailNode.Add(new Text("一份束脩，可学一门技艺。\n请从左边挑选。", 36, Theme.Faded)
        {
            Align = Align.Center, Grow = 1, VerticalAlign = Align.Center,
        });
    }

    public void selectSkill(M_S_Skill row)
    {
        var skill = row.f_skill;
        chosen.Value = row;
        confirmButton.Enabled = isCanLearn(row);
        detailNode.DestroyChildren();
        detailNode.Add(
            new HBox(20)
            {
                new Picture(M_G_Attribute.Main(skill.f_attrtype).IconSprite(), 120, 120),
                new Text(skill.f_showname, 72, Theme.Oxblood) { Face = FontFace.Brush, Grow = 1 },
                new Chip($"{skill.f_attrtype}", SkillSprite.GetColor(skill.f_attrtype)),
            },
            new Text(skill.f_desc, 36) { Grow = 1, ShrinkToFit = true },
            new Section("条件") { skill.Requirements.Select(Requirement) },
            new Section("时日") { new Text(DayWords.Taking(skill.f_learnday)) });
    }

    public void confirm()
    {
        var skill = chosen.Value!.f_skill;
        Close();
        if (Readiness.IsOutOfDays()) GameDialogue.StopConversation();
        else if (!Readiness.IsTooIll()) Study(_WuJiang, skill);
    }

    static void Study(M_S_WuJiang teacher, M_G_Skill skill)
    {
        GameDialogue.StopConversation();
        Teaching.Learn(teacher, skill);
        GameResult.ShowProgress("学习中...", () =>
        {
            SE.OK2.Play();
            GameResult.Say($"学会了「{skill.f_showname}」", ResultType.GOOD);
            GameDialogue.ContinueConversation("qingjiaoback");
        });
    }

    static Node Requirement(M_G_SkillAttr need)
    {
        var words = $"{need.Attribute.f_showname}达到{need.f_value}";
        var own = need.Attribute.In(ZhuJue.NengLi);
        var isMet = own >= need.f_value;
        var label = isMet ? words.Colored(Theme.Ink) : $"<color=#520400>{words}</color>";
        var progress = new StatBar(label, color: isMet ? Theme.Jade : Theme.Vermilion);
        progress.Show(own, need.f_value, $"现有 {own}");
        return progress;
    }
}
