namespace Fenggu.Game;

/// <summary>A talk for trying out a lesson. Nothing starts one, and no script is shipped for it.</summary>
public abstract class TrialTalk : DialogueInfo
{
    protected TrialTalk(string title, string role, string teacher, int step)
    {
        DialogueName = title;
        WuJiangs[role] = M_S_WuJiang.FindEntity(person => person.FullName() == teacher)?.f_name ?? "";
        variables["xingming"] = ZhuJue.I.FullName();
        variables["step"] = step;
        actions["exitgame"] = () => GameScenes.LoadScene(Scenes.TestStart);
        Option.I.f_jiaochengstep = step + 1;
    }
}

/// <summary>教程Test1: a trial lesson by 诸葛亮.</summary>
public sealed class D_TestTutor01 : TrialTalk
{
    public D_TestTutor01(int step) : base("教程Test1", "zhugeliang", "诸葛亮", step)
    {
        variables["sheshi"] = "工坊";
        variables["wujiang"] = "简雍";
    }
}

/// <summary>教程Test2: a trial lesson by 程昱.</summary>
public sealed class D_TestTutor02(int step) : TrialTalk("教程Test2", "chengyu", "程昱", step);
