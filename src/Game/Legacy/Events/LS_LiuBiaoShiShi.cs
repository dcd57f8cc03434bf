using static Fenggu.Game.Annals;

namespace Fenggu.Game;

/// <summary>刘表 dies: his province falls to 曹操, and 刘备 flees to 江夏.</summary>
public sealed class LS_LiuBiaoShiShi() : LSEventCommon(eventName)
{
    public const string eventName = "刘表逝世";

    const string Refuge = "江夏";

    public static bool FuHeTiaoJian() =>
        YearIs(208, 211) && Alive("刘备", "刘表", "刘琮") && Serve("刘备", "诸葛亮") && Stand("刘备", "曹操", "刘表")
        && Holds("刘备", "新野") && Holds("刘表", "襄阳", "江陵", Refuge);

    public static void SeasonStart()
    {
        if (FuHeTiaoJian()) Open(eventName);
    }

    public static void SeasonFinish()
    {
        if (FuHeTiaoJian()) TakeItsCourse(eventName, LoseProvince);
    }

    public static void eventChange()
    {
        foreach (var battle in M_S_Battle.FindEntities(battle => IsInJing(battle.f_attack_city) || IsInJing(battle.f_defence_city)))
            battle.Delete();
        foreach (var officer in M_S_ShiLi.Require("刘备").Officers())
        {
            Enlist(officer, "刘备", Refuge);
            if (officer.f_shenfen != ShenFen.君主) officer.f_shenfen = ShenFen.一般;
        }
        var fallen = M_S_ShiLi.Require("刘表");
        fallen.Officers().ForEach(Scatter);
        fallen.f_isfinished = true;
        foreach (var city in M_S_City.FindEntities(IsInJing))
            (city.f_shili, city.f_taishou) = city.f_name == Refuge ? ("刘备", "刘备") : ("曹操", "");
    }

    static void LoseProvince()
    {
        eventChange();
        WarReports.Add("刘表病重身亡，蔡瑁、张允等人假写遗嘱，立次子刘琮为荆州之主。");
        WarReports.Add("曹操得到消息后便挥军南下，刘琮听信左右谗言，献城降曹，然而换来的却是杀身之祸。");
        WarReports.Add("失去了立足之地的刘备，在和军师孔明商议后，决定放弃新野，携民渡江，投江夏暂避。").f_isrendi = ZhuJue.I.f_shili == "刘备";
    }

    static bool IsInJing(M_S_City? city) => city?.f_shili is "刘表" or "刘备";

    static void Scatter(M_S_WuJiang officer)
    {
        switch (officer.f_name)
        {
            case "苏飞": SeekOut(officer, "孙权"); break;
            case "李严": SeekOut(officer, "刘璋"); break;
            case "伊籍" or "霍峻" or "向朗" or "潘濬" or "刘琦" or "刘磐":
                Enlist(officer, "刘备", Refuge);
                GuanZhi.RandomGuanZhi(officer);
                break;
            case "刘表" or "刘琮": officer.f_isdead = true; break;
            default: AwaitPost(officer, "曹操"); break;
        }
        officer.f_shenfen = ShenFen.一般;
    }

    static void SeekOut(M_S_WuJiang officer, string ruler)
    {
        if (M_S_ShiLi.FindEntity(faction => faction.f_junzhu == ruler) is not { } faction)
        {
            Enlist(officer, "", "");
            return;
        }
        AwaitPost(officer, faction.f_name);
        GuanZhi.RandomGuanZhi(officer);
    }

    static void AwaitPost(M_S_WuJiang officer, string faction)
    {
        officer.f_shili = faction;
        officer.f_suozai = "";
        Posting.Release(officer);
    }
}
