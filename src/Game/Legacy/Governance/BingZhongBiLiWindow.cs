namespace Fenggu.Game;

/// <summary>兵种比例: ten shares of a city's future recruits, divided among its kinds of troops.</summary>
[Unopened(typeof(D_XiaoWei))]
public sealed class BingZhongBiLiWindow : Window
{
    const int Slots = 4;

    readonly Field CityName = new("城市"), WeiFenPei = new("未分配");
    readonly List<BingZhongBiLiOption> Options = [];
    readonly GameButton button;
    M_S_City _City = null!;

    public BingZhongBiLiWindow() : base(1300)
    {
        Title = "兵种比例";
        Body.Add(new Grid(2, Theme.Gap) { CityName, WeiFenPei }, new Divider());
        button = Buttons.Add("确定", confirm);
        Buttons.Add("取消", Close);
    }

    /// <summary>The share of special troops that the city can't train counts as free.</summary>
    int SharesLeft => TroopMix.Total - Options.Sum(option => option.Qty);

    public void init(M_S_City city)
    {
        _City = city;
        CityName.Value = city.ShowName();
        var basic = M_G_BingZhong.FindEntities(type => type is { f_lv: 1, f_isbasic: true }).OrderBy(type => type.f_type);
        var special = M_G_BingZhong.FindEntities(type => type.StartsSpecialLine && city.CountBuilt(type.f_jianzhuname) > 0);
        foreach (var (index, type) in basic.Concat(special).Take(Slots).Index())
            Options.Add(Body.Add(new BingZhongBiLiOption(type, () => Jian(index), () => Jia(index)) { Qty = city.f_bingzhongbili[index] }));
    }

    public override void Refresh()
    {
        WeiFenPei.Value = SharesLeft > 0 ? $"{SharesLeft}".Colored(Theme.Vermilion) : "—";
        button.Enabled = SharesLeft == 0;
    }

    public void Jia(int index)
    {
        if (SharesLeft > 0 && Options[index].Qty < BingZhongBiLiOption.Most) Options[index].Qty++;
        Refresh();
    }

    public void Jian(int index)
    {
        if (Options[index].Qty > 0) Options[index].Qty--;
        Refresh();
    }

    public void confirm()
    {
        _City.f_bingzhongbili = [.. Enumerable.Range(0, Slots).Select(slot => Options.ElementAtOrDefault(slot)?.Qty ?? 0)];
        DB.Save();
        GameResult.Say($"调整了{_City.ShowName()}的兵种比例");
        Close();
    }
}

/// <summary>One kind of troops and its shares.</summary>
public sealed class BingZhongBiLiOption : HBox
{
    public const int Most = 5;

    readonly Box[] Points = [.. Enumerable.Range(0, Most).Select(_ => new Box(Color.Clear) { Height = 44, Grow = 1 })];
    readonly Text figure = new() { Width = 100, Align = Align.End, Wrap = false };

    public BingZhongBiLiOption(M_G_BingZhong type, Action fewer, Action more) : base(gap: 16) => Add(
        [new Picture(type.IconSprite(), 110, 110), new Text(type.f_showname) { Width = 200 },
            IconButton.Left("减少", fewer, 68), .. Points, IconButton.Right("增加", more, 68), figure]);

    public int Qty
    {
        get;
        set
        {
            field = value;
            figure.Value = $"{value}成";
            foreach (var (index, point) in Points.Index())
                point.Background = Art.Tinted(Art.Chip, index < value ? Theme.Jade : Color.Bytes(128, 128, 128, 90));
        }
    }
}
