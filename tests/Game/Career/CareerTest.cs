namespace Fenggu.Game.Tests;

/// <summary>A test in the first year of a new life, on its real screens.</summary>
public abstract class CareerTest : GameTest
{
    protected CareerTest()
    {
        User = Headless.StartWithStage(seed: 1);
        QuickLife.Start();
        SampleGame.Play();
    }

    protected Driver User { get; }

    protected static M_S_WuJiang Player => ZhuJue.I;

    protected static bool Chronicled(string words) => M_S_Life.All.Any(line => line.f_desc.Contains(words));

    /// <summary>Gives the player a grade and lays out the duties that come with it.</summary>
    protected static void Promote(GuanJie grade)
    {
        Player.TakeGrade(grade);
        ZhiQuanManager.SeasonStart();
    }

    protected static M_S_CityPoint Point(string duty) => CityPoints.OfDuty(duty).Find(point => point.f_city == Option.I.f_city)!;

    protected static M_S_BuQu GiveTroops(int soldiers) => M_S_BuQu.Create(Player, M_G_BingZhong.Basic(BingZhongType.步兵)!, soldiers);

    protected static M_S_FuDiSheShi Unlock(string name, int capacity)
    {
        var facility = M_S_FuDiSheShi.FindEntity(row => row.f_showname == name && row.f_zhiye == ZhiYe.武官)!;
        facility.f_isunlock = true;
        facility.f_lv = 1;
        facility.f_params_int = [capacity];
        return facility;
    }

    /// <summary>Presses a key five times a second.</summary>
    /// <returns>The seconds it took.</returns>
    protected float PressUntil(Key key, Func<bool> isDone)
    {
        var seconds = 0f;
        for (; !isDone(); seconds += 0.2f)
        {
            Assert.True(seconds < 60, string.Join('|', User.Texts()));
            User.Press(key);
            User.Advance(0.2f);
        }
        return seconds;
    }

    /// <summary>Reads on until the choice is offered, and takes it.</summary>
    protected void Answer(string choice)
    {
        int Place() => GameDialogue.Running?.Choices.ToList().FindIndex(offered => offered.Text.StartsWith(choice)) ?? -1;
        PressUntil(Key.Enter, () => Place() >= 0);
        GameDialogue.Choose(Place());
    }
}
