namespace Fenggu.Game;

// What the policies in force do to a city's figures. Many count only under one direction, or only in peace.
public static partial class ZhengCe
{
    public static float BuildCostPercent(string city) => 1 - GetPercent(city, "整备政令");

    public static float ZiJinPercent(string city) => 1 + Under(FangZhen.充实内政, city, "地区振兴");

    public static float FengLuPercent(string city) => 1 - GetPercent(city, "改善岁出");

    public static float BuildPercent(string city, M_S_CityJianZhu slot) =>
        1 + GetPercent(city, slot.f_jianzhu.f_type.IsCivil() ? "开通要道" : "增设驿站");

    public static float FanRongPercent(string city) => 1 + InPeace(city, "掌握人心") + Under(FangZhen.充实内政, city, "灌溉");

    public static float LiangShiPercent(string city) => 1 + Under(FangZhen.充实内政, city, "招民垦荒");

    public static float RenKouPercent(string city) => 1 + InPeace(city, "养殖畜牧") + Under(FangZhen.充实军备, city, "通关文牒");

    public static float ShiBingPercent(string city) => 1 + Under(FangZhen.充实军备, city, "户籍整理") + InPeace(city, "军制改革");

    public static float LiangShiOutPercent(string city) => 1 - Under(FangZhen.攻城略地, city, "兵站改革") - InPeace(city, "军屯农");

    public static float FanRongDownPercent(string city) => 1 - GetPercent(city, "兴修水利");

    public static float NaiJiuPercent(string city) => 1 + Under(FangZhen.充实军备, city, "查察要塞") + InPeace(city, "巩固城防");

    public static float NaiJiuDownPercent(string city) => 1 - GetPercent(city, "加强警备");

    public static float JingYanPercent(string city, M_S_BuQu unit) =>
        1 + Under(FangZhen.充实军备, city, "狩猎大赛") + Drill(city, unit) + InPeace(city, "披坚执锐");

    public static float ZhanDouJingYanPercent(string city, M_S_BuQu unit) => 1 + GetPercent(city, "身先士卒");

    static float Under(FangZhen direction, string city, string policy) =>
        GetCity(city)?.f_fangzhen == direction ? GetPercent(city, policy) : 0;

    static float InPeace(string city, string policy) => GetCity(city)?.f_status == CityStatus.平常 ? GetPercent(city, policy) : 0;

    static float Drill(string city, M_S_BuQu unit) => Garrison.KindOf(unit.f_bingzhong) switch
    {
        TroopKind.Infantry => GetPercent(city, "步兵强化"),
        TroopKind.Archers => GetPercent(city, "弓兵强化"),
        TroopKind.Cavalry => GetPercent(city, "骑兵强化"),
        _ => 0,
    };
}
