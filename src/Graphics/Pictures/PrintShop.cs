using System.Collections.Concurrent;

namespace Fenggu.Graphics;

/// <summary>Makes prints off the frame. Each frame says anew what it lacks, so what has left the view is never begun.</summary>
sealed class PrintShop(Action finished)
{
    static readonly int MostWorkers = Math.Clamp(Environment.ProcessorCount / 2, 1, 6);

    readonly Lock gate = new();
    readonly HashSet<Print> begun = [];
    readonly ConcurrentQueue<(Print, SKImage)> done = [];
    Queue<Print> orders = [];
    int workers;

    public bool IsBusy
    {
        get
        {
            lock (gate) return orders.Count + begun.Count > 0;
        }
    }

    public void Order(IEnumerable<Print> prints)
    {
        lock (gate)
        {
            orders = new(prints.DistinctBy(Subject).ExceptBy(begun.Select(Subject), Subject));
            for (; workers < Math.Min(MostWorkers, orders.Count); workers++) Task.Run(StartWorker);
        }
    }

    /// <summary>Makes prints that nobody waits for: no frame is asked for when they are done.</summary>
    public void Stock(IEnumerable<Print> prints)
    {
        foreach (var print in prints) Guard.Run(() => done.Enqueue((print, print.Make())));
    }

    public IEnumerable<(Print Print, SKImage Image)> Collect()
    {
        while (done.TryDequeue(out var made))
        {
            lock (gate) begun.Remove(made.Item1);
            yield return made;
        }
    }

    // One size of a whole picture at a time: a window that grows as it opens asks for another in every frame.
    static object Subject(Print print) => print.Tile == null ? print.Source : print;

    // Starting a thread takes a millisecond or more, which the frame doesn't have.
    void StartWorker() => Task.Factory.StartNew(Work, TaskCreationOptions.LongRunning);

    void Work()
    {
        while (Next() is { } print)
        {
            Guard.Run(() => done.Enqueue((print, print.Make())));
            finished();
        }
        NativeHeap.TrimNowAndThen();
    }

    Print? Next()
    {
        lock (gate)
        {
            if (orders.TryDequeue(out var print) && begun.Add(print)) return print;
            workers--;
            return null;
        }
    }
}
