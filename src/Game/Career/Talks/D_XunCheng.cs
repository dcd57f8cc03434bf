namespace Fenggu.Game;

/// <summary>巡城: what the player met with on his patrol, and the townsfolk's thanks.</summary>
[Talk("巡城", Roles = "zhujue baixing", Variables = "zhujuexingming jianwen", Keys = "checkshengbing", Finish = "reward")]
public sealed class D_XunCheng : DialogueInfo
{
    const int Incidents = 8;

    public D_XunCheng(Action rewardAction)
    {
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        WuJiangs["baixing"] = "百姓";
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        // By the calendar rather than by chance, so that patrols in a row never tell the same story.
        variables["jianwen"] = (Option.I.f_nian * 5 + Option.f_day / WuGuanManager.PatrolDays) % Incidents;
        actions["reward"] = rewardAction;
        actions["checkshengbing"] = () =>
        {
            Readiness.AnnounceIllness();
            GameTutor.Next("执行巡城");
        };
    }
}
