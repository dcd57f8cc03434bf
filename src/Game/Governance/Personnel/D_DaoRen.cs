namespace Fenggu.Game;

/// <summary>到任: the general whom the lord has sent reports to the player, and says what he is good at.</summary>
[Talk("到任", Roles = "wujiang zhujue", Variables = "xingming wu chenghu cityname techang lun gujiu")]
public sealed class D_DaoRen : DialogueInfo
{
    const int Wordings = 3, Strengths = 2;

    public D_DaoRen(M_S_WuJiang general)
    {
        var isAcquainted = general.f_qinmi >= Manner.Acquainted;
        WuJiangs["wujiang"] = general.f_name;
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["xingming"] = general.FullName();
        variables["wu"] = general.f_wj_zhiye == ZhiYe.武官;
        variables["chenghu"] = isAcquainted ? new Manner(general).Address : ZhuJue.I.f_xing + ZhuJue.I.GetChengHu();
        variables["cityname"] = Domain.Home.ShowName();
        variables["techang"] = string.Join("、", BestAbilities(general).Select(ability => $"[em1]{ability}[/em1]"));
        variables["gujiu"] = isAcquainted;
        variables["lun"] = Option.I.f_zouzhang % Wordings;
    }

    static IEnumerable<string> BestAbilities(M_S_WuJiang general) => M_G_Attribute.FindEntities(ability => !ability.f_ismain)
        .OrderByDescending(ability => general.NengLiRow()?.Get<int>(ability.f_dbname) ?? 0)
        .Take(Strengths).Select(ability => ability.f_showname);
}
