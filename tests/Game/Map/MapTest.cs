namespace Fenggu.Game.Tests;

/// <summary>A test in the game scene, with the player on the map before the gate of his home city.</summary>
public abstract class MapTest : GameTest
{
    protected MapTest()
    {
        Player = Headless.StartWithStage(seed: 1);
        MapSamples.Open();
        Player.Settle();
    }

    protected Driver Player { get; }

    protected static CamaraManager Map => CamaraManager.instance!;

    protected static M_S_City Home => ZhuJue.City!;

    protected static M_S_City City(string name) => M_S_City.Require(name);

    protected static void SetFriendliness(string city, int value) =>
        M_S_ShiLiGuanXi.FindEntity(row => row.f_shili1 == ZhuJue.ShiLi && row.f_shili2 == City(city).GetShiLi())!.f_youhao = value;

    protected CityButton ButtonOf(string city) => Player.All<CityButton>().Single(button => button.showname == city);

    /// <summary>Clicks through the lines of a talk until it asks or ends.</summary>
    protected void Listen()
    {
        for (Player.Settle(); GameDialogue.Running is { Choices.Count: 0 }; Player.Settle()) GameDialogue.Advance();
    }
}
