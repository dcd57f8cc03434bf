namespace Fenggu.Game;

/// <summary>Asks for a rating of one to five stars. The desktop program never opens it.</summary>
[Unopened]
public sealed class IOSRankWindow : Window
{
    readonly Picture[] stars = [.. Enumerable.Range(0, 5).Select(_ => new Picture(Art.StarOff, 120, 120))];
    bool hasUp;

    public IOSRankWindow()
    {
        Title = "评分";
        var row = new HBox(16);
        foreach (var (i, star) in stars.Index()) row.Add(new Button(() => SelectRank(i + 1)) { AccessibleName = $"{i + 1}星" }).Add(star);
        Body.Add(new Text("喜欢《建安风骨》吗？", 44) { Align = Align.Center }, row.Aligned(Align.Center));
    }

    public void SelectRank(int i)
    {
        if (hasUp) return;
        hasUp = true;
        DB.SaveKey(DBKey.IosRank, VelmorWindow.Settled);
        foreach (var star in stars.Take(i)) star.Path = Art.Star;
        if (i > 3) Close();
        else
        {
            GameResult.Say("多谢您的评价。", ResultType.NORMAL);
            After(0.5f, Close);
        }
    }

    public void close()
    {
        VelmorWindow.Decline(DBKey.IosRank);
        Close();
    }

    protected override void Back() => close();
}
