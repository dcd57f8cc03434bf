namespace Fenggu.Game;

/// <summary>寒暄: a general greets the player, who may look at his page.</summary>
[Talk("寒暄", Roles = "wujiang", Variables = "shenfen zhiye tongliao chenghu", Keys = "qingbao")]
public sealed class D_HanXuan : DialogueInfo
{
    public D_HanXuan(M_S_WuJiang general)
    {
        WuJiangs["wujiang"] = general.f_name;
        (variables["shenfen"], variables["zhiye"]) = ($"{general.f_shenfen}", $"{general.f_wj_zhiye}");
        (variables["tongliao"], variables["chenghu"]) = (general.f_shili == ZhuJue.I.f_shili, ZhuJue.I.GetChengHu());
        actions["qingbao"] = () => GamePage.ShowCharacter(general);
    }
}
