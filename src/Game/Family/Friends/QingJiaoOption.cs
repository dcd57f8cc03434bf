namespace Fenggu.Game;

/// <summary>A skill that the teacher has, and whether the player is ready for it.</summary>
public sealed class QingJiaoOption : MultipleScrollOption
{
    readonly Picture emblem;
    readonly Text typeLabel = new("", Theme.Small, Theme.Faded) { Wrap = false, Width = 160 };
    readonly Text canLearn = new("", 36) { Wrap = false };

    public QingJiaoOption()
    {
        emblem = Lead(new Picture(null, 68, 68));
        Add(new HBox { typeLabel, canLearn }.Anchored(Anchor.Right, -100, 0));
    }

    public M_S_Skill? _Skill { get; private set; }

    protected override bool IsSelected => _Skill != null && QingJiaoWindow.isCurrentSkill(_Skill);

    public void init(M_S_Skill row, int index, Action<M_S_Skill> chosen)
    {
        var skill = row.f_skill;
        _Skill = row;
        emblem.Path = M_G_Attribute.Main(skill.f_attrtype).IconSprite();
        typeLabel.Value = $"{skill.f_attrtype}";
        canLearn.Value = QingJiaoWindow.isCanLearn(row) ? "可以学习".Colored(Color.Bytes(1, 82, 0)) : "能力不足".Colored(Color.Bytes(82, 4, 0));
        Bind(index, skill.f_showname, () => chosen(row));
    }
}
