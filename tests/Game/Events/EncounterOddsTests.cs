namespace Fenggu.Game.Tests;

public sealed class EncounterOddsTests : GameTest
{
    const int Meetings = 600, Purse = 3000, Half = 50;

    public EncounterOddsTests() => QuickLife.Start();

    /// <summary>The first answer is given where none is named. The bounds are those of the change with luck and without.</summary>
    [Theory]
    [InlineData("商业投资", "gold", 70, 1600, 2400, -2000, -2000)]
    [InlineData("商业投资", "gold", 70, 800, 1200, -1000, -1000, 1)]
    [InlineData("商业投资", "gold", 70, 400, 600, -500, -500, 2)]
    [InlineData("算命", "gold", 0, 0, 0, -400, -400)]
    [InlineData("算命", "fate", 75, 10, 15, 0, 0)]
    [InlineData("算命", "fate and health", 0, 0, 0, -10, -5, 1)]
    [InlineData("试药", "health", 50, 5, 10, -10, -5)]
    [InlineData("探寻宝藏", "items", 60, 1, 1, 0, 0)]
    public void A_gamble_comes_off_as_often_as_it_should_and_stays_within_its_bounds(
        string name, string measure, int percent, int leastGain, int mostGain, int worstLoss, int mildestLoss, int answer = 0)
    {
        var changes = Enumerable.Range(0, Meetings).Select(_ => Change(name, measure, answer)).ToList();
        Assert.InRange(100 * changes.Count(change => change > 0) / Meetings, percent - 9, percent + 9);
        Assert.All(changes, change => Assert.InRange(change, change > 0 ? leastGain : worstLoss, change > 0 ? mostGain : mildestLoss));
    }

    [Theory]
    [InlineData(1999, false)]
    [InlineData(2000, true)]
    [InlineData(3200, true)]
    public void The_pedlar_offers_only_what_the_purse_can_pay(int purse, bool comes)
    {
        var pedlar = M_S_GameEvent.Require("行脚商人");
        ZhuJue.f_gold = purse;
        Assert.Equal(comes, GameEventII.GetObject(pedlar)!.isActive(pedlar));
        for (var visit = 0; comes && visit < 50; visit++)
        {
            var offer = new SJE_02_XingShangRen();
            offer.OtherInit();
            Assert.True(offer.CanStart);
            Assert.InRange((int)offer.variables["jiage"], 1500, purse);
        }
    }

    [Fact]
    public void The_lord_only_watches_the_contest_of_his_officers()
    {
        foreach (var officer in ZhuJue.ShiLi!.Officers().Where(officer => !officer.IsRuler() && !officer.IsPlayer())) officer.f_isdead = true;
        Assert.False(GameEventII.Begin(M_S_GameEvent.Require("势力比试")));
    }

    static int Change(string name, string measure, int answer)
    {
        int Measured() => measure switch
        {
            "gold" => ZhuJue.f_gold,
            "fate" => Option.I.f_mingshu,
            "health" => Option.I.f_tipo,
            "fate and health" => Option.I.f_mingshu + Option.I.f_tipo,
            _ => ZhuJue.I.Items().Count(),
        };
        ZhuJue.I.f_gold = Purse;
        Option.I.f_day = 0;
        Option.I.f_mingshu = Half;
        Option.I.f_tipo = Half;
        var before = Measured();
        GameEventII.Begin(M_S_GameEvent.Require(name));
        GameDialogue.Choose(answer);
        return Measured() - before;
    }
}
