namespace Fenggu.Game;

/// <summary>What duties and memos ask of the player's mansion.</summary>
static class Household
{
    public static M_S_FuDiSheShi? Facility(string name)
    {
        var career = ZhuJue.I.f_wj_zhiye;
        return M_S_FuDiSheShi.FindEntity(facility => facility.f_showname == name && facility.f_zhiye == career);
    }
}
