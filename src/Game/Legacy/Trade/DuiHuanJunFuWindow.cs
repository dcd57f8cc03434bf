namespace Fenggu.Game;

/// <summary>兑换军符: the troop types of a quartermaster's city, and a tally of one of them for contribution.</summary>
[Unopened(typeof(D_XiaoWei))]
public sealed class DuiHuanJunFuWindow : Window
{
    readonly Grid tiles = new(3, 16);
    readonly Dictionary<M_G_BingZhong, Text> counts = [];
    readonly Text detailName = new("", Theme.Large, Theme.Oxblood), detailDesc = new("", 36) { Grow = 1 };
    readonly Field detailType = new("兵种"), detailQty = new("持有"), detailCost = new("贡献");
    readonly GameButton changeButton;
    M_S_City? city;
    M_G_BingZhong? chosen;

    public DuiHuanJunFuWindow() : base(Wide)
    {
        Title = "兑换军符";
        var detailNode = new Well { detailName, new Divider(), detailType, detailQty, detailCost, detailDesc }.Sized(width: 640);
        var shelf = new ScrollView { Grow = 1, MinHeight = 560, MaxHeight = 900, Children = { tiles } };
        Body.Add(new HBox(32) { Align = Align.Stretch, Children = { shelf, detailNode } });
        changeButton = Buttons.Add("兑换", ConfirmChange);
        AddQuietExit("离开");
    }

    public void init(M_S_WuJiang officer)
    {
        city = M_S_City.GetEntity(officer.f_suozai) ?? Option.GetCurrentCity()!;
        var group = new ToggleGroup();
        foreach (var offer in M_S_CityBingZhong.By_city(city.f_city).Where(offer => offer.f_ishave)) AddTile(offer).Group = group;
        if (tiles.Children is [Card first, ..]) first.IsOn = true;
    }

    public override void Refresh()
    {
        foreach (var (type, count) in counts) count.Value = Tallies.Held(type);
        changeButton.Enabled = chosen != null && Tallies.IsOffered(city!, chosen);
        if (chosen == null) return;
        var isBasic = chosen.f_lv <= 1;
        var isUnlocked = Tallies.Offer(city!, chosen).f_isunlock;
        detailName.Value = $"「{chosen.f_showname}」 军符";
        detailType.Value = $"{chosen.f_type}";
        detailQty.Value = Tallies.Held(chosen);
        if (isBasic) detailCost.Value = $"-/{ZhuJue.I.f_gongxian}";
        else detailCost.ShowCost(chosen.f_cost, ZhuJue.I.f_gongxian);
        detailDesc.Value = isBasic ? "基础兵种，无需兑换军符。"
            : !isUnlocked ? "城市对应设施尚未修建，无法兑换。"
            : Tallies.Prerequisite(chosen) is { } lower ? $"需要先兑换「{lower.f_showname}」军符。" : chosen.f_desc;
        changeButton.Caption = isBasic ? "无需兑换"
            : Tallies.Of(chosen).f_qty >= Tallies.Most ? "已兑换"
            : isUnlocked ? "兑换"
            : "无法兑换";
    }

    public void SelectBingZhong(string name)
    {
        chosen = M_G_BingZhong.GetEntity(name);
        Refresh();
    }

    public void ConfirmChange()
    {
        if (Tallies.Exchange(city!, chosen!)) Refresh();
    }

    Card AddTile(M_S_CityBingZhong offer)
    {
        var type = offer.f_bingzhong;
        var card = tiles.Add(new Card(() => SelectBingZhong(type.f_name), gap: 0) { AccessibleName = type.f_showname });
        counts[type] = new Text("", Theme.Small, Theme.Faded) { Align = Align.Center };
        card.Body.Add(new Picture(type.IconSprite(), height: 140), new Text(type.f_showname) { Align = Align.Center }, counts[type]);
        card.Body.Opacity = type.f_lv > 1 && !offer.f_isunlock ? 0.5f : 1;
        return card;
    }
}
