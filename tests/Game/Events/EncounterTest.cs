using System.Text.RegularExpressions;

namespace Fenggu.Game.Tests;

/// <summary>An encounter on the stage, where every line waits to be read. The player is tired, and away from home.</summary>
public abstract class EncounterTest : GameTest
{
    protected const int Stamina = 40;

    const string EarlierNews = "供养不足";

    protected EncounterTest()
    {
        Player = Headless.StartWithStage(seed: 1);
        QuickLife.Start();
        ZhuJue.I.f_tili = Stamina;
        ZhuJue.I.f_suozai = "襄阳";
    }

    protected Driver Player { get; }

    protected static M_S_WuJiang Guest => M_S_WuJiang.Require(GameDialogue._info!.WuJiangs["wujiangname"]);

    /// <summary>What the floating lines report since the encounter began.</summary>
    protected static string Told =>
        GameResult.Lines is [(EarlierNews, _)] ? "" : string.Join(' ', GameResult.Lines.Select(line => line.Text));

    /// <summary>The line of the talk that is being read.</summary>
    protected static string Tale => GameDialogue.Running?.Line ?? "";

    protected static M_S_FuDiSheShi Room(string name) => Mansion.Facility(name);

    protected static M_S_GameEvent Row(string name) => M_S_GameEvent.Require(name);

    /// <summary>Begins the encounter and reads on to its question.</summary>
    /// <returns>All that was said.</returns>
    protected static string Meet(string name)
    {
        GameResult.Say(EarlierNews, ResultType.BAD);
        Assert.True(GameEventII.Begin(Row(name)));
        var said = Tale;
        while (GameDialogue.Running!.Choices.Count == 0)
        {
            GameDialogue.Advance();
            said += Tale;
        }
        return said;
    }

    /// <summary>A figure or a text that the encounter has made up for its lines.</summary>
    protected static T Offered<T>(string variable) => (T)GameDialogue._info!.variables[variable];

    /// <summary>Gains are told in one colour, losses in another.</summary>
    protected void Answer(int answer)
    {
        GameDialogue.Choose(answer);
        Player.Settle();
        Assert.All(GameResult.Lines, line =>
            Assert.Equal(Regex.IsMatch(line.Text, "不足|-|失|下降|疏远|生病") ? ResultType.BAD : ResultType.GOOD, line.Type));
    }

    protected static void Befriend(int closeness)
    {
        foreach (var person in M_S_WuJiang.All) person.f_qinmi = closeness;
    }

    protected static void FillShelf(int copies)
    {
        foreach (var book in M_S_LessonII.All) book.f_qty = copies;
    }
}
