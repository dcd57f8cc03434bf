namespace Fenggu.Game;

/// <summary>所属变更: an event has posted the player to another city.</summary>
[Talk("所属变更", Roles = "chuanlingbing", Variables = "zhujuechenghu rendi", Finish = "yidong_yes yidong_no")]
public sealed class D_SuoShuBianGeng : DialogueInfo
{
    public D_SuoShuBianGeng()
    {
        WuJiangs["chuanlingbing"] = Allegiance.Messenger;
        this.OfferMove(GameController.SeasonStart2);
    }
}
