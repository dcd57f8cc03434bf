namespace Fenggu.Game;

/// <summary>方针: the first military aide reports the year's direction.</summary>
[Talk("方针", Roles = "wujiang", Variables = "cityname fangzhen mubiao lun", Finish = "report_finish")]
public sealed class D_FangZhen : DialogueInfo
{
    /// <summary>He hears it every year, so the aide has several ways to say it.</summary>
    const int Wordings = 3;

    public D_FangZhen(M_S_WuJiang aide, M_S_City city)
    {
        WuJiangs["wujiang"] = aide.f_name;
        variables["cityname"] = city.ShowName();
        variables["fangzhen"] = $"{city.f_fangzhen}";
        variables["mubiao"] = city.Objective() is { } target ? $"，攻略目标是[em2]{target.ShowName()}[/em2]" : "";
        variables["lun"] = Option.I.f_nian % Wordings;
        actions["report_finish"] = Option.ShowJueWeiShengJi;
    }
}

/// <summary>献策提醒: the first civil aide says why there are no proposals: no direction is set yet, or all are dealt with.</summary>
[Talk("献策提醒", Roles = "wujiang", Servants = "wujiang", Variables = "start cityname zhujuexingming zhujuechenghu", Keys = "confirm?")]
public sealed class D_XianCeTiXing : DialogueInfo
{
    public D_XianCeTiXing(M_S_WuJiang aide, Action? setDirection = null)
    {
        WuJiangs["wujiang"] = aide.f_name;
        variables["start"] = setDirection == null ? 1 : 0;
        variables["cityname"] = Domain.Home.ShowName();
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        variables["zhujuechenghu"] = ZhuJue.I.GetChengHu();
        if (setDirection != null) actions["confirm"] = setDirection;
    }
}
