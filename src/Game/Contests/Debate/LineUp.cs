namespace Fenggu.Game;

/// <summary>The arguments that one side brings into a debate, drawn one by one from those its speaker commands.</summary>
public sealed class LineUp(CharacterNengLi speaker)
{
    const int CommonCopies = 5;

    static readonly (string SkillName, Func<CharacterNengLi, ILunDian> Make)[] Learnable =
    [
        ("四面楚歌", speaker => new LD_SiMianChuGe(speaker)),
        ("得陇望蜀", speaker => new LD_DeLongWangShu(speaker)),
        ("绸缪未雨", speaker => new LD_ChouMouWeiYu(speaker)),
        ("投桃报李", speaker => new LD_TouTaoBaoLi(speaker)),
        ("约法三章", speaker => new LD_YueFaSanZhang(speaker)),
        ("曲高和寡", speaker => new LD_QuGaoHeGua(speaker)),
        ("非攻", speaker => new LD_FeiGong(speaker)),
        ("兼爱", speaker => new LD_JianAi(speaker)),
        ("田忌赛马", speaker => new LD_TianJiSaiMa(speaker)),
        ("他山之石", speaker => new LD_TaShanZhiShi(speaker)),
        ("唇亡齿寒", speaker => new LD_ChunHanChiWang(speaker)),
    ];

    readonly List<ILunDian> held = [];
    readonly Stack<ILunDian> withdrawn = [];

    public IReadOnlyList<ILunDian> Arguments => held;

    /// <summary>One of each kind whose skill he has learned.</summary>
    public IEnumerable<ILunDian> Learned => Bound(name => Contestants.Learned(speaker.f_wujiang, name));

    /// <summary>What may be drawn next, each as often as its weight. A learned argument is held only once.</summary>
    public List<ILunDian> GetLunDianList()
    {
        ILunDian[] common =
        [
            new LD_TianShi(speaker) { LunDianName = "天时", Desc = "理论值240·速度↑" },
            new LD_DiLi(speaker) { LunDianName = "地利", Desc = "理论值250·影响力↑" },
            new LD_RenHe(speaker) { LunDianName = "人和", Desc = "理论值300·速度↓" },
        ];
        var fresh = Learned.Where(argument => !held.Exists(other => other.LunDianName == argument.LunDianName));
        return [.. common.Concat(fresh).SelectMany(argument => Enumerable.Repeat(argument, Weight(argument.rare)))];
    }

    /// <summary>What was withdrawn last comes back, so that withdrawing is no way to draw again.</summary>
    public void Draw() => AddLunDian(withdrawn.TryPop(out var back) ? back : RandomA.Pick(GetLunDianList())!);

    /// <summary>Adds an argument of the highest grade, learned or not.</summary>
    public void RandomRetryLunDian()
    {
        if (RandomA.Pick([.. Bound(M_G_Skill.GetEntity).Where(argument => argument.rare == Rare.逸品)]) is { } gift) AddLunDian(gift);
    }

    public void AddLunDian(ILunDian argument)
    {
        foreach (var other in held)
        {
            other.JiaCheng(argument);
            argument.JiaCheng(other);
        }
        held.Add(argument);
    }

    public void Withdraw()
    {
        var last = held[^1];
        held.RemoveAt(held.Count - 1);
        foreach (var other in held)
        {
            other.RemoveJiaCheng(last);
            last.RemoveJiaCheng(other);
        }
        withdrawn.Push(last);
    }

    int Weight(Rare rare) => rare switch
    {
        Rare.下品 => Math.Max(1, CommonCopies - held.Count(argument => argument.rare == Rare.下品)),
        Rare.凡品 => 6,
        Rare.上品 => 7,
        _ => 10,
    };

    IEnumerable<ILunDian> Bound(Func<string, M_G_Skill?> skillOf)
    {
        foreach (var (skillName, make) in Learnable)
        {
            if (skillOf(skillName) is not { } skill) continue;
            var argument = make(speaker);
            argument.LunDianName = skill.f_showname;
            argument.Desc = skill.f_desc.Replace("用于论战的论点。", "");
            yield return argument;
        }
    }
}
