namespace Fenggu.Game.Tests;

/// <summary>A test in the year 207, in 刘备's service. Without a stage, lines pass by themselves and only questions wait.</summary>
public abstract class TaleTest : GameTest
{
    protected TaleTest() => TaleSamples.Live();

    protected static M_S_WuJiang Person(string name) => M_S_WuJiang.Require(name);

    /// <summary>Makes somebody whom no duel or debate can go against.</summary>
    protected static void MakePeerless(M_S_WuJiang person)
    {
        person.f_r_wuyi = 400;
        person.f_r_wencai = 400;
        foreach (var ability in M_G_Attribute.SubAbilities) person.NengLiRow()!.Set(ability.f_dbname, 400);
    }

    /// <summary>Reads on to the next question, or to the end.</summary>
    protected static void Read(Driver player)
    {
        for (player.Settle(); GameDialogue.Running is { Choices.Count: 0 } talk; player.Settle())
        {
            Assert.DoesNotContain("[var=", talk.Line);
            GameDialogue.Advance();
        }
    }

    /// <summary>Gives an answer, fights the duel or debate that it leads to in its own scene, and reads on.</summary>
    protected static void Answer(Driver player, int choice)
    {
        GameDialogue.Choose(choice);
        player.Settle();
        if (player.Stage.Scene is ContestScene scene)
        {
            player.SetUp().Click("开始");
            scene.Skip();
            player.Settle();
            scene.LeaveSheZhan();
        }
        Read(player);
    }
}
