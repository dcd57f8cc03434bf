namespace Fenggu.Game;

/// <summary>培养: what one point of the academy does for one general. It goes by what he can do in health.</summary>
public sealed class Schooling(M_S_WuJiang pupil, M_S_XueGongNengLi item)
{
    const int RatingPoints = 3, SubAbilityPoints = 20;

    /// <summary>Something that the item teaches, and how far he is with it.</summary>
    public readonly record struct Line(string Name, string State, bool IsOpen, float? Share = null);

    public List<Line> Lines => item.f_type switch
    {
        XueGongNengLiType.能力 => [.. M_G_Attribute.Subs(item.f_nengli).Prepend(Rating).Select(LineOf)],
        XueGongNengLiType.技能 => Skills.ConvertAll(skill => LineOf(skill.f_showname, pupil.HasSkill(skill))),
        _ => [LineOf(Formation.f_showname, Research.HasZhenXing(pupil, Formation))],
    };

    public bool IsPossible => item.f_qty > 0 && Lines.Exists(line => line.IsOpen);

    M_G_Attribute Rating => M_G_Attribute.Main(item.f_nengli);

    M_G_ZhenXing Formation => item.Formation()!;

    List<M_G_Skill> Skills => M_G_Skill.FindEntities(skill => skill.f_lv == item.f_skilllv && skill.f_attrtype == item.f_nengli);

    /// <returns>What he has gained, a line each.</returns>
    public List<string> Give()
    {
        if (!IsPossible) return [];
        item.f_qty--;
        pupil.f_peiyang_times++;
        List<string> gains = item.f_type switch
        {
            XueGongNengLiType.能力 => RaiseAbilities(),
            XueGongNengLiType.技能 => ["学会了" + TeachSkill().BanKuoHao()],
            _ => ["学会了" + TeachFormation().BanKuoHao()],
        };
        DB.Save();
        return gains;
    }

    static Line LineOf(string name, bool isLearned) => new(name, isLearned ? "○" : "×", !isLearned);

    Line LineOf(M_G_Attribute ability) =>
        new(ability.f_showname, $"{pupil.Ability(ability)}/{Cap(ability)}", Room(ability) > 0,
            (float)pupil.Ability(ability) / Cap(ability));

    int Cap(M_G_Attribute ability) => item.f_max[ability.f_ismain ? 0 : 1];

    int Room(M_G_Attribute ability) => Math.Max(0, Cap(ability) - pupil.Ability(ability));

    /// <summary>The further a sub-ability is from its cap, the more of the points fall to it.</summary>
    List<string> RaiseAbilities()
    {
        var subs = M_G_Attribute.Subs(item.f_nengli);
        var tickets = subs.SelectMany(sub => Enumerable.Repeat(sub, Math.Min(Room(sub), SubAbilityPoints))).ToList();
        var drawn = tickets.RandomSequence().Take(SubAbilityPoints).ToList();
        var gains = subs.Select(sub => (Ability: sub, Points: drawn.Count(ticket => ticket == sub)))
            .Prepend((Ability: Rating, Points: Math.Min(RatingPoints, Room(Rating)))).Where(gain => gain.Points > 0).ToList();
        foreach (var (ability, points) in gains)
            (ability.f_ismain ? (Row)pupil : pupil.NengLiRow()!).Set(ability.f_dbname, pupil.Ability(ability) + points);
        return gains.ConvertAll(gain => $"{gain.Ability.f_showname}+{gain.Points}");
    }

    string TeachSkill()
    {
        var skill = RandomA.One(Skills.FindAll(skill => !pupil.HasSkill(skill)));
        (pupil.Skills().Find(row => row.f_skill == skill) ?? M_S_Skill.Create(pupil, skill, isLearned: true)).f_islearn = true;
        return skill.f_showname;
    }

    string TeachFormation()
    {
        pupil.NengLiRow()!.Set(Formation.f_dbname, true);
        return Formation.f_showname;
    }
}
