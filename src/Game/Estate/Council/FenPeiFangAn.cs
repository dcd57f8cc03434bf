namespace Fenggu.Game;

/// <summary>分配方案: tasks that could be sent together, how many retainers that leaves idle, and the weight of their grades.</summary>
public sealed record FenPeiFangAn(List<M_S_MenKeRenWu> fangan, int shuren, int rarevalue)
{
    public static FenPeiFangAn Of(List<M_S_MenKeRenWu> tasks, int idle) =>
        new(tasks, idle - tasks.Sum(task => task.f_renshu_qty), tasks.Sum(task => (int)task.f_rare * (int)task.f_rare));
}
