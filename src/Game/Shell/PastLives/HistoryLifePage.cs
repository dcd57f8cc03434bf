namespace Fenggu.Game;

/// <summary>前世: the past lives, newest first, and the biography of the one that is chosen.</summary>
[Help("历练")]
public sealed class HistoryLifePage : Page
{
    readonly RecyclingList<HistoryCharacterOption> scrollView;
    readonly Biography biography = new() { FollowsChronicle = true, Active = false };

    public HistoryLifePage()
    {
        Title = "前世";
        var lives = HistoryManager.LoadList().list;
        lives.Reverse();
        scrollView = new(360, () => new HistoryCharacterOption(), Theme.Gap) { Columns = 3, Padding = (0, 0, 24, 0) };
        scrollView.Show(lives, (cell, info) => cell.Init(info, selectLife));
        var both = new Stack { scrollView, biography };
        Body.Add(both.Grown());
        if (lives.Count == 0) both.Add(new Text("尚无前世。\n每一段走到尽头的人生，都会记在这里。", Theme.Large, Theme.Faded) { Align = Align.Center });
    }

    protected override SE? BackSound => biography.Active ? SE.Click : null;

    public void selectLife(HistoryInfo info)
    {
        scrollView.Active = false;
        biography.Active = true;
        biography.Show(HistoryManager.Load(info.file));
    }

    /// <summary>From a biography to the list, from the list to the title.</summary>
    public override void Back()
    {
        if (biography.Active)
        {
            scrollView.Active = true;
            biography.Active = false;
        }
        else Close();
    }

    public void Close()
    {
        SE.Page.Play();
        Destroy();
    }
}
