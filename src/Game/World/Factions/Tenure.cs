namespace Fenggu.Game;

/// <summary>任所: the post and the cities that the player holds at one moment, to tell later what he has lost of them.</summary>
public sealed class Tenure
{
    readonly ShenFen post = ZhuJue.I.f_shenfen;
    readonly List<M_S_City> cities = Domain.Governed();

    /// <summary>In a messenger's words; empty while he holds it all.</summary>
    public string Losses()
    {
        var lost = cities.FindAll(city => !city.IsGovernedByPlayer()).ToLookup(city => city.HasOwner());
        List<string> losses = [];
        if (lost[false].Any()) losses.Add($"{Names(lost[false])}已经弃守，城中{lost[false].Sum(city => city.Soldiers())}兵马无人统领");
        if (lost[true].Any()) losses.Add($"{Names(lost[true])}已改由旁人治理");
        if (ZhuJue.I.f_shenfen > post) losses.Add($"[em2]{post}[/em2]一职就此卸下");
        return losses.Count == 0 ? "" : string.Join("，", losses) + "。";
    }

    static string Names(IEnumerable<M_S_City> cities) => string.Join('、', cities.Select(city => $"[em2]{city.ShowName()}[/em2]"));
}
