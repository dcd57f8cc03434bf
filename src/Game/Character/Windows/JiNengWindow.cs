namespace Fenggu.Game;

/// <summary>技能: what a skill does, what it asks for, and whether a person has it.</summary>
[Help("技能")]
public sealed class JiNengWindow : Window
{
    readonly Chip Type = new();
    readonly Text IsLearn = new() { Wrap = false }, Desc = new() { LineSpacing = 1.6f }, Require = new();
    readonly Section requirements = new("习得条件");

    public JiNengWindow()
    {
        requirements.Add(Require);
        Body.Add(new HBox { Type, new Spacer(), IsLearn }, new Well { Desc }, requirements);
    }

    public void Init(M_G_Skill skill, M_S_WuJiang? person, bool isChild = false)
    {
        Title = skill.f_showname;
        Desc.Value = skill.f_desc;
        Type.Show($"{skill.f_attrtype}", SkillSprite.GetColor(skill.f_attrtype));
        (IsLearn.Value, IsLearn.Color) = person?.ShowsSkill(skill, isChild) == true
            ? ("已习得", Color.Bytes(1, 82, 0))
            : (isChild ? "未知" : "未习得", Color.Bytes(82, 4, 0));
        Require.Value = string.Join("\n", skill.Requirements.Select(need => $"{need.Attribute.f_showname}达到{need.f_value}"));
        requirements.Active = !isChild && Require.Value != "";
    }
}
