namespace Fenggu.Game;

/// <summary>调动武将: a general, and the city that he is to go to.</summary>
public readonly record struct DiaoDongWuJiang(M_S_WuJiang WuJiang, M_S_City city);

/// <summary>调动命令: new cities for the generals under the player. Nobody moves before it is carried out.</summary>
public sealed class TransferPlan
{
    readonly Dictionary<M_S_WuJiang, M_S_City> moves = [];
    readonly List<M_S_WuJiang> movable;

    public TransferPlan()
    {
        Cities = ZhuJue.I.IsGovernorOrRuler() ? Domain.Cities() : [];
        movable = M_S_WuJiang.FindEntities(person => person.IsOfficer() && person.f_shili == ZhuJue.I.f_shili
            && Cities.Contains(person.GetSuoShuCity()!) && (ZhuJue.I.IsRuler() ? !person.IsRuler() : person.f_shenfen.isNormal()));
    }

    public List<M_S_City> Cities { get; }

    public List<DiaoDongWuJiang> Moves =>
        [.. movable.Where(moves.ContainsKey).Select(general => new DiaoDongWuJiang(general, moves[general]))];

    /// <summary>Those who could be sent to a city, by where they are now.</summary>
    public List<M_S_WuJiang> Outside(M_S_City city) =>
        [.. movable.Where(general => general.f_suoshu != city.f_name).OrderBy(general => general.f_suoshu, StringComparer.Ordinal)];

    public bool IsBoundFor(M_S_WuJiang general, M_S_City city) => moves.GetValueOrDefault(general) == city;

    public int HeadCount(M_S_City city) =>
        city.GetWuJiangs().Count(general => !moves.ContainsKey(general)) + moves.Values.Count(to => to == city);

    /// <summary>These go to the city. Whoever else was to go there stays at home.</summary>
    public void Send(M_S_City city, List<M_S_WuJiang> generals)
    {
        foreach (var general in movable.Where(general => IsBoundFor(general, city))) moves.Remove(general);
        foreach (var general in generals) moves[general] = city;
    }

    /// <summary>A city whose governor is sent away is governed by the ruler himself.</summary>
    public void CarryOut()
    {
        foreach (var (general, city) in Moves)
        {
            if (general.GetSuoShuCity() is { } left && left.f_taishou == general.f_name) Governors.Appoint(left, null, default);
            Transfers.Post(general, city);
        }
        DB.Save();
    }
}
