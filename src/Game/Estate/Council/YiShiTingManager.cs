namespace Fenggu.Game;

/// <summary>议事厅: the council hall's year. It draws the visitors, deals the retainers' tasks and settles them.</summary>
public static class YiShiTingManager
{
    const int FewestDraws = 3, MostDraws = 5;

    [Step<YearStart>(YearStart.CouncilHall)]
    public static void SeasonStart()
    {
        RandomFangKe();
        if (IsBuilt && M_S_MenKeRenWu.CountEntities == 0) RandomRenWu();
    }

    /// <summary>Those who were sent come home; what nobody was sent to lapses.</summary>
    [Step<YearEnd>(YearEnd.CouncilHall)]
    public static void SeasonFinish()
    {
        foreach (var task in M_S_MenKeRenWu.All.ToList())
            if (task.f_issend) task.f_isfinish = true;
            else task.Delete();
    }

    public static void RandomFangKe()
    {
        if (!IsBuilt) return;
        M_S_FangKe.ForEachEntity(visit => visit.Delete());
        List<M_S_WuJiang> drawn = [];
        for (var draws = RandomA.Range(FewestDraws, MostDraws + 1); draws > 0; draws--) RandomFangKe(Retainers.Hall, drawn);
    }

    public static void RandomFangKe(M_S_FuDiSheShi hall, List<M_S_WuJiang> excepts)
    {
        var hasGiver = Visits.Givers(excepts).Exists(person => person.f_shili == ZhuJue.I.f_shili);
        var matters = hall.f_params_str.FindAll(matter => matter != Visits.Oath && (matter != Visits.Gift || hasGiver));
        if (RandomA.Pick(matters) is { } drawn) D_FangKe.Generators.GetValueOrDefault(drawn)?.Invoke(excepts);
    }

    public static List<M_S_MenKeRenWu> RandomRenWu() => [.. Enumerable.Range(1, Slots).Select(slot => CreateRenWu(Retainers.Hall, slot))];

    public static M_S_MenKeRenWu CreateRenWu(M_S_FuDiSheShi hall, int slot)
    {
        var template = RandomA.One(M_G_MenKeRenWu.FindEntities(row => row.f_lv == hall.f_lv && row.f_slots.Contains(slot)));
        var task = M_S_MenKeRenWu.NewEntity();
        task.f_name = ID.create();
        task.f_showname = RandomA.One(template.f_shownames);
        task.f_rare = template.f_rare;
        task.f_iszijin = template.f_iszijin;
        task.f_cailiao = template.f_iszijin ? null : RandomA.Pick(template.f_cailiaos);
        task.f_rewardqty = template.f_rewardqty;
        task.f_renshu_qty = template.f_renshu;
        task.f_isrenwu = template.f_isrenwu;
        task.f_maxrenshu = template.f_maxrenshu;
        task.f_eachqty = template.f_eachqty;
        return task;
    }

    /// <summary>The hall has gained a level: one more task and better pay, unless last year's rewards still wait.</summary>
    public static void YiShiTingUpgrade()
    {
        if (Retainers.AreBack) return;
        if (M_S_MenKeRenWu.CountEntities == 0)
        {
            RandomRenWu();
            return;
        }
        var hall = Retainers.Hall;
        CreateRenWu(hall, Slots);
        if (Retainers.PaidWork is { } work && M_G_MenKeRenWu.FindEntity(row => row.f_lv == hall.f_lv && !row.f_isrenwu) is { } terms)
        {
            work.f_maxrenshu = terms.f_maxrenshu;
            work.f_eachqty = terms.f_eachqty;
        }
    }

    /// <summary>自动分配: sends as many as can be sent, to the better tasks where there is a choice, and the rest to paid work.</summary>
    public static void AutoFenPei(int kongxian)
    {
        var open = M_S_MenKeRenWu.FindEntities(task => task is { f_isrenwu: true, f_issend: false });
        var best = GetCombination([.. Enumerable.Range(0, open.Count)])
            .Select(choice => FenPeiFangAn.Of([.. choice.Select(index => open[index])], kongxian))
            .Where(plan => plan.shuren >= 0).OrderBy(plan => plan.shuren).ThenByDescending(plan => plan.rarevalue).FirstOrDefault();
        best?.fangan.ForEach(task => task.f_issend = true);
        if (Retainers.PaidWork is { } work) Retainers.Employ(work, work.f_renshu_qty + (best?.shuren ?? kongxian));
    }

    /// <summary>Every selection of one or more, the smaller first.</summary>
    public static List<int[]> GetCombination(int[] items) =>
    [
        .. Enumerable.Range(1, (1 << items.Length) - 1).Select(bits => items.Where((_, index) => (bits >> index & 1) == 1).ToArray())
            .OrderBy(selection => selection.Length),
    ];

    static bool IsBuilt => Mansion.LevelOf(Mansion.Council) > 0;

    static int Slots => Retainers.Hall.f_params_int[1];
}
