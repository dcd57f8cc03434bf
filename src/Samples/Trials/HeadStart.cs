namespace Fenggu.Samples;

/// <summary>Moves a new life on to where years of play would bring it: for samples, tests and the robot.</summary>
public static class HeadStart
{
    const int Purse = 200_000, Stock = 300, Grain = 50_000, OldAge = 58;

    public static void Give(Standing standing)
    {
        if (standing == Standing.Newcomer) return;
        var player = ZhuJue.I;
        player.TakeGrade(standing == Standing.Officer ? GuanJie.五品 : GuanJie.三品);
        GuanZhi.RandomGuanZhi(player);
        player.f_gold += Purse;
        foreach (var material in M_G_CaiLiao.All) CangKu.AddCaiLiao(material.f_name, Stock);
        CangKu.Qty_LiangShi += Grain;
        if (standing == Standing.Governor) Govern(player);
        if (standing == Standing.Ruler) Coup.TakeThrone(player);
        if (standing == Standing.Old) GrowOld(player);
    }

    /// <summary>
    /// He takes a city that isn't the ruler's seat. A faction with only that is given one without an owner; where there is none, he
    /// serves the largest faction instead.
    /// </summary>
    static void Govern(M_S_WuJiang player)
    {
        if (ZhuJue.ShiLi!.GetCities().Count < 2 && M_S_City.All.All(city => city.f_shili != ""))
            Service.JoinAsPlayer(M_S_ShiLi.All.MaxBy(faction => faction.GetCities().Count)!);
        var seat = ZhuJue.ShiLi!.GetJunZhu()!.GetSuoShuCity()!;
        var city = ZhuJue.ShiLi!.GetCities().Find(own => own != seat) ?? Annex(seat);
        player.f_shenfen = ShenFen.太守;
        Coup.TakeCity(player, city);
    }

    static M_S_City Annex(M_S_City seat)
    {
        var city = seat.Neighbours().Concat(M_S_City.All).First(other => other.f_shili == "");
        city.f_shili = seat.f_shili;
        return city;
    }

    static void GrowOld(M_S_WuJiang player)
    {
        player.f_chusheng = Option.I.f_nian - OldAge;
        player.f_old = OldAge;
        Option.I.f_tipo = OldAge;
        Option.I.f_mingshu = OldAge;
    }
}
