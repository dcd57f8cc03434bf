namespace Fenggu.Game;

/// <summary>
/// 升沉: how people come to a throne or a seat, and what becomes of those who lose their city, their office, their lord or their
/// throne, whoever takes it from them.
/// </summary>
public static class Fortunes
{
    public static void TakeThrone(this M_S_WuJiang person, M_S_ShiLi faction)
    {
        faction.f_junzhu = person.f_name;
        person.f_shili = faction.f_name;
        person.f_shenfen = ShenFen.君主;
        person.TakeRulersGrade();
        person.EnterPlay();
    }

    /// <summary>He is on stage from now on. Whoever wasn't before comes armed and mounted.</summary>
    public static void EnterPlay(this M_S_WuJiang person)
    {
        if (person.f_isdengchang) return;
        person.f_isdengchang = true;
        person.CreateChuShiZhuangBei();
    }

    /// <summary>He lives in this city from now on and governs it himself, in the place of its governor.</summary>
    public static void TakeSeat(this M_S_WuJiang person, M_S_City city)
    {
        var governor = city.GetTaiShou();
        person.MoveTo(city);
        city.f_taishou = person.f_name;
        if (governor != person) governor?.LoseOffice();
    }

    /// <summary>He serves in this city from now on: a ruler takes it over, anybody else comes without an office.</summary>
    public static void ServeIn(this M_S_WuJiang officer, M_S_City city)
    {
        if (officer.IsRuler()) officer.TakeSeat(city);
        else
        {
            officer.MoveTo(city);
            officer.LoseOffice();
        }
    }

    /// <summary>The city that a governor sits in, or could sit in instead. Only the player governs more than one.</summary>
    public static M_S_City? Seat(this M_S_WuJiang governor) => M_S_City.By_shili(governor.f_shili)
        .Where(city => city.f_taishou == governor.f_name)
        .OrderBy(city => city.f_name != governor.f_suoshu).ThenBy(city => city.f_status).ThenByDescending(city => city.Soldiers())
        .FirstOrDefault();

    /// <summary>What he held where he was is lost. A governor who has another city left moves there and stays governor.</summary>
    public static void LoseOffice(this M_S_WuJiang officer)
    {
        if (officer.IsRuler()) return;
        if (officer.f_shenfen == ShenFen.太守 && officer.Seat() is { } seat) officer.MoveTo(seat);
        else officer.f_shenfen = ShenFen.一般;
    }

    /// <summary>No city names him as its governor any more. His standing is the caller's.</summary>
    public static void LeaveSeats(this M_S_WuJiang governor)
    {
        foreach (var city in M_S_City.FindEntities(city => city.f_taishou == governor.f_name)) city.f_taishou = "";
    }

    /// <summary>He serves nobody, and is free to go where he likes.</summary>
    public static void LoseLord(this M_S_WuJiang person)
    {
        person.LeaveSeats();
        if (person.IsRuler()) person.LoseThrone();
        person.f_shenfen = ShenFen.一般;
        person.f_shili = "";
        person.f_suoshu = "";
        person.f_guanzhi = "";
        person.f_shiguan = 0;
        person.EnsureGrade();
    }

    /// <summary>A ruler no longer, yet a man of rank. The player keeps the first grade where war, not history, ends his realm.</summary>
    public static void LoseThrone(this M_S_WuJiang ruler, bool inWar = false)
    {
        ruler.f_shenfen = ShenFen.一般;
        ruler.f_guo = 0;
        ruler.TakeGrade(inWar && ruler.IsPlayer() ? GuanJie.一品 : GuanJie.四品);
    }
}
