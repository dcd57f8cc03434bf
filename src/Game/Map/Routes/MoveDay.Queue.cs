namespace Fenggu.Game;

// The jobs wait in one queue and run one at a time. One that is dropped while it runs still finishes.
public sealed partial class MoveDay
{
    const int MaxRunning = 1;

    sealed class Waiting
    {
        public readonly List<MoveDay> Jobs = [];
        public float Lag;
    }

    static readonly Lock QueueLock = new();

    readonly List<MoveDay> queue = ThreadList;
    bool isRunning;

    /// <summary>The seconds that a search takes under a hand-moved clock: none, unless the robot plays as on a slow machine.</summary>
    public static float Lag { get => Session.State<Waiting>().Lag; set => Session.State<Waiting>().Lag = value; }

    static List<MoveDay> ThreadList => Session.State<Waiting>().Jobs;

    /// <param name="isClear">Drops the jobs that were queued before.</param>
    public static void AddThread(MoveDay moveDay, bool isClear)
    {
        // Under a hand-moved clock nothing may depend on how fast another thread is.
        if (!Stage.Current.IsRealTime)
        {
            if (!moveDay.isFinish && !moveDay.isRunning) moveDay.WorkByClock();
            return;
        }
        lock (QueueLock)
        {
            var queue = moveDay.queue;
            var isFree = !queue.Exists(job => job is { isRunning: true, isFinish: false });
            if (isClear) queue.Clear();
            queue.Add(moveDay);
            if (isFree) StartWaiting(queue);
        }
    }

    public static void CheckThreadStart() => StartWaiting(ThreadList);

    /// <summary>For a job that somebody waits for: queues it again if it was dropped.</summary>
    public static void CheckThread(MoveDay moveDay)
    {
        lock (QueueLock)
        {
            if (moveDay.queue.Contains(moveDay)) StartWaiting(moveDay.queue);
            else AddThread(moveDay, isClear: true);
        }
    }

    public static void Clear()
    {
        lock (QueueLock) ThreadList.Clear();
    }

    static void StartWaiting(List<MoveDay> queue)
    {
        lock (QueueLock)
        {
            queue.RemoveAll(job => job.isFinish);
            var free = MaxRunning - queue.Count(job => job.isRunning);
            foreach (var job in queue.FindAll(job => !job.isRunning).Take(free)) job.Start();
        }
    }

    void WorkByClock()
    {
        isRunning = true;
        if (Lag > 0) Stage.Current.Root.After(Lag, Work);
        else Work();
    }

    void Start()
    {
        isRunning = true;
        Task.Run(() =>
        {
            Work();
            StartWaiting(queue);
        });
    }
}
