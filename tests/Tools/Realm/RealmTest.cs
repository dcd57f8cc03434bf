namespace Fenggu.Tools.Tests;

/// <summary>A test of the realm's tools on empty tables, with what they log.</summary>
public abstract class RealmTest : IDisposable
{
    protected RealmTest()
    {
        Catalogue.Database.Empty();
        Session.Begin(seed: 1);
        Log.Written += Note;
    }

    protected List<string> Logged { get; } = [];

    public void Dispose()
    {
        Log.Written -= Note;
        Catalogue.Database.Empty();
    }

    /// <summary>Builds the cells of a map drawn top row first, and names its cities A, B, C … from the left.</summary>
    private protected static MapToDB Draw(params string[] rows)
    {
        var map = new MapToDB(WorldLayout.Parse(string.Join('\n', rows)));
        map.CreateMapTile(MapType.大地图);
        map.CreateMapSubTile(MapType.大地图);
        MapToDB.CreateCity();
        foreach (var city in M_G_City.All) city.f_name = $"{(char)('A' + city.Index)}";
        return map;
    }

    protected static M_MapTile Cell(int x, int y) => M_MapTile.At(new Vector2(x, y))!;

    protected static M_G_City City(string name) => M_G_City.GetEntity(name) ?? M_G_City.NewEntity(city =>
    {
        city.f_name = name;
        city.f_showname = name;
    });

    void Note(LogLevel level, string text) => Logged.Add(text);
}
