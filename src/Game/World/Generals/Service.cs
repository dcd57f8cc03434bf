namespace Fenggu.Game;

/// <summary>仕官: how people without a lord find one.</summary>
public static class Service
{
    const int Crowd = 30;

    /// <summary>A general follows his kin, or else may join the owner of the city he is in.</summary>
    public static void Seek(M_S_WuJiang general)
    {
        if (general.Clan().FirstOrDefault(member => member is { f_isdead: false, f_shili: not "", f_suoshu: not "" }) is { } kin)
        {
            Enter(general, kin.f_shili, kin.f_suoshu, kin.f_suozai);
            return;
        }
        var city = M_S_City.GetEntity(general.f_suozai) ?? Wander(general);
        if (city.HasOwner() && IsTakenOn(general, city)) Enter(general, city.f_shili, city.f_name, city.f_name);
    }

    /// <summary>The player, whose faction fell, enters another at its ruler's seat.</summary>
    public static void JoinAsPlayer(M_S_ShiLi faction)
    {
        var player = ZhuJue.I;
        var seat = faction.GetJunZhu()?.GetSuoShuCity() ?? faction.GetCities()[0];
        player.LoseLord();
        player.f_shili = faction.f_name;
        player.MoveTo(seat);
        GuanZhi.RandomGuanZhi(player);
        GameResult.Say($"你在{seat.ShowName()}加入了{faction.ShowName()}势力", ResultType.NORMAL);
        Life.Add($"{Life.MingCi(player.FullName())}在{seat.ShowName()}仕官于{faction.ShowName()}势力。");
    }

    /// <summary>Puts a person into any city of the realm.</summary>
    public static M_S_City Wander(M_S_WuJiang person)
    {
        var city = RandomA.One(M_S_City.All);
        person.f_suozai = city.f_name;
        return city;
    }

    static bool IsTakenOn(M_S_WuJiang general, M_S_City city)
    {
        if (!Option.I.f_is_huanxiang) return RandomA.Range(0, 30) < Option.I.f_nian - general.f_dengchang + 1;
        var officers = city.GetWuJiangs().Count;
        if (officers <= Crowd) return RandomA.Percent(Crowd - officers);
        Wander(general);
        return false;
    }

    static void Enter(M_S_WuJiang general, string faction, string home, string whereabouts)
    {
        general.f_shili = faction;
        general.f_suoshu = home;
        general.f_suozai = whereabouts;
        general.f_isdengchang = true;
        general.f_shenfen = ShenFen.一般;
        general.TakeGrade(general.f_guanjie == GuanJie.无 ? GuanJie.九品 : general.f_guanjie);
        general.f_gong = 0;
        general.f_guo = 0;
        general.f_shiguan = 0;
        general.f_zhongcheng = RandomA.Range(85, 95);
        general.CreateChuShiZhuangBei();
        GuanZhi.RandomGuanZhi(general);
    }
}
