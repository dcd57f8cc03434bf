namespace Fenggu.Game;

/// <summary>商人: the merchant sells the city's famous goods and buys what the player can spare.</summary>
[Talk("商人", Roles = "shangren", Variables = Shared, Keys = "buy sell buyback sellback")]
public sealed class D_ShangRen : TownTalk
{
    public D_ShangRen(M_S_WuJiang wuJiang) : base("shangren", wuJiang)
    {
        actions["buy"] = () => GameWindow.ShowBuyWindow().Init(wuJiang);
        actions["sell"] = () => GameWindow.ShowSellWindow().Init();
        actions["buyback"] = () => GoOnAt(1);
        actions["sellback"] = () => GoOnAt(2);
    }
}

/// <summary>米商: the grain dealer trades with a governor's granary.</summary>
[Talk("米商", Roles = "mishang", Variables = Shared + "mijia hashome", Keys = "mairu maichu jiaoyiback")]
public sealed class D_MiShang : TownTalk
{
    public D_MiShang(M_S_WuJiang wuJiang) : base("mishang", wuJiang)
    {
        var market = M_S_City.Require(wuJiang.f_suozai);
        variables["mijia"] = (int)market.f_mijia;
        variables["hashome"] = ZhuJue.City != null;
        actions["mairu"] = () => GameWindow.ShowMaiRuLiangShiWIndow().init(market);
        actions["maichu"] = () => GameWindow.ShowMaiChuLiangShiWIndow().init(market);
        actions["jiaoyiback"] = () => GoOnAt(1);
    }
}

/// <summary>工匠: the craftsman forges weapons.</summary>
[Talk("工匠", Roles = "gongjiang", Variables = Shared, Keys = "duanzaowuqi")]
public sealed class D_GongJiang : TownTalk
{
    public D_GongJiang(M_S_WuJiang wuJiang) : base("gongjiang", wuJiang) =>
        actions["duanzaowuqi"] = () => GameWindow.ShowDuanZaoIIWindow().Init();
}

/// <summary>农夫: the farmer speaks for those who need relief.</summary>
[Talk("农夫", Roles = "nongfu", Variables = Shared, Keys = "zhenji zhenjifinish")]
public sealed class D_NongFu : TownTalk
{
    public D_NongFu(M_S_WuJiang wuJiang) : base("nongfu", wuJiang)
    {
        actions["zhenji"] = () => GameWindow.ShowZhenJiZaiMinWindow().init(M_S_City.GetEntity(wuJiang.f_suozai) ?? City);
        actions["zhenjifinish"] = () => GoOnAt(1);
    }
}
