namespace Fenggu.Game;

/// <summary>A city on the map: its painted walls, and below them its name beside its owner's flag. Both answer to a click.</summary>
public sealed class CityButton : Button
{
    const float Side = 2.6f * MapSheet.Cell, FlagHeight = 50;

    readonly M_S_City _City;
    readonly Text label = new("", 38, Theme.Cream) { Wrap = false, LineSpacing = 1, Padding = (14, 0), LetterSpacing = 2 };
    readonly Text shili = new("", Theme.Small) { Face = FontFace.Brush, Wrap = false, LineSpacing = 1, Align = Align.Center };
    readonly Stack flag;
    readonly HBox plate;
    string _ShiLi = "";
    bool isHome;

    public CityButton(M_S_City city)
    {
        (_City, showname) = (city, city.f_city!.f_showname);
        (label.Value, AccessibleName, Clicked, Width, Height) = (showname, showname, onClick, Side, Side);
        flag = new Stack { shili }.Padded((8, 0)).Sized(height: FlagHeight);
        plate = new HBox { flag, label }.Padded(3).Anchored(Anchor.Bottom).With(it => it.Origin = Anchor.Top);
        // In a plain node the plate may be wider than the walls.
        Add(new Node { plate });
        HoverChanged = _ => ShowPlate();
        this.At(MapSheet.PlaceOf(city.f_city), Anchor.Center);
        UpdateShiLi(city);
    }

    public string showname { get; }

    /// <summary>White for a city without owner.</summary>
    public Color FlagColor => flag.Background.Fill;

    /// <summary>The owner's state title, or the first character of its ruler's name.</summary>
    public string Mark => shili.Value;

    /// <summary>Units of the sheet to one of the screen: the name keeps its size at every zoom.</summary>
    public float Spread { set => plate.Scale = value; }

    public void onClick() => CamaraManager.GoToCity(showname);

    public void UpdateShiLi(M_S_City city)
    {
        (_ShiLi, isHome) = (city.f_shili, city == ZhuJue.City);
        var owner = city.GetShiLi();
        var color = owner?.f_color ?? Color.White;
        (flag.Background, shili.Color) = (new Surface(color, 5), color.Lettering());
        shili.Value = owner == null ? "" : MarkOf(owner);
        ShowPlate();
    }

    internal bool IsOutOfDate => _ShiLi != _City.f_shili;

    internal void Refresh() => UpdateShiLi(_City);

    internal bool LiesAt(Vector2 canvasPoint) => Bounds.Contains(canvasPoint) || plate.Bounds.Contains(canvasPoint);

    protected override bool Covers(Vector2 point) => LiesAt(ToCanvas(point));

    static string MarkOf(M_S_ShiLi owner) =>
        owner.f_guohao != "" ? owner.f_guohao : string.Concat((owner.GetJunZhu()?.f_xing ?? "").EnumerateRunes().Take(1));

    /// <summary>The player's home city stands out in red.</summary>
    void ShowPlate()
    {
        var ground = isHome ? Theme.Oxblood : Theme.Ebony.WithAlpha(0.86f);
        plate.Background = IsHovered ? new Surface(Theme.Vermilion, 8, Theme.Cream) : new Surface(ground, 8, Theme.Gold.WithAlpha(0.8f));
    }
}
