namespace Fenggu.Game;

/// <summary>The best of a person in one column: his strongest sub-abilities, his highest skills and his finest items.</summary>
public sealed class CharacterGlance : VBox
{
    const int Strengths = 3, Skills = 9, Items = 5;

    public CharacterGlance(M_S_WuJiang person, bool isChild) : base(gap: 30)
    {
        Add(StrengthsOf(person, isChild), SkillsOf(person, isChild));
        if (!isChild) Add(ItemsOf(person));
    }

    static Section StrengthsOf(M_S_WuJiang person, bool isChild)
    {
        var best = M_G_Attribute.SubAbilities
            .Select(ability => (ability, person.Figure(ability, isChild).Amount))
            .Where(entry => entry.Amount > 0).OrderByDescending(entry => entry.Amount).Take(Strengths)
            .Select(entry => new StatBar(entry.ability.f_showname, entry.Amount, color: ColorOf(entry.ability))).ToList();
        return new("所长", 6) { best.Count == 0 ? Nothing("未知") : new VBox(8) { best } };
    }

    static Section SkillsOf(M_S_WuJiang person, bool isChild)
    {
        var learned = M_G_Skill.FindEntities(skill => person.ShowsSkill(skill, isChild));
        var badges = learned.OrderByDescending(skill => skill.f_lv).Take(Skills).OrderBy(skill => skill.f_attrtype)
            .Select(skill => new SkillSprite().With(badge => badge.init(skill, person, isChild)));
        return Counted("所学", learned.Count, new Grid(3, 10) { Children = { badges } }, "尚未习得技能");
    }

    static Section ItemsOf(M_S_WuJiang person)
    {
        var items = person.Items();
        var icons = items.OrderByDescending(item => item.f_baowu.f_rare).Take(Items).Select(ItemButton);
        return Counted("随身", items.Count, new HBox(14) { icons }, "身无长物");
    }

    static Color ColorOf(M_G_Attribute ability) => Color.Lerp(SkillSprite.GetColor(ability.f_type), Theme.Ink, 0.2f);

    static Button ItemButton(M_S_BaoWu item) => new(() => CharacterBaoWu.selectBaoWu(item))
    {
        AccessibleName = item.f_showname, Children = { new ItemIcon(116).Show(item.f_baowu) },
    };

    static Section Counted(string heading, int count, Node content, string whenEmpty)
    {
        var section = new Section(heading, 6) { count == 0 ? Nothing(whenEmpty) : content };
        if (count > 0) section.Head.Add(new Text($"共 {count}", Theme.Small, Theme.Faded) { Wrap = false });
        return section;
    }

    static Node Nothing(string text) => new Well { new Text(text, 36, Theme.Faded) { Align = Align.Center } };
}
