namespace Fenggu.Game;

/// <summary>主角势力灭亡: an event has ended the player's faction. 司马徽 asks what he will do.</summary>
[Talk("主角势力灭亡", Roles = "shuijing", Finish = "selectshili gameover")]
public sealed class D_ZhuJueShiLiMieWang : DialogueInfo
{
    public D_ZhuJueShiLiMieWang() => this.OfferNewLord(confirmShili);

    public static void confirmShili(M_S_ShiLi shili)
    {
        Service.JoinAsPlayer(shili);
        M_S_WuJiang.ForEachEntity(Colleagues.Dissolve, person => person.f_isteammate);
        Allegiance.Leave(GameController.SeasonStart2);
    }
}
