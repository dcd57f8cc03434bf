namespace Fenggu.Pictures.Tests;

/// <summary>Maps, cities, the mansion and battlefields. Files in `content/pictures` go by these paths, so they stay as they are.</summary>
public class PlacePathTests
{
    static readonly Dictionary<string, Func<string, object?>> Kinds = new()
    {
        ["Texture/Map/春"] = MapPicture.Read,
        ["Texture/Map/Cloud2"] = CloudPicture.Read,
        ["Texture/Map/Realm/55,60.5,#34549B;60,46,"] = RealmPicture.Read,
        ["Texture/Map/春|Texture/Map/Realm/60,46,"] = LayeredPicture.Read,
        ["Texture/City/春_许昌"] = CityPicture.Read,
        ["Texture/Mansion/春_1100"] = MansionPicture.Read,
        ["Texture/Yard/春_书斋_2"] = CourtyardPicture.Read,
        ["Texture/Paddock/春_2"] = PaddockPicture.Read,
        ["Texture/BattleGround/spring_01"] = BattleGroundPicture.Read,
    };

    [Fact]
    public void A_path_is_read_as_it_was_written()
    {
        Claim owned = new(new(55, 60.5f), Color.Rgb(0x34549B)), free = new(new(60, 46), null);

        AssertPath("Texture/Map/春", new MapPicture("春"), map => map.Path, MapPicture.Read);
        AssertPath("Texture/Map/Cloud2", new CloudPicture(2), cloud => cloud.Path, CloudPicture.Read);
        AssertPath("Texture/Map/Realm/55,60.5,#34549B;60,46,", new RealmPicture([owned, free]), realm => realm.Path, RealmPicture.Read);
        AssertPath("A|B", new LayeredPicture("A", "B"), layers => layers.Path, LayeredPicture.Read);
        AssertPath("Texture/City/春_许昌", new CityPicture("春", "许昌"), city => city.Path, CityPicture.Read);
        CityPicture taken = new("秋", "许昌") { Banner = (Color.Rgb(0x34549B), "曹") };
        AssertPath("Texture/City/秋_许昌@#34549B曹", taken, city => city.Path, CityPicture.Read);
        AssertPath("Texture/Mansion/春_1105", new MansionPicture("春", [1, 1, 0, 5]), mansion => mansion.Path, MansionPicture.Read);
        AssertPath("Texture/Yard/春_书斋_2", new CourtyardPicture("春", "书斋", 2), yard => yard.Path, CourtyardPicture.Read);
        AssertPath("Texture/Paddock/春_2", new PaddockPicture("春", 2), paddock => paddock.Path, PaddockPicture.Read);
        AssertPath("Texture/BattleGround/autume_01", new BattleGroundPicture("秋", 1), field => field.Path, BattleGroundPicture.Read);
    }

    [Fact]
    public void No_kind_reads_the_path_of_another()
    {
        foreach (var (own, read) in Kinds)
            Assert.Equal([own], Kinds.Keys.Where(path => read(path) != null));
    }

    static void AssertPath<T>(string path, T picture, Func<T, string> pathOf, Func<string, T?> read) where T : class
    {
        Assert.Equal(path, pathOf(picture));
        Assert.Equivalent(picture, read(path), strict: true);
    }
}
