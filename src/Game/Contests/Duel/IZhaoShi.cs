namespace Fenggu.Game;

/// <summary>招式: a move in a duel, with the numbers it has in one fighter's hands.</summary>
public abstract class IZhaoShi
{
    readonly DanTiaoWj fighter;
    readonly CharacterNengLi nengLi;

    /// <param name="abilities">Those the move draws on.</param>
    protected IZhaoShi(DanTiaoWj fighter, CharacterNengLi nengLi, Rare rare, params NengLiValue[] abilities)
    {
        this.fighter = fighter;
        this.nengLi = nengLi;
        this.rare = rare;
        Mastery = (float)abilities.Sum(ability => ability.total) / abilities.Length + fighter.tiaozheng;
        A = Attack(0);
        D = Defence(0);
    }

    /// <summary>Attack, set against the other's defence.</summary>
    public float A { get; protected init; }

    public float D { get; protected init; }

    /// <summary>命中: added to the chance to hit.</summary>
    public float M { get; protected init; }

    /// <summary>回避: taken from the other's chance to hit.</summary>
    public float H { get; protected init; }

    /// <summary>怒: scales the rage he gains under attack.</summary>
    public float N { get; protected init; } = 1;

    /// <summary>暴击: scales a critical blow.</summary>
    public float B { get; protected init; } = 1;

    public string ZhaoShiName { get; private set; } = "";

    public Rare rare { get; }

    protected float Critical => GetBaoJi(Mastery);

    float Mastery { get; }

    int WuYi => nengLi.f_r_wuyi.total + fighter.tiaozheng;

    public static float GetAD(int wuyi, int zhuangbei, float attr, float jiacheng) =>
        (wuyi * 4.5f + zhuangbei) / 7.5f + attr * jiacheng * 0.4f;

    public static float GetJL(float attr, float jiacheng) =>
        jiacheng > 0 ? (attr * 0.0015f + 0.075f) * jiacheng : -((0.225f - attr * 0.0015f) * jiacheng);

    public static float GetBaoJi(float attr) => attr * 0.0125f + 1.2f;

    /// <summary>The liking of a stance for the moves that press forward, and for those that wait.</summary>
    protected static int Pressing(Stance s) => s.X(3, 2, 2, 1, 1) + s.Y(2, 1, 0);

    protected static int Waiting(Stance s) => s.X(1, 1, 2, 2, 3) + s.Y(0, 1, 2);

    /// <param name="weight">How often he chooses it, against his other moves.</param>
    protected void Add(string name, List<IZhaoShi> list, int weight)
    {
        ZhaoShiName = name;
        list.AddRange(Enumerable.Repeat(this, weight));
    }

    protected void AddIfLearned(string skillName, List<IZhaoShi> list, int weight)
    {
        if (Contestants.Learned(fighter.WuJiang, skillName) is { } skill) Add(skill.f_showname, list, weight);
    }

    protected float Attack(float share) => GetAD(WuYi, nengLi.f_gongjili, Mastery, share);

    protected float Defence(float share) => GetAD(WuYi, nengLi.f_fangyuli, Mastery, share);

    protected float Chance(float share) => GetJL(Mastery, share);
}
