namespace Fenggu.Game;

/// <summary>The player's words before an older mission (`step` 0) and after it (1). Its runner adds the key that goes on.</summary>
[Talk("密令", Roles = "zhujue", Variables = "zhujuexingming step iswin", Finish = $"{StartKey}? {FinishKey}?")]
public sealed class MissionTalk : DialogueInfo
{
    public const string StartKey = "StartDanTiao", FinishKey = "Finish";

    public MissionTalk(string title)
    {
        DialogueName = title;
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        variables["step"] = 0;
    }
}
