namespace Fenggu.Game;

/// <summary>路线计算: waits for a route that isn't found yet, then sets out along it.</summary>
public sealed class LuXianJiSuanWindow : Window
{
    const string Waiting = "计算路线中";

    readonly Text text = new(Waiting, Theme.Large) { Width = 320, AlignSelf = Align.Center };
    MoveDay? _MoveDay;

    public LuXianJiSuanWindow() : base(width: 720)
    {
        CanGoBack = false;
        Body.Add(text);
    }

    public void Init(MoveDay moveDay) => _MoveDay = moveDay;

    protected override void OnFrame(float seconds)
    {
        if (_MoveDay is not { } job) return;
        if (job.isFinish)
        {
            Close();
            job.Go();
            return;
        }
        MoveDay.CheckThread(job);
        if (!job.isFinish) text.Value = Waiting + job.GetText();
    }
}
