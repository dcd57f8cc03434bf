namespace Fenggu.Game;

/// <summary>资源上交: an aide presents the cities' tribute to the ruling player.</summary>
[Talk("资源上交", Roles = "juncheng", Keys = "chakanmingxi querenshouxia")]
public sealed class D_ShangJiao : DialogueInfo
{
    public D_ShangJiao(M_S_WuJiang juncheng)
    {
        WuJiangs["juncheng"] = juncheng.f_name;
        actions["querenshouxia"] = Accept;
        actions["chakanmingxi"] = () =>
        {
            SE.Page.Play();
            GameWindow.ShowShangJiaoQingDanWindow().Init((Action)Accept);
        };
    }

    static void Accept()
    {
        GameDialogue.StopConversation();
        Tribute.DeliverAll();
        SE.OK1.Play();
        GameResult.Say("资源已收下", ResultType.GOOD);
        DB.Save();
    }
}
