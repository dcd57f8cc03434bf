namespace Fenggu.Game;

/// <summary>所属变更: an event has posted the player to another city, or has cost him his post or cities that he governed.</summary>
[Talk("所属变更", Roles = "chuanlingbing", Variables = "zhujuechenghu rendi gaizhu shiluo", Finish = "yidong_yes yidong_no")]
public sealed class D_SuoShuBianGeng : DialogueInfo
{
    /// <param name="losses">See <see cref="Tenure.Losses"/>.</param>
    public D_SuoShuBianGeng(bool isMoved, string losses)
    {
        variables["gaizhu"] = isMoved;
        variables["shiluo"] = losses;
        WuJiangs["chuanlingbing"] = Allegiance.Messenger;
        this.OfferMove(GameController.SeasonStart2);
    }

    public override bool IsWeighty => true;
}
