namespace Fenggu.Game;

/// <summary>The player stands at a mission's place: a last look at it before he sets to work.</summary>
[Help("任务")]
public sealed class MissionPrepareWindow : Window
{
    readonly Speaker speaker = new(ZhuJue.I);
    readonly MissionBrief brief = new();
    M_S_MissionII _Mission = null!;

    public MissionPrepareWindow() : base(Medium)
    {
        Body.Add(speaker, brief);
        GameTutor.RegisterListener("进行任务", Buttons.Add("进行任务", confirm));
        Buttons.Add("取消", Close);
    }

    public void init(M_S_MissionII mission)
    {
        _Mission = mission;
        Title = mission.f_showname;
        var info = brief.Show(mission);
        speaker.Words.Value = Thought(info);
        brief.Line("耗时", DayWords.Taking(info.day));
        brief.Line("体力", StaminaWords.After(info.day));
        if (info.helpQty > 0) brief.Line("同行", $"0 / {info.helpQty}");
    }

    public void confirm()
    {
        Close();
        if (_Mission.f_mission?.f_level == MissionLevel.下级) GameMissionII.MissionStart(_Mission);
        else if (GameMissionII.CanSetOut()) GameWindow.ShowMissionWuJiangSelectWindow().init(_Mission);
        GameTutor.Next("进行任务");
    }

    static string Thought(MissionInfo info) => info.difficult switch
    {
        _ when ZhuJue.f_isshengbing => "病体沉重，还是先将养些时日罢。",
        _ when ZhuJue.f_tili - info.day / 2 < ZhuJue.IllBelow => "连日劳顿，再撑这一趟，只怕要病倒。",
        MissionDifficult.力有不逮 => "凭我眼下的本事，此行凶多吉少……",
        MissionDifficult.勉为其难 => "这差事不好办，须得步步留神。",
        MissionDifficult.力所能及 => "只要处置得当，应当不负所托。",
        _ => "此等差事，手到擒来。",
    };
}
