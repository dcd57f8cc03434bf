namespace Fenggu.Game;

/// <summary>任务报告: the player reports the mission he has just finished, and is paid.</summary>
[Talk("任务报告", Roles = "zhubu zhujue", Variables = "zhujuexingming chenghu renwuname isperfect banza shangyu ligong zhengling suimo",
    Keys = "tijiao", Finish = "finish")]
public sealed class D_TiJiaoRenWu : DialogueInfo
{
    public D_TiJiaoRenWu()
    {
        var player = ZhuJue.I;
        var mission = GameMissionII.Taken;
        var grade = M_G_GuanJie.Of(player.f_guanjie);
        WuJiangs["zhubu"] = MissionOffice.Registrar?.f_name ?? "";
        WuJiangs["zhujue"] = player.f_name;
        variables["zhujuexingming"] = player.FullName();
        variables["chenghu"] = player.GetChengHu();
        variables["renwuname"] = mission?.f_showname ?? "";
        variables["isperfect"] = mission?.f_plus == 1;
        variables["banza"] = mission?.f_result == 0;
        variables["shangyu"] = Math.Max(0, grade.f_mubiao - player.f_niangongxian);
        variables["ligong"] = grade.EarnsMerits ? Math.Max(0, grade.f_ligong - player.f_niangongxian) : -1;
        variables["zhengling"] = Option.I.f_zhengling;
        variables["suimo"] = Readiness.IsOutOfDays(staysPut: true);
        actions["tijiao"] = MissionOffice.Report;
        actions["finish"] = Finish;
    }

    static void Finish()
    {
        Readiness.AnnounceIllness();
        GameTutor.Next("汇报任务");
        TutorMethod.StartTutor(TutorType.势力功过);
    }
}
