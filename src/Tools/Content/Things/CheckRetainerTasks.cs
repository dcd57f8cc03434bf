namespace Fenggu.Tools;

/// <summary>Every level of the council hall can fill each of its slots: the first with paid work, the others with tasks.</summary>
sealed class CheckRetainerTasks : IContentCheck
{
    const int PaidWorkSlot = 1;

    /// <summary>The automatic assignment tries every set of tasks.</summary>
    const int MostSlots = 8;

    public void Check(ContentBuild build)
    {
        foreach (var task in M_G_MenKeRenWu.All) CheckTask(build, task);
        int? slotsBefore = null;
        foreach (var level in M_G_FuDiSheShiLv.All.Where(level => level.f_sheshiname == "武官_议事厅").OrderBy(level => level.f_lv))
        {
            if (level.f_params_int is not [var retainers, var slots, ..]) continue;
            build.Expect(level, slotsBefore == null || slots == slotsBefore + 1, "must add one slot, as extending the hall adds one task");
            build.Expect(level, slots <= MostSlots, $"has more than {MostSlots} slots");
            slotsBefore = slots;
            foreach (var slot in Enumerable.Range(1, slots))
                build.ExpectSome<M_G_MenKeRenWu>(
                    $"a task for slot {slot} of level {level.f_lv}", task => task.f_lv == level.f_lv && task.f_slots.Contains(slot));
            foreach (var task in M_G_MenKeRenWu.FindEntities(task => task.f_lv == level.f_lv))
                build.Expect(task, task.f_renshu <= retainers, $"takes more than the hall's {retainers} retainers");
        }
    }

    static void CheckTask(ContentBuild build, M_G_MenKeRenWu task)
    {
        build.Expect(task, task.f_shownames.Count > 0, "needs shownames");
        build.Expect(task, task.f_iszijin || task.f_cailiaos.Count > 0, "pays neither money nor a material");
        if (task.f_isrenwu)
        {
            build.Expect(task, task is { f_renshu: > 0, f_rewardqty: > 0 }, "needs renshu and rewardqty");
            build.Expect(task, !task.f_slots.Contains(PaidWorkSlot), "takes the slot of the paid work");
            return;
        }
        build.Expect(
            task,
            task is { f_iszijin: true, f_renshu: 0, f_rewardqty: 0, f_maxrenshu: > 0, f_eachqty: > 0, f_slots: [PaidWorkSlot] },
            $"is paid work: slot {PaidWorkSlot} only, iszijin, maxrenshu and eachqty, but no renshu or rewardqty");
    }
}
