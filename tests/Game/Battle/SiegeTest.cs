namespace Fenggu.Game.Tests;

/// <summary>The player before the year's siege of his city, or by it.</summary>
public abstract class SiegeTest : GameTest
{
    protected Driver User { get; } = new();

    protected static M_S_City Home => ZhuJue.City!;

    protected static ArmyRoster Roster(M_S_Battle siege, int generals) => new(siege, Home, [.. Home.GetWuJiangs().Take(generals)]);

    protected static void Organise(M_S_Battle siege) => GameWindow.ShowJunDuiBuShuWindow().Init(siege, Home, Home.GetWuJiangs());

    /// <summary>Reads through talks until something with the caption can be clicked.</summary>
    protected void Click(params string[] captions)
    {
        foreach (var caption in captions)
        {
            for (var lines = 0; lines < 20; lines++)
            {
                User.Settle(frame: 0.1f);
                if (GameDialogue.Running is not { Choices.Count: 0 } || GameWindow.isShowing()) break;
                GameDialogue.Advance();
            }
            User.Click(caption);
        }
        User.Settle(frame: 0.1f);
    }
}
