namespace Fenggu.Game;

/// <summary>改日: a town person asks the player, as befits his trade, to come another day.</summary>
[Talk("改日", Roles = "npc", Variables = "zhiye chenghu")]
public sealed class D_GaiRi : DialogueInfo
{
    public D_GaiRi(M_S_WuJiang townsman)
    {
        WuJiangs["npc"] = townsman.f_name;
        (variables["zhiye"], variables["chenghu"]) = (townsman.f_zhiye, ZhuJue.I.GetChengHu());
    }
}
