namespace Fenggu.Game;

// The results that befall one person. Like all results, one whose subject is gone changes nothing and tells nothing.
public abstract partial class EventIICommon
{
    public static string ResultWuJiangDie(M_S_GameEventResult result)
    {
        if (Living(result.f_param_str1) is not { } person) return "";
        var succession = RuledBy(person) is { } faction ? new Succession(person, faction) : null;
        person.f_isdead = true;
        person.LeaveSeats();
        succession?.Settle();
        person.f_shili = "";
        person.f_suoshu = "";
        person.f_suozai = "";
        return $"【{person.FullName()}】死亡。";
    }

    /// <summary>A ruler who still holds a city serves nobody.</summary>
    public static string ResultWuJiangShiLi(M_S_GameEventResult result)
    {
        if (Living(result.f_param_str1) is not { } person || RuledBy(person)?.GetCities() is [_, ..]) return "";
        if (Standing(result.f_param_str2, result) is not { } faction || EqualsShiLi(person.f_shili, faction)) return "";
        if (faction.GetCities() is not [_, ..] cities) return "";
        Enlist(person, faction, RandomA.One(cities));
        return $"【{person.FullName()}】加入了{Named(faction)}。";
    }

    public static string ResultWuJiangCity(M_S_GameEventResult result)
    {
        if (Living(result.f_param_str1) is not { } person || M_S_City.GetEntity(result.f_param_str2) is not { } city) return "";
        if (person.f_suoshu == city.f_name || (RuledBy(person) != null && city.f_shili != person.f_shili)) return "";
        if (city.GetShiLi() is { } owner && owner != person.GetShiLi()) Enlist(person, owner, city);
        else
        {
            var left = RuledBy(person) != null ? person.GetSuoShuCity() : null;
            person.LeaveSeats();
            person.f_shili = city.f_shili;
            person.ServeIn(city);
            if (left != null) Entrust(left);
        }
        return $"【{person.FullName()}】的所属城市变更为【{city.ShowName()}】。";
    }

    /// <summary>A ruler who moves away leaves his seat to the highest of those who stay. The player gets his posts at a year's end.</summary>
    static void Entrust(M_S_City seat)
    {
        if (seat.GetWuJiangs().Where(officer => !officer.IsPlayer()).MaxBy(officer => officer.f_guanjie) is not { } deputy) return;
        deputy.f_shenfen = ShenFen.太守;
        deputy.TakeSeat(seat);
    }

    /// <summary>Where the heir is dead or rules elsewhere, the ruler dies all the same and the usual succession follows.</summary>
    public static string ResultTiHuanJunZhu(M_S_GameEventResult result)
    {
        if (Living(result.f_param_str1) is not { } old || RuledBy(old) is not { } faction) return "";
        if (Living(result.f_param_str2) is not { } heir || RuledBy(heir) != null) return ResultWuJiangDie(result);
        heir.LeaveSeats();
        old.GetSuoShuCity()?.f_taishou = heir.f_name;
        heir.f_suoshu = old.f_suoshu;
        heir.f_suozai = old.f_suozai;
        heir.TakeThrone(faction);
        old.f_isdead = true;
        old.f_shili = "";
        old.f_suoshu = "";
        old.f_suozai = "";
        return $"【{old.FullName()}】死亡,【{heir.FullName()}】继任成为新的君主。";
    }

    public static string ResultZhuJueGongXian(M_S_GameEventResult result)
    {
        Contribution.Credit(result.f_param_int1);
        return $"获得了{result.f_param_int1}贡献。";
    }

    /// <summary>He leaves whomever he served, and has in this faction what anybody has who takes service.</summary>
    static void Enlist(M_S_WuJiang person, M_S_ShiLi faction, M_S_City city)
    {
        person.LoseLord();
        person.f_shili = faction.f_name;
        person.MoveTo(city);
        person.EnterPlay();
        person.f_zhongcheng = RandomA.Range(85, 95);
        person.TakeGrade(person.f_guanjie);
        GuanZhi.RandomGuanZhi(person);
    }

    static M_S_WuJiang? Living(string name) => M_S_WuJiang.GetEntity(name) is { f_isdead: false } person ? person : null;

    static M_S_ShiLi? RuledBy(M_S_WuJiang person) =>
        person.GetShiLi() is { f_isfinished: false } faction && faction.f_junzhu == person.f_name ? faction : null;
}
