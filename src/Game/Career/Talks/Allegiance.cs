namespace Fenggu.Game;

/// <summary>What the talks share in which the player is sent to another city or loses his lord. Each hands the year on once.</summary>
static class Allegiance
{
    public const string Messenger = "传令兵", Sage = "司马徽";

    /// <summary>He may go to his new city at once, or stay where he is.</summary>
    public static void OfferMove(this DialogueInfo talk, Action goOn)
    {
        talk.variables["zhujuechenghu"] = ZhuJue.I.ChengHuByHisOwn();
        talk.variables["rendi"] = ZhuJue.City?.ShowName() ?? "";
        talk.actions["yidong_no"] = () => Leave(goOn);
        talk.actions["yidong_yes"] = () =>
        {
            WarReports.MoveHome();
            GameController.LoadCity();
            Leave(goOn);
        };
    }

    /// <summary>He may choose another faction, or end this life in the mountains.</summary>
    public static void OfferNewLord(this DialogueInfo talk, Action<M_S_ShiLi> confirmShili)
    {
        talk.WuJiangs["shuijing"] = Sage;
        talk.actions["selectshili"] = () => GameWindow.ShowXuanZeShiLiWindow().Init(confirmShili);
        talk.actions["gameover"] = () =>
        {
            Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}从此归隐山林，不问世事。");
            Leave(PlayersDeath.EndLife);
        };
    }

    public static void Leave(Action goOn)
    {
        GameDialogue.StopConversation();
        goOn();
    }
}
