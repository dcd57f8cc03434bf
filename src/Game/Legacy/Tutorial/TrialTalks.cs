namespace Fenggu.Game;

/// <summary>A talk for trying out a lesson. Nothing in play starts one.</summary>
public abstract class TrialTalk : DialogueInfo
{
    protected TrialTalk(string role, string teacher, int step)
    {
        WuJiangs[role] = M_S_WuJiang.FindEntity(person => person.FullName() == teacher)?.f_name ?? "";
        variables["xingming"] = ZhuJue.I.FullName();
        variables["step"] = step;
        actions["exitgame"] = Exit;
        Option.I.f_jiaochengstep = step + 1;
    }

    static void Exit()
    {
        TestStart.StartAction = StartActionType.返回界面;
        GameScenes.LoadScene(Scenes.TestStart);
    }
}

/// <summary>教程Test1: a trial lesson by 诸葛亮.</summary>
[Talk("教程Test1", Roles = "zhugeliang", Variables = "xingming step sheshi wujiang", Keys = "exitgame")]
public sealed class D_TestTutor01 : TrialTalk
{
    public D_TestTutor01(int step) : base("zhugeliang", "诸葛亮", step)
    {
        variables["sheshi"] = "工坊";
        variables["wujiang"] = "简雍";
    }
}

/// <summary>教程Test2: a trial lesson by 程昱.</summary>
[Talk("教程Test2", Roles = "chengyu", Variables = "xingming step", Keys = "exitgame")]
public sealed class D_TestTutor02(int step) : TrialTalk("chengyu", "程昱", step);
