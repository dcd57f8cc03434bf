namespace Fenggu.Game.Tests;

/// <summary>A test in a new life without a stage: lines pass by themselves, and only menus wait.</summary>
public abstract class FamilyTest : GameTest
{
    protected FamilyTest() => QuickLife.Start().f_xingges = [];

    protected static M_S_WuJiang Player => ZhuJue.I;

    protected static Dictionary<string, object> Talk => GameDialogue._info!.variables;

    protected static IEnumerable<string> Offered => GameDialogue.Running!.Choices.Select(choice => choice.Text);

    protected static void Meet(M_S_WuJiang general) => GameDialogue.StartConversation(new D_WuJiang(general));

    protected static void Answer(params string[] choices)
    {
        foreach (var choice in choices)
        {
            Assert.Contains(Offered, text => text.StartsWith(choice));
            GameDialogue.Choose(Offered.ToList().FindIndex(text => text.StartsWith(choice)));
        }
    }

    /// <summary>As the gift window does it.</summary>
    protected static void Give(M_S_BaoWu gift)
    {
        var window = new SongLiWindow();
        window.selectBaoWu(gift);
        window.Confirm();
    }
}
