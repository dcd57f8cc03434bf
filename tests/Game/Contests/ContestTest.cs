namespace Fenggu.Game.Tests;

/// <summary>A test in a life whose player and rival are alike: all abilities 60, rested, with no skills and nothing in hand.</summary>
public abstract class ContestTest : GameTest
{
    protected ContestTest()
    {
        QuickLife.Start();
        Rival = M_S_WuJiang.Require("华雄");
        foreach (var person in new[] { Hero, Rival })
        {
            person.f_r_wuyi = 60;
            person.f_r_wencai = 60;
            person.f_tili = 100;
            foreach (var skill in person.Skills().ToList()) skill.Delete();
            foreach (var item in M_S_BaoWu.By_wujiang(person).ToList()) item.DeleteWithDetail();
            foreach (var ability in M_G_Attribute.FindEntities(row => row.f_dbname is ['w', 'y' or 'c', '_', ..]))
                M_S_NengLi.By_wujiang(person)[0].Set(ability.f_dbname, 60);
        }
    }

    protected static M_S_WuJiang Hero => ZhuJue.I;

    protected M_S_WuJiang Rival { get; }

    protected static void Learn(string skill, bool isLearned = true) => M_S_Skill.Create(Hero, M_G_Skill.Require(skill), isLearned);

    /// <summary>Reads the running talk up to its next question or its end, and answers with all that was said.</summary>
    protected static string Listen(Driver player)
    {
        var heard = "";
        for (player.Settle(); GameDialogue.Running is { Choices.Count: 0 } && !GameWindow.isShowing(); player.Settle())
        {
            heard += string.Concat(player.Texts());
            GameDialogue.Advance();
        }
        return heard;
    }
}
