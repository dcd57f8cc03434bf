namespace Fenggu.Game;

// What the office yields by itself: the faction's storehouse, a ruler's tribute, the books for missions.
public static partial class WuGuanManager
{
    public static void RandomShiLiShop() => FactionStore.Stock();

    /// <summary>Tribute that the ruler has not accepted is delivered anyway; then his cities send this year's.</summary>
    public static void SeasonFinish()
    {
        Tribute.DeliverAll();
        Tribute.MakeOrders();
    }

    /// <summary>君主上交: what a city would send each year under this governor, a line a kind.</summary>
    public static string GetJunZhuShangJiao(M_S_City city, M_S_WuJiang taishou)
    {
        var rate = TributeRate.Under(taishou);
        var speciality = city.f_city.f_techan is { } own ? $"{own.f_showname.DarkRareColorText(own.f_rare)} [{rate.Speciality}/年]\n" : "";
        return $"{speciality}木材 [{rate.Wood}/年]\n铁矿 [{rate.Iron}/年]\n武器图纸 [概率]\n宝物 [概率]";
    }

    /// <summary>Draws a book for a mission of this grade; the caller hands it over.</summary>
    public static M_S_LessonII? GetMissionRewardLesson(GuanJie guanJie) => GradeTables.DrawBook(guanJie);

    /// <summary>The rarities of material that the player's grade allows.</summary>
    public static List<Rare> GetCaiLiaoRareList() => [.. GradeTables.MaterialRarities(ZhuJue.I.f_guanjie)];
}
