namespace Fenggu.Game;

/// <summary>演武堂: the places for the companions of a drill, and afterwards what it has brought.</summary>
[Help("演武堂")]
public sealed class YanWuTangPage : FacilityPage
{
    readonly YardPicture picture = new() { Grow = 1 };
    readonly Text prospect = new("", Theme.Small, Theme.Gold);
    readonly HBox places = new(20) { Align = Align.Stretch, Grow = 1 };
    readonly Field days = new("用时"), stamina = new("体力");
    readonly GameButton start;
    readonly VBox setUp;
    readonly Stack result = new() { Grow = 1 };

    /// <summary>Who holds each place. The page keeps them itself: other windows use the persons' marks too.</summary>
    List<M_S_WuJiang?> holders = [];

    public YanWuTangPage()
    {
        start = GameButton.Primary("开始操演", Confirm);
        setUp = new VBox(20) { places, new HBox(40) { new Well(2) { days, stamina }.Grown(), start } }.Grown();
        var side = new Lacquer(18) { picture, prospect }.Sized(width: 560).Padded(36);
        Body.Add(new HBox(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { side, setUp, result } });
    }

    protected override M_S_FuDiSheShi Facility => Drill.Hall;

    List<M_S_WuJiang> Guests => [.. holders.OfType<M_S_WuJiang>()];

    public override void Refresh()
    {
        base.Refresh();
        holders = holders.ConvertAll(holder => Drill.Companions.Find(person => person == holder));
        setUp.Active = result.Children.Count == 0;
        result.Active = result.Children.Count > 0;
        picture.Show(Facility);
        prospect.Value = "同场之人越强，众人长进越快。\n" + (Guests.Count > 0 && Drill.Teachable(Guests) is []
            ? "来客所知的阵形，你都已学会。" : $"下一场有{Math.Min(100, Drill.FormationPercent)}%的机会，学得来客所知的一种阵形。");
        places.DestroyChildren();
        for (var place = 0; place < M_G_FuDiSheShiLv.By_sheshiname(Facility.f_name).Max(level => level.f_params_int[0]); place++)
            places.Add(new YanWuTangOption(holders.ElementAtOrDefault(place), isBuilt: place < Drill.Places, ShowDuiYouWindow));
        days.Value = DayWords.Taking(Drill.Days);
        stamina.Value = StaminaWords.After(Drill.Days);
        start.Enabled = Guests.Count > 0;
    }

    public void ShowDuiYouWindow()
    {
        Drill.Companions.ForEach(person => person.f_isselected = Guests.Contains(person));
        GameWindow.ShowYanWuTangSelectWindow().init(SelectFinish);
    }

    public void SelectFinish()
    {
        var invited = Drill.Companions.FindAll(person => person.f_isselected);
        var newcomers = new Queue<M_S_WuJiang>(invited.Except(Guests));
        M_S_WuJiang? HolderOf(int place) =>
            invited.Find(person => person == holders.ElementAtOrDefault(place)) ?? (newcomers.TryDequeue(out var next) ? next : null);
        holders = [.. Enumerable.Range(0, Drill.Places).Select(HolderOf)];
        Refresh();
    }

    public void Confirm()
    {
        if (!Readiness.MayAct()) return;
        var drill = Drill.Hold(Guests);
        Toil.Show("操演中...", () => CaoYanFinish(drill));
    }

    public void ExitResult()
    {
        result.DestroyChildren();
        Refresh();
    }

    void CaoYanFinish(Drill drill)
    {
        (drill.Learned == null ? SE.OK1 : SE.OK2).Play();
        result.Add(new DrillReport(drill, ExitResult));
        Refresh();
        Readiness.AnnounceIllness();
    }
}
