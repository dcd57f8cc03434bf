namespace Fenggu.Game;

// The results that weaken cities or give them to another owner.
public abstract partial class EventIICommon
{
    const float LeftInRuins = 0.1f;

    public static string ResultBingLi(M_S_GameEventResult result)
    {
        if (M_S_City.GetEntity(result.f_param_str1) is not { } city) return "";
        foreach (var unit in city.GetBuQus())
        {
            unit.f_maxqty = Math.Max(1, Kept(unit.f_qty, result));
            unit.f_qty = unit.f_maxqty;
        }
        return $"【{city.ShowName()}】兵力减少。";
    }

    public static string ResultShiQi(M_S_GameEventResult result)
    {
        if (M_S_City.GetEntity(result.f_param_str1) is not { } city) return "";
        city.f_shiqi = Kept(city.f_shiqi, result);
        return $"【{city.ShowName()}】士气下降。";
    }

    public static string ResultCityShiLi(M_S_GameEventResult result)
    {
        var owner = FactionOf(result.f_param_str2, result.f_is_jiazu);
        if (M_S_City.GetEntity(result.f_param_str1) is not { } city) return "";
        if (EqualsShiLi(city.f_shili, owner) || owner is { f_isfinished: true }) return "";
        Evacuate(city);
        city.f_shili = owner?.f_name ?? "";
        return owner == null ? $"【{city.ShowName()}】成为了空城。" : $"{Named(owner)}占领了【{city.ShowName()}】。";
    }

    public static string ResultCityFeiXu(M_S_GameEventResult result)
    {
        if (M_S_City.GetEntity(result.f_param_str1) is not { } city) return "";
        Evacuate(city);
        city.f_fanrongdu = Mathf.RoundToInt(city.f_fanrongdu * LeftInRuins);
        city.f_naijiu = Mathf.RoundToInt(city.f_naijiu * LeftInRuins);
        city.f_renkou = Mathf.RoundToInt(city.f_renkou * LeftInRuins);
        Baggage.Abandon(city, LeftInRuins);
        return $"【{city.ShowName()}】成为了废墟。";
    }

    public static string ResultBianGengJuDian(M_S_GameEventResult result)
    {
        if (Standing(result.f_param_str1, result) is not { } faction || M_S_City.GetEntity(result.f_param_str2) is not { } seat) return "";
        var baggage = new Baggage();
        foreach (var city in faction.GetCities().Where(city => city != seat)) baggage.Load(city);
        if (!EqualsShiLi(seat.f_shili, faction))
        {
            Evacuate(seat);
            seat.f_shili = faction.f_name;
            seat.f_ismianzhan = true;
        }
        baggage.Unload(seat);
        foreach (var officer in faction.Officers().Where(officer => officer.IsRuler() || officer.f_suoshu != seat.f_name))
            officer.ServeIn(seat);
        return $"{Named(faction)}将据点迁移到【{seat.ShowName()}】。";
    }

    /// <summary>Sends a city's officers to their lord's other cities. Those who have none to go to are left to the aftermath.</summary>
    static void Evacuate(M_S_City city)
    {
        city.f_taishou = "";
        if (M_S_City.FindEntities(other => other != city && other.f_shili == city.f_shili) is [_, ..] refuges)
            foreach (var officer in city.GetWuJiangs())
                officer.ServeIn(RandomA.One(refuges));
    }

    static int Kept(int value, M_S_GameEventResult result) => Mathf.CeilToInt(value * result.f_param_int1 / 100f);
}
