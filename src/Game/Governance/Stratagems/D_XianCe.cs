namespace Fenggu.Game;

/// <summary>献策: the proposer argues for his stratagem, and the player takes it up or puts it off.</summary>
[Talk("献策", Roles = "tianzhe zhujue", Variables = "talk", Keys = "selectwujiang")]
public sealed class D_XianCe : DialogueInfo
{
    public D_XianCe(M_S_XianCe xianCe)
    {
        WuJiangs["tianzhe"] = xianCe.f_tian_wujiang?.f_name ?? "";
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["talk"] = xianCe.f_talk;
        actions["selectwujiang"] = () => GameWindow.ShowXianCeWuJiangSelectWindow().init(xianCe);
    }
}
