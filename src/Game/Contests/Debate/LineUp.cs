namespace Fenggu.Game;

/// <summary>The arguments that one side brings into a debate, drawn one by one from those its speaker commands.</summary>
public sealed class LineUp(CharacterNengLi speaker)
{
    static readonly Action<M_S_WuJiang, List<ILunDian>, List<ILunDian>>[] Kinds =
    [
        LD_TianShi.AddObjects, LD_DiLi.AddObjects, LD_RenHe.AddObjects, LD_SiMianChuGe.AddObjects,
        LD_DeLongWangShu.AddObjects, LD_ChouMouWeiYu.AddObjects, LD_TouTaoBaoLi.AddObjects, LD_YueFaSanZhang.AddObjects,
        LD_QuGaoHeGua.AddObjects, LD_FeiGong.AddObjects, LD_JianAi.AddObjects, LD_TianJiSaiMa.AddObjects,
        LD_TaShanZhiShi.AddObjects, LD_ChunHanChiWang.AddObjects,
    ];

    readonly List<ILunDian> held = [];
    readonly Stack<ILunDian> withdrawn = [];

    public IReadOnlyList<ILunDian> Arguments => held;

    /// <summary>One of each kind whose skill he has learned.</summary>
    public IEnumerable<ILunDian> Learned => GetLunDianList(speaker.f_wujiang, []).Distinct().Where(argument => argument.rare != Rare.下品);

    /// <summary>What a speaker who holds these arguments may draw next, each as often as its weight.</summary>
    public static List<ILunDian> GetLunDianList(M_S_WuJiang wuJiang, List<ILunDian> currentList)
    {
        List<ILunDian> list = [];
        foreach (var addObjects in Kinds) addObjects(wuJiang, currentList, list);
        return list;
    }

    public List<ILunDian> Candidates() => GetLunDianList(speaker.f_wujiang, held);

    /// <summary>What was withdrawn last comes back, so that withdrawing is no way to draw again.</summary>
    public void RandomLunDian() => AddLunDian(withdrawn.TryPop(out var back) ? back : RandomA.One(Candidates()));

    /// <summary>Adds an argument of the highest grade, learned or not.</summary>
    public void RandomRetryLunDian()
    {
        List<(string SkillName, ILunDian Argument)> best =
        [
            (LD_TianJiSaiMa._SkillName, new LD_TianJiSaiMa(speaker)),
            (LD_TaShanZhiShi._SkillName, new LD_TaShanZhiShi(speaker)),
            (LD_ChunHanChiWang._SkillName, new LD_ChunHanChiWang(speaker)),
        ];
        var (skillName, gift) = RandomA.Take(best);
        if (M_G_Skill.GetEntity(skillName) is { } skill) AddLunDian(gift.Of(skill));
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
}
