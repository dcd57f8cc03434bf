namespace Fenggu.Game;

/// <summary>The achievements beside the 正厅 that their points raise.</summary>
public sealed class AchievementBoard : HBox
{
    readonly ScrollViewContentVertical<ChengJiuOption> ScrollViewContent = new(rowHeight: 158) { Columns = 2 };
    readonly YardPicture picture = new() { Grow = 1 };
    readonly Text title = Lacquer.Caption("", 52), standing = new("", 36, Theme.Cream), points = new("", Theme.Small, Theme.Cream);
    readonly Text use = new($"正厅升级后，万卷楼与{RegionSurvey.Office.f_showname}方可再行扩建。", Theme.Small, Theme.Gold.WithAlpha(0.75f));
    readonly ProgressBar bar = Lacquer.Bar(Theme.Gold);
    readonly Action<M_S_ChengJiu> claim;

    public AchievementBoard(Action<M_S_ChengJiu> claim) : base(Theme.Gap)
    {
        this.claim = claim;
        Align = Align.Stretch;
        Add(new Lacquer { picture, title, standing, bar, points, use }.Sized(width: 440).Padded(32), ScrollViewContent);
    }

    public void Show(List<M_S_ChengJiu> rows)
    {
        var hall = Achievements.Hall;
        var (gathered, needed) = (hall.f_params_int[0], hall.f_params_int[1]);
        picture.Show(hall);
        title.Value = hall.Title();
        standing.Value = hall.GivesNow();
        var isTop = hall.NextLevel() == null;
        use.Active = !isTop;
        (bar.Value, points.Value) = isTop ? (1, $"成就点 {gathered}") : ((float)gathered / needed, $"成就点 {gathered}/{needed}");
        ScrollViewContent.init(rows.Count, (index, row) => row.init(rows[index], claim), keepOffset: true);
    }
}
