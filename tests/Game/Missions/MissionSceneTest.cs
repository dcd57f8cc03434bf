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
    protected string Told(string label) => ((Text)User.All<Field>().Last(field => field.Label.Value == label).Content).PlainText;

    /// <summary>Agrees to look at a painting and a poem, and looks at them to the end or not.</summary>
    protected void AcceptOffer(bool isSeen)
    {
        User.Press(Key.Enter);
        Ads.ReturnInfo(isSeen ? Ads.Rewarded : "");
        User.Advance(4);
        if (User.All<Interlude>().Any()) User.Find<Interlude>().Destroy();
        Ads.OnApplicationFocus(true);
        User.Settle();
    }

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
