namespace Fenggu.Game;

/// <summary>马舍: the paddock, in which the foals stand about and grow.</summary>
[Help("马舍")]
public sealed class MaShePage : FacilityPage
{
    const int Draws = 11;
    const float Apart = 300;

    /// <summary>Where hooves may stand, in the paddock's picture.</summary>
    static readonly Rect Pasture = new(220, 720, 1940, 100);

    readonly Picture paddock = new() { Fit = Fit.Cover, Clip = true, Lingers = true, Background = Theme.Paper, Grow = 1 };
    readonly Node herd = new();
    readonly Dictionary<M_S_MaShe, Vector2> places = [];
    readonly Text count = new("", 44, Theme.Cream) { Wrap = false };
    readonly Text advice = new("", 36, Theme.Gold) { Grow = 1, Wrap = false };
    readonly GameButton LingYangButton;

    public MaShePage()
    {
        LingYangButton = GameButton.Primary("领养马驹", LingYang);
        paddock.Add(herd);
        var bar = new HBox(28) { Lacquer.Caption("马驹"), count, advice, new FuDITop(), LingYangButton }.Padded((40, 12, 16, 12));
        Body.Add(new VBox { Grow = 1, Background = Theme.Ebony, Padding = 4, Children = { paddock, bar } });
    }

    protected override M_S_FuDiSheShi Facility => Stable.Building;

    public override void Refresh()
    {
        base.Refresh();
        paddock.Path = new PaddockPicture($"{Option.I.f_jijie}", Math.Max(1, Facility.f_lv)).Path;
        count.Value = $"{M_S_MaShe.CountEntities}/{Stable.Capacity}";
        LingYangButton.Enabled = Stable.HasRoom;
        advice.Value = M_S_MaShe.All.Any(Stable.IsGrown) ? "有马驹长成了，点它牵出来看看。" : "马驹养足一年方见成色；也可请马场的牧民配种。";
        foreach (var gone in places.Keys.Except(M_S_MaShe.All).ToList()) places.Remove(gone);
        foreach (var foal in M_S_MaShe.All.Except(places.Keys).ToList()) places[foal] = RandomPos();
        herd.DestroyChildren();
        foreach (var (foal, place) in places.OrderBy(pair => pair.Value.Y)) herd.Add(new MaJuSprite(foal, place, Refresh));
    }

    public void LingYang() => GameWindow.ShowYangMaWindow().Init(LingYangFinish);

    void LingYangFinish(M_S_MaShe foal) => Refresh();

    /// <summary>The first place drawn that keeps clear of the others, else the one with the most room.</summary>
    Vector2 RandomPos() => Enumerable.Range(0, Draws)
        .Select(_ => new Vector2(Looks.Range(Pasture.X, Pasture.Right), Looks.Range(Pasture.Y, Pasture.Bottom)))
        .MaxBy(place => places.Values.Select(other => Vector2.Distance(place, other)).Append(Apart).Min());
}
