namespace Fenggu.Game;

/// <summary>校尉: the quartermaster deals in men and tallies. No city ever has him at his post.</summary>
[Talk("军需", Roles = "xiaowei", Variables = Shared + "istaishou", Keys = "buchongbuqu duihuanjunfu bingzhongbili")]
public sealed class D_XiaoWei : TownTalk
{
    public D_XiaoWei(M_S_WuJiang wuJiang) : base("xiaowei", wuJiang)
    {
        variables["istaishou"] = ZhuJue.City?.IsGovernedByPlayer() == true;
        actions["buchongbuqu"] = () => GameWindow.ShowZhaoMuBuQuWindow();
        actions["duihuanjunfu"] = () => GameWindow.ShowDuiHuanJunFuWindow().init(wuJiang);
        actions["bingzhongbili"] = () => GameWindow.ShowBingZhongBiLiWindow().init(ZhuJue.City!);
    }
}
