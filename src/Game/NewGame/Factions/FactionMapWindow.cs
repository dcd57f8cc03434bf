namespace Fenggu.Game;

/// <summary>Chooses a faction by one of its cities on the map or by its name, and shows what it has.</summary>
public abstract class FactionMapWindow : Window
{
    readonly SuoLueMap map = new(1080, _ => new ShiLiCitySprite());
    readonly Grid legend = new(5, 8);
    readonly PortraitFrame JunZhuTouXiang = new(400) { Height = null };
    readonly Text name = new("", 72) { Face = FontFace.Brush, Align = Align.Center, Wrap = false, ShrinkToFit = true, LineSpacing = 1.5f };
    readonly Field JunZhuName = new("君主"), CityQty = new("城池"), WujiangQty = new("武将"), StartCity = new("起始");
    readonly Text prompt = new("点选一座城池，\n看看它的主人。", 44, Theme.Faded) { Grow = 1, Align = Align.Center, VerticalAlign = Align.Center };
    readonly HBox officers = new(12) { Justify = Align.Center };
    readonly VBox detailNode = new(20) { Grow = 1, Active = false };
    readonly Dictionary<FactionSummary, SuoLuoCity> legendEntries = [];

    private protected FactionMapWindow() : base(2480, Tall)
    {
        Frame.Padding = (64, 100, 64, 60);
        map.Sheet.Clip = true;
        ConfirmButton = new("确定", Confirm, Skins.Red) { Shortcut = Key.Enter };
        var figures = new Well(4) { JunZhuName, CityQty, WujiangQty, StartCity }.With(well => well.Justify = Align.Center);
        var facts = new VBox(14) { name, figures.Grown(), officers }.Grown();
        detailNode.Add(new HBox(Theme.Gap) { Grow = 1, Align = Align.Stretch, Children = { JunZhuTouXiang, facts } }, ConfirmButton);
        var side = new VBox(Theme.Gap) { legend, new Divider(), prompt, detailNode };
        Body.Add(new HBox(36) { Align = Align.Stretch, Children = { map, side.Grown() } });
        Body.Justify = Align.Center;
    }

    public FactionSummary? Chosen { get; private set; }

    protected GameButton ConfirmButton { get; }

    /// <summary>What is shown of the chosen faction.</summary>
    protected Node Detail => detailNode;

    IEnumerable<ShiLiCitySprite> Markers => map.Markers.Cast<ShiLiCitySprite>();

    public abstract void Confirm();

    protected void ShowFactions(List<FactionSummary> factions, Row? chosen)
    {
        FactionSummary? GetShiLi(string city) => factions.Find(faction => faction.Cities.Contains(city));
        foreach (var marker in Markers) marker.init(GetShiLi(marker.CityName));
        map.action = city => SelectCity(GetShiLi(city)!);
        foreach (var faction in factions.OrderByDescending(faction => faction.Cities.Count))
            legendEntries[faction] = legend.Add(Entry(faction));
        if (factions.Find(faction => faction.Faction == chosen) is { } first) SelectCity(first);
    }

    protected virtual void ShowDetail(FactionSummary faction)
    {
        JunZhuTouXiang.Path = faction.Picture;
        JunZhuName.Value = faction.Ruler;
        StartCity.Value = faction.StartCity;
        CityQty.Value = $"{faction.Cities.Count}";
        WujiangQty.Value = $"{faction.Generals}";
        name.Value = faction.Name;
        name.Background = Art.Tinted(Art.Chip, faction.Color);
        name.Color = faction.Color.Lettering();
        officers.DestroyChildren();
        officers.Add(faction.Officers.Select(officer => new NamedHead(officer.Name, officer.Head)));
        prompt.Active = false;
        detailNode.Active = true;
    }

    SuoLuoCity Entry(FactionSummary faction) =>
        new() { Caption = faction.Name, Tint = faction.Color, Height = 58, Clicked = () => SelectCity(faction) };

    void SelectCity(FactionSummary faction)
    {
        Chosen = faction;
        foreach (var marker in Markers) marker.IsChosen = marker.Owner == faction;
        foreach (var (listed, entry) in legendEntries) entry.IsChosen = listed == faction;
        ShowDetail(faction);
    }
}
