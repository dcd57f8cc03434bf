namespace Fenggu.Game.Tests;

/// <summary>A life in the game scene, with the player in the streets of his own city.</summary>
public abstract class CityTest : GameTest
{
    protected CityTest()
    {
        Headless.StartWithStage(seed: 1);
        User = CitySamples.Arrive();
    }

    protected Driver User { get; }

    protected static M_S_City City => M_S_City.Require(Option.I.f_city);

    protected static string LastMessage => GameResult.Lines[^1].Text;

    protected void Click(string caption)
    {
        User.Click(caption);
        User.Settle();
    }

    protected void Escape()
    {
        User.Press(Key.Escape);
        User.Settle();
    }
}
