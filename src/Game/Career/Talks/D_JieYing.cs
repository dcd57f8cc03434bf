namespace Fenggu.Game;

/// <summary>劫营: the last word after a raid, from the beaten guard or from the beaten player.</summary>
[Talk("劫营", Roles = "juese", Variables = "step", Finish = "checkshengbing")]
public sealed class D_JieYing : DialogueInfo
{
    public D_JieYing(bool hasWon)
    {
        WuJiangs["juese"] = hasWon ? WuGuanManager.CampGuard : ZhuJue.I.f_name;
        variables["step"] = hasWon ? 0 : 1;
        actions["checkshengbing"] = () => Readiness.AnnounceIllness();
    }
}
