namespace Fenggu.Game;

/// <summary>缩略图: the whole realm at a glance, with one marker a city.</summary>
public sealed class SuoLueMap : Stack
{
    const float Frame = 8;

    readonly Vector2 sheetSize;

    /// <param name="height">The width follows from it. Below 1000 the names of neighbours begin to touch.</param>
    /// <param name="makeMarker">For screens with markers of their own.</param>
    public SuoLueMap(float height = 1040, Func<M_G_City, SuoLuoCity>? makeMarker = null)
    {
        sheetSize = MapSheet.Area.Size * ((height - 2 * Frame) / MapSheet.Area.Height);
        Width = sheetSize.X + 2 * Frame;
        Height = height;
        Padding = Frame;
        Background = new Surface(Theme.Paper, 4, Theme.Faded, 3);
        Sheet = Add(new Picture(MapPicture.Overview) { Fit = Fit.Stretch, Lingers = true, Draft = MapPicture.Draft });
        Markers = [.. M_G_City.All.Select(city => Place(makeMarker?.Invoke(city) ?? new SuoLuoCity(), city))];
    }

    /// <summary>Hears the name of the city that was clicked.</summary>
    public Action<string>? action { get; set; }

    /// <summary>In the order of the cities' table.</summary>
    public IReadOnlyList<SuoLuoCity> Markers { get; } = [];

    /// <summary>Further marks go here: `map.Sheet.Add(mark.At(map.PlaceOf(cell), Anchor.Center))`.</summary>
    public Picture Sheet { get; }

    public SuoLuoCity Marker(string cityName) => Markers.First(marker => marker.CityName == cityName);

    public Vector2 PlaceOf(Vector2 cell) => MapSheet.PlaceOf(cell) / MapSheet.Area.Size * sheetSize;

    public void ClickCity(string cityName) => action?.Invoke(cityName);

    /// <summary>The land takes the colours of the markers.</summary>
    internal void Wash() =>
        Sheet.Path = RealmWash.Over(MapPicture.Overview, M_G_City.All.Zip(Markers, (city, marker) => (city, marker.WashColor)));

    SuoLuoCity Place(SuoLuoCity marker, M_G_City city)
    {
        marker.Join(this, city);
        return Sheet.Add(marker.At(PlaceOf(city.Centre()), Anchor.Center));
    }
}
