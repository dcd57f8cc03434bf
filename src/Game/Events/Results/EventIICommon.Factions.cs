namespace Fenggu.Game;

// The results that found, name, reconcile and end factions.
public abstract partial class EventIICommon
{
    public static string ResultShiLiFinish(M_S_GameEventResult result) =>
        Standing(result.f_param_str1, result) is { } faction ? Aftermath.Dissolve(faction) : "";

    public static string ResultGuoHao(M_S_GameEventResult result)
    {
        if (Standing(result.f_param_str1, result) is not { } faction) return "";
        var line = $"{Named(faction)}定国号为【{result.f_param_str2}】。";
        faction.f_guohao = result.f_param_str2;
        return line;
    }

    public static string ResultShiLiGuanXi(M_S_GameEventResult result)
    {
        if (Standing(result.f_param_str1, result) is not { } a || Standing(result.f_param_str2, result) is not { } b || a == b) return "";
        Relate(a, b, result.f_param_int1);
        return $"{Named(a)}与{Named(b)}的关系变为【{GetGuanXiText(result.f_param_int1)}】。";
    }

    public static string GetGuanXiText(int f_youhao) =>
        f_youhao switch { >= 80 => "亲密", >= 60 => "友好", >= 40 => "一般", > 20 => "不和", _ => "险恶" };

    /// <summary>The player alone is not handed over: he chooses his next lord himself.</summary>
    public static string ResultShiLiTouXiang(M_S_GameEventResult result)
    {
        if (Standing(result.f_param_str1, result) is not { } beaten || Standing(result.f_param_str2, result) is not { } victor) return "";
        if (beaten == victor || beaten.GetJunZhu() is not { } ruler) return "";
        var line = $"{Named(beaten)}向{Named(victor)}投降了。";
        beaten.f_isfinished = true;
        foreach (var city in beaten.GetCities()) city.f_shili = victor.f_name;
        ruler.LoseThrone();
        ruler.f_shenfen = ShenFen.太守;
        foreach (var officer in beaten.Officers())
            if (officer.IsPlayer()) officer.LoseLord();
            else officer.f_shili = victor.f_name;
        GuanZhi.RandomGuanZhi(ruler);
        return line;
    }

    public static string ResultJianLiShiLi(M_S_GameEventResult result)
    {
        if (Living(result.f_param_str1) is not { } founder || RuledBy(founder) != null) return "";
        if (M_S_City.GetEntity(result.f_param_str2) is not { } city) return "";
        founder.LeaveSeats();
        founder.f_shili = "";
        Evacuate(city);
        var faction = FactionFor(founder);
        city.f_shili = faction.f_name;
        founder.TakeThrone(faction);
        founder.TakeSeat(city);
        founder.f_sheshi = "官署";
        foreach (var other in M_S_ShiLi.FindEntities(other => other != faction && !other.f_isfinished))
            Relate(faction, other, Relations.Neutral);
        return $"【{founder.FullName()}】在【{city.ShowName()}】建立新的势力。";
    }

    /// <summary>Factions are found by name, so a founder takes up his earlier one again, unless it stands under another ruler.</summary>
    static M_S_ShiLi FactionFor(M_S_WuJiang founder)
    {
        var earlier = M_S_ShiLi.GetEntity(founder.f_name);
        if (earlier is { f_isfinished: true })
        {
            earlier.f_isfinished = false;
            return earlier;
        }
        var faction = M_S_ShiLi.NewEntity();
        faction.f_name = earlier == null ? founder.f_name : ID.create();
        faction.f_color = (earlier == null ? FactionColors.Of(founder.f_name) : null) ?? Theme.Faded;
        return faction;
    }

    static void Relate(M_S_ShiLi a, M_S_ShiLi b, int friendliness)
    {
        Relation(a, b).f_youhao = friendliness;
        Relation(b, a).f_youhao = friendliness;
    }

    static M_S_ShiLiGuanXi Relation(M_S_ShiLi from, M_S_ShiLi to)
    {
        if (M_S_ShiLiGuanXi.By_shili1(from).Find(relation => relation.f_shili2 == to) is { } known) return known;
        var made = M_S_ShiLiGuanXi.NewEntity();
        made.f_name = ID.create();
        (made.f_shili1, made.f_shili2) = (from, to);
        return made;
    }

    static M_S_ShiLi? Standing(string ruler, M_S_GameEventResult result) =>
        FactionOf(ruler, result.f_is_jiazu) is { f_isfinished: false } faction ? faction : null;

    internal static string Named(M_S_ShiLi faction) => $"【{faction.ShowName()}势力】";
}
