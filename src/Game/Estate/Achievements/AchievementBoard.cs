namespace Fenggu.Game;

/// <summary>The achievements beside the 正厅 that their points raise.</summary>
public sealed class AchievementBoard : HBox
{
    readonly ScrollViewContentVertical<ChengJiuOption> ScrollViewContent = new(rowHeight: 158) { Columns = 2 };
    readonly YardPicture picture = new() { Grow = 1 };
    readonly Text title = Lacquer.Caption("", 52), standing = new("", 36, Theme.Cream), points = new("", Theme.Small, Theme.Cream);
    readonly Text use = new("", Theme.Small, Theme.Gold.WithAlpha(0.75f));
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
        var gathered = hall.f_params_int[0];
        var needed = hall.f_params_int[1];
        picture.Show(hall);
        title.Value = hall.Title();
        standing.Value = hall.GivesNow();
        var isTop = hall.NextLevel() == null;
        use.Value = Use(hall);
        use.Active = use.Value != "";
        (bar.Value, points.Value) = isTop ? (1, $"成就点 {gathered}") : ((float)gathered / needed, $"成就点 {gathered}/{needed}");
        ScrollViewContent.init(rows.Count, (index, row) => row.init(rows[index], claim), keepOffset: true);
    }

    /// <summary>Which buildings wait for the hall's next level; each has its terms on the level that it leaves.</summary>
    static string Use(M_S_FuDiSheShi hall)
    {
        M_S_FuDiSheShi[] dependents = [Annotation.Tower, RegionSurvey.Office];
        var waiting = dependents.Where(building => M_G_FuDiSheShiLv.By_sheshiname(building.f_name)
            .Exists(level => level.f_needzhengtinglv == hall.f_lv + 1 && M_G_FuDiSheShiLv.Of(building.f_name, level.f_lv + 1) != null));
        var names = waiting.Select(building => building.f_showname).Join("与");
        return names == "" ? "" : $"正厅再升一级，{names}便可多扩建一级。";
    }
}
