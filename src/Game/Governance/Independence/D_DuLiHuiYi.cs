namespace Fenggu.Game;

/// <summary>独立会议: having heard the council, the player declares at once (false) or has it argued out (true).</summary>
[Talk("独立会议", Roles = "zhujue", Variables = "zhichi guanwang fandui", Finish = "anpailunzhan zhijieduli")]
public sealed class D_DuLiHuiYi : DialogueInfo
{
    public D_DuLiHuiYi(DuLiInfos duLiInfos, Action<bool> action)
    {
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["zhichi"] = duLiInfos.Who(DuLiTaiDu.支持).Count;
        variables["guanwang"] = duLiInfos.Who(DuLiTaiDu.观望).Count;
        variables["fandui"] = duLiInfos.Who(DuLiTaiDu.反对).Count;
        actions["anpailunzhan"] = () => action(true);
        actions["zhijieduli"] = () => action(false);
    }
}
