namespace Fenggu.Game;

/// <summary>The skills tab: the five groups with their counts, beside all skills of the open one.</summary>
public sealed class CharacterSkill : HBox
{
    readonly M_S_WuJiang person;
    readonly bool _ZiSi;
    readonly Grid badges = new(2, Theme.Gap) { RowGap = 26 };

    public CharacterSkill(M_S_WuJiang person, bool isChild) : base(Theme.Gap)
    {
        this.person = person;
        _ZiSi = isChild;
        Align = Align.Stretch;
        var headers = Enum.GetValues<MissionAttr>().Select(attr => new CharacterSkillOption(attr, person, isChild));
        var groups = new Tabs(headers, index => ShowSkills((MissionAttr)index), vertical: true) { Width = 300, Align = Align.Stretch };
        Add(groups, new ScrollView { Grow = 1, Background = Art.Well, Padding = (36, 30), Children = { badges } });
        ShowSkills(MissionAttr.军事);
    }

    void ShowSkills(MissionAttr attr)
    {
        badges.DestroyChildren();
        badges.Add(M_G_Skill.FindEntities(skill => skill.f_attrtype == attr).Select(Entry));
    }

    HBox Entry(M_G_Skill skill)
    {
        var badge = new SkillSprite { Width = 220 }.With(badge => badge.init(skill, person, _ZiSi));
        var motto = new Text(skill.f_desc.Split('。')[0], Theme.Small, person.ShowsSkill(skill, _ZiSi) ? Theme.Ink : Theme.Faded);
        return new(18) { badge, motto.Grown().With(text => text.LineSpacing = 1.2f) };
    }
}
