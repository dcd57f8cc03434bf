namespace Fenggu.Game;

/// <summary>任所: the post, the home and the cities that the player has at one moment, to tell later what he has lost of them.</summary>
public sealed class Tenure
{
    readonly ShenFen post = ZhuJue.I.f_shenfen;
    readonly List<M_S_City> cities = Domain.Governed();
    readonly M_S_City? home = ZhuJue.City;
    readonly string faction = ZhuJue.I.f_shili;

    /// <summary>In a messenger's words; empty while he holds it all.</summary>
    public string Losses()
    {
        var gone = cities.Append(home).OfType<M_S_City>().Distinct().Where(IsGone).ToList();
        List<string> losses = [.. gone.GroupBy(city => city.f_shili).Select(Fate)];
        losses.AddRange(from city in cities.Except(gone)
                        where !city.IsGovernedByPlayer()
                        group city by city.GetTaiShou()?.FullName() ?? "旁人" into reassigned
                        select $"{Names(reassigned)}已改由[em2]{reassigned.Key}[/em2]治理");
        if (ZhuJue.I.f_shenfen > post) losses.Add($"[em2]{post}[/em2]一职就此卸下");
        return losses.Count == 0 ? "" : string.Join("，", losses) + "。";
    }

    /// <summary>Given up, or another faction's while he still serves his own.</summary>
    bool IsGone(M_S_City city) => !city.HasOwner() || (city.f_shili != faction && ZhuJue.I.f_shili == faction);

    static string Fate(IGrouping<string, M_S_City> gone)
    {
        if (gone.Key != "") return $"{Names(gone)}已归[em2]{gone.Key.ShiLiShowName()}[/em2]所有";
        var soldiers = gone.Sum(city => city.Soldiers());
        return $"{Names(gone)}已经弃守" + (soldiers > 0 ? $"，城中{soldiers}兵马无人统领" : "");
    }

    static string Names(IEnumerable<M_S_City> cities) => string.Join('、', cities.Select(city => $"[em2]{city.ShowName()}[/em2]"));
}
