namespace Fenggu.Game.Tests;

public sealed class KeyStoreTests : DiskTest
{
    [Fact]
    public void Values_outlive_the_program_and_the_wrong_type_reads_as_absent()
    {
        DB.SaveKey(DBKey.BGM, false);
        DB.SaveKey(DBKey.TianFu, ["威1", "贤2"]);
        DB.SaveKey(DBKey.DS人生剧, "many");
        Restart();

        Assert.Equal((false, true), (DB.LoadKeyToBool(DBKey.BGM), DB.LoadKeyToBool(DBKey.SE)));
        Assert.Equal(["威1", "贤2"], DB.LoadKeyToList(DBKey.TianFu));
        Assert.Empty(DB.LoadKeyToList(DBKey.BGM));
        Assert.Equal(("", "many"), (DB.LoadKeyToString(DBKey.TianFu), DB.LoadKeyToString(DBKey.DS人生剧)));
        Assert.Equal([1, 2], [DB.IncKeyToInt(DBKey.DS人生剧), DB.IncKeyToInt(DBKey.DS人生剧)]);
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("empty")]
    [InlineData("missing")]
    [InlineData("swapped")]
    public void A_damaged_store_gives_way_to_the_one_before(string how)
    {
        DB.SaveKey(DBKey.LiLianPoint, 700);
        Restart();
        DB.SaveKey(DBKey.SE, false);
        Restart();
        Spoil(Path.Combine(Folder, "keys"), how);
        Restart();
        Assert.Equal(700, DB.LoadKeyToInt(DBKey.LiLianPoint));
    }

    [Fact]
    public void Key_strings_differ_and_never_change()
    {
        Assert.Distinct(Enum.GetValues<DBKey>().Select(key => key.ToKeyString()));
        Assert.Equal("1876290028", DBKey.LiLianPoint.ToKeyString());
    }

    [Fact]
    public void Names_stay_unique_while_the_clock_stands_still_or_goes_back()
    {
        var names = Enumerable.Range(0, 2500).Select(_ => ID.create()).ToList();
        WallClock.Fixed = WallClock.Now.AddTicks(-1);
        names.AddRange(Enumerable.Range(0, 2500).Select(_ => ID.create()));

        Assert.Distinct(names);
        Assert.Equal(["9001", "9000", "9001"], [names[0][^4..], names[999][^4..], names[1000][^4..]]);
    }
}
