namespace Fenggu.Game;

// 培养: the three plans that a child is offered, and carrying one out.
public static partial class JiaZu
{
    const int DrawsAPlan = 5, ClosestHosts = 15;

    static readonly PeiYangType[] PlanBag =
    [
        PeiYangType.自由, PeiYangType.钻研, PeiYangType.名师, PeiYangType.游历, PeiYangType.拜访,
        PeiYangType.自由, PeiYangType.钻研, PeiYangType.游历, PeiYangType.拜访, PeiYangType.钻研,
    ];

    public static (PeiYangType Type, string Param)[] Plans(M_S_JiaZu zisi) =>
    [
        (zisi.f_peiyang1_type, zisi.f_peiyang1_param), (zisi.f_peiyang2_type, zisi.f_peiyang2_param),
        (zisi.f_peiyang3_type, zisi.f_peiyang3_param),
    ];

    /// <summary>Three plans of different kinds. A visit is among them only where the player has a friend to send the child to.</summary>
    public static void RandomPeiYang(M_S_JiaZu zisi)
    {
        var hosts = M_S_WuJiang.All.Where(person => person.IsGeneralInPlay() && person.f_qinmi > 0)
            .OrderByDescending(person => person.f_qinmi).Take(ClosestHosts).ToList();
        var bag = PlanBag.Where(type => type != PeiYangType.拜访 || hosts.Count > 0).ToList();
        (PeiYangType, string) Draw()
        {
            var type = RandomA.One(bag);
            bag.RemoveAll(other => other == type);
            return (type, type switch
            {
                PeiYangType.钻研 => RandomA.One(M_G_Attribute.Ratings).f_name,
                PeiYangType.拜访 => RandomA.One(hosts).f_name,
                _ => "",
            });
        }
        (zisi.f_peiyang1_type, zisi.f_peiyang1_param) = Draw();
        (zisi.f_peiyang2_type, zisi.f_peiyang2_param) = Draw();
        (zisi.f_peiyang3_type, zisi.f_peiyang3_param) = Draw();
    }

    /// <summary>False for a plan that was never drawn, and for a visit to one who has died since.</summary>
    public static bool CanBeFollowed(PeiYangType type, string param) =>
        type != PeiYangType.无 && (type != PeiYangType.拜访 || M_S_WuJiang.GetEntity(param)?.IsGeneralInPlay() == true);

    /// <summary>Spends one of the child's raisings on a plan.</summary>
    public static List<PeiYangResult> PeiYang(M_S_JiaZu zisi, PeiYangType type, string param)
    {
        var bag = DrawsOf(type).SelectMany((count, kind) => Enumerable.Repeat((PeiYangResultType)kind, count)).ToList();
        List<PeiYangResult> results = [];
        for (var draws = 0; draws < DrawsAPlan; draws++)
        {
            switch (RandomA.Take(bag))
            {
                case PeiYangResultType.主属性: PeiYangMain(zisi, type, param, results); break;
                case PeiYangResultType.其他属性: PeiYangAttr(zisi, type, param, results); break;
                case PeiYangResultType.技能: PeiYangSkill(zisi, type, param, results); break;
                case PeiYangResultType.阵形: PeiYangZhenXing(zisi, type, param, results); break;
            }
        }
        zisi.f_peiyang_times--;
        RandomPeiYang(zisi);
        return [.. results.OrderBy(result => result.type)];
    }

    /// <summary>How often each kind of result lies in the plan's bag.</summary>
    static int[] DrawsOf(PeiYangType type) => type switch
    {
        PeiYangType.自由 => [1, 3, 3, 1],
        PeiYangType.钻研 => [1, 3, 3, 0],
        PeiYangType.名师 => [5, 0, 0, 0],
        PeiYangType.游历 => [0, 5, 0, 0],
        PeiYangType.拜访 => [1, 1, 4, 0],
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };
}
