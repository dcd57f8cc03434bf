using System.Text.RegularExpressions;

namespace Fenggu.Game.Tests;

/// <summary>An officer of high grade in 许昌, with troops and colleagues and the whole of the year before him.</summary>
public abstract class MissionSceneTest : GameTest
{
    protected MissionSceneTest()
    {
        MapSamples.Open(MissionSamples.Equip);
        Option.I.f_zhengling = 3;
    }

    protected Driver User { get; } = new();

    protected static M_S_MissionII Offer(string name)
    {
        var template = M_G_MissionII.Require(name);
        return MissionIIPlus.GetInstance(template)!.Create(template)!;
    }

    protected static M_S_MissionII Take(string name)
    {
        var mission = Offer(name);
        MissionOffice.Take(mission);
        GameResult.End();
        return mission;
    }

    /// <summary>What stands behind a label.</summary>
    protected string Told(string label) => User.All<Field>().Last(field => field.Label.Value == label).Content is Text text ? text.PlainText : "";

    /// <summary>Listens until the talk ends or asks for an answer.</summary>
    protected string Hear()
    {
        var heard = "";
        for (User.Settle(); GameDialogue.Running is { Choices.Count: 0 } talk; User.Settle())
        {
            heard += Regex.Replace(talk.Line, @"\[.*?\]", "") + "\n";
            GameDialogue.Advance();
        }
        return heard;
    }
}
