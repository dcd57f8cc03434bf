namespace Fenggu.Game;

/// <summary>主记: the record clerk keeps the faction's storehouse.</summary>
[Talk("主记", Roles = "zhuji", Servants = "zhuji", Variables = Shared + "gongxian", Keys = "duihuanwuzi")]
public sealed class D_ZhuJi : TownTalk
{
    public D_ZhuJi(M_S_WuJiang wuJiang) : base("zhuji", wuJiang)
    {
        variables["gongxian"] = ZhuJue.I.f_gongxian;
        actions["duihuanwuzi"] = () => GameWindow.ShowDuiHuanWuZiWindow();
    }
}

/// <summary>长史: the chief clerk of the city that the player governs.</summary>
[Talk("长史", Roles = "zhangshi", Servants = "zhangshi", Variables = Shared + "cityname fangzhen",
    Keys = "renshianpai xiujiansheshi qingbao zhengting")]
public sealed class D_ZhangShi : TownTalk
{
    public D_ZhangShi(M_S_WuJiang wuJiang) : base("zhangshi", wuJiang)
    {
        var home = ZhuJue.City!;
        variables["cityname"] = home.ShowName();
        variables["fangzhen"] = $"{(YearsDirection.IsSet(home) ? home.f_fangzhen : FangZhen.待制定)}";
        actions["renshianpai"] = () => SE.Click.Play();
        actions["xiujiansheshi"] = () => GameWindow.ShowSheShiJianSheWindow().init();
        actions["qingbao"] = () =>
        {
            SE.Page.Play();
            GamePage.ShowCity(home);
        };
        actions["zhengting"] = () => ZhengTingManager.Enter();
    }
}
