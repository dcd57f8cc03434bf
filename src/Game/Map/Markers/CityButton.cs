namespace Fenggu.Game;

/// <summary>A city on the map: its painted walls, and below them its name beside its owner's flag. Both answer to a click.</summary>
public sealed class CityButton : Button
{
    const float Side = 2.6f * MapSheet.Cell, FlagHeight = 50;

    readonly M_S_City _City;
    readonly Text label = new("", 38, Theme.Cream) { Wrap = false, LineSpacing = 1, Padding = (10, 0), LetterSpacing = 2 };
    readonly Text shili = new("", Theme.Small) { Face = FontFace.Brush, Wrap = false, LineSpacing = 1, Align = Align.Center };
    readonly Text distinction = new("", Theme.Small) { Wrap = false, LineSpacing = 1, Scale = 0.76f, Margin = (-3, 6, -6, 0) };
    readonly Text vacancy = new("空", Theme.Small) { Face = FontFace.Brush, Wrap = false, LineSpacing = 1 };
    readonly HBox flag;
    readonly HBox plate;
    string _ShiLi = "";
    bool isHome;

    public CityButton(M_S_City city)
    {
        _City = city;
        showname = city.f_city.f_showname;
        label.Value = showname;
        AccessibleName = showname;
        Clicked = onClick;
        Width = Side;
        Height = Side;
        flag = new HBox { shili, distinction, vacancy }.Padded((6, 0)).Sized(height: FlagHeight);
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

    /// <summary>Written small beside a mark that several factions share.</summary>
    public string Distinction => distinction.Value;

    /// <summary>Units of the sheet to one of the name.</summary>
    public float Spread { set => plate.Scale = value; }

    public void onClick() => CamaraManager.GoToCity(showname);

    public void UpdateShiLi(M_S_City city)
    {
        _ShiLi = city.f_shili;
        isHome = city == ZhuJue.City;
        var owner = city.GetShiLi();
        var color = owner?.Pigment() ?? Color.White;
        flag.Background = new Surface(color, 5);
        shili.Color = color.Lettering();
        distinction.Color = shili.Color;
        shili.Value = owner?.Mark() ?? "";
        distinction.Value = owner?.Distinction() ?? "";
        distinction.Active = Distinction != "";
        vacancy.Active = owner == null;
        ShowPlate();
    }

    internal bool IsOutOfDate => _ShiLi != _City.f_shili;

    internal void Refresh() => UpdateShiLi(_City);

    internal bool LiesAt(Vector2 canvasPoint) => Bounds.Contains(canvasPoint) || plate.Bounds.Contains(canvasPoint);

    protected override bool Covers(Vector2 point) => LiesAt(ToCanvas(point));

    /// <summary>The player's home city stands out in red.</summary>
    void ShowPlate()
    {
        var ground = isHome ? Theme.Oxblood : Theme.Ebony.WithAlpha(0.86f);
        plate.Background = IsHovered ? new Surface(Theme.Vermilion, 8, Theme.Cream) : new Surface(ground, 8, Theme.Gold.WithAlpha(0.8f));
    }
}
