namespace Fenggu.Game;

/// <summary>论点: an argument that a side brings into a debate.</summary>
public abstract class ILunDian(Rare grade, int hitPoints, float force, int interval, int targets, params NengLiValue[] abilities)
{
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

    public string LunDianName { get; set; } = "";

    public string Desc { get; set; } = "";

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

    void Lend(ILunDian other, int sign)
    {
        other.HP += sign * Support.HP;
        other.A += sign * Support.A;
    }
}
