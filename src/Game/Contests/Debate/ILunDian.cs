namespace Fenggu.Game;

/// <summary>论点: an argument that a side brings into a debate.</summary>
public abstract class ILunDian(Rare grade, int hitPoints, float force, int interval, int targets, params NengLiValue[] abilities)
{
    const int CommonCopies = 5;

    /// <summary>理论值: what it can take before it breaks.</summary>
    public int HP { get; private set; } = hitPoints;

    /// <summary>影响力: its force.</summary>
    public float A { get; private set; } = force;

    /// <summary>It acts in every so-manieth round.</summary>
    public int S => interval;

    /// <summary>How many it attacks at once.</summary>
    public int Q => targets;

    /// <summary>The speaker's command of the fields it draws on.</summary>
    public float V { get; } = (float)abilities.Sum(ability => ability.total) / abilities.Length;

    public Rare rare => grade;

    public string LunDianName { get; private set; } = "";

    public string Desc { get; private set; } = "";

    /// <summary>What it lends to each other argument of its side.</summary>
    protected virtual (int HP, float A) Support => default;

    public void JiaCheng(ILunDian otherLunDian) => Lend(otherLunDian, 1);

    public void RemoveJiaCheng(ILunDian otherLunDian) => Lend(otherLunDian, -1);

    /// <summary>What one hit does, in a speaker's mouth and in his form of the day.</summary>
    public int Damage(CharacterNengLi speaker, int form)
    {
        var learning = Math.Max(0, ((speaker.f_r_wencai.total + form) * 4.5f + speaker.f_xuewen) / 7.5f);
        return Mathf.RoundToInt(A * ((learning + Math.Max(0, V + form) * 0.4f) / 100 * 10 + 1));
    }

    /// <summary>Takes its name and its description from a skill.</summary>
    public ILunDian Of(M_G_Skill skill)
    {
        LunDianName = skill.f_showname;
        Desc = skill.f_desc.Replace("用于论战的论点。", "");
        return this;
    }

    /// <summary>The more common arguments a side holds, the less likely is another.</summary>
    protected static void AddCommon(ILunDian argument, string name, string desc, List<ILunDian> held, List<ILunDian> list)
    {
        argument.LunDianName = name;
        argument.Desc = desc;
        list.AddRange(Enumerable.Repeat(argument, Math.Max(1, CommonCopies - held.Count(other => other.rare == Rare.下品))));
    }

    /// <summary>A learned argument is held only once. The higher its grade, the likelier it is drawn.</summary>
    protected static void AddIfLearned(
        M_S_WuJiang speaker, string skillName, Func<CharacterNengLi, ILunDian> make, List<ILunDian> held, List<ILunDian> list)
    {
        if (Contestants.Learned(speaker, skillName) is not { } skill || held.Exists(other => other.LunDianName == skill.f_showname)) return;
        var argument = make(speaker.GetNengLi()).Of(skill);
        list.AddRange(Enumerable.Repeat(argument, argument.rare switch { Rare.凡品 => 6, Rare.上品 => 7, _ => 10 }));
    }

    void Lend(ILunDian other, int sign)
    {
        other.HP += sign * Support.HP;
        other.A += sign * Support.A;
    }
}
