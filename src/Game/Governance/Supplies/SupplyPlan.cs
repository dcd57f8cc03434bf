namespace Fenggu.Game;

/// <summary>物资分配: money and grain taken out of some cities and put into others. Not a coin is made or lost on the way.</summary>
public sealed class SupplyPlan(List<M_S_City> cities)
{
    readonly List<CityWuZiInfo> stocks = cities.ConvertAll(city => new CityWuZiInfo(city));

    /// <summary>Taken out, and not yet placed.</summary>
    public int LooseFunds => stocks.Sum(stock => stock.city.f_zijin - stock.newZiJin);

    public int LooseGrain => stocks.Sum(stock => stock.city.f_liangcao - stock.newLiangCao);

    public bool IsComplete => LooseFunds == 0 && LooseGrain == 0;

    public CityWuZiInfo this[M_S_City city] => stocks.Find(stock => stock.city == city)!;

    public void SetFunds(M_S_City city, int amount) =>
        this[city].newZiJin = Math.Min(Math.Max(0, amount), this[city].newZiJin + LooseFunds);

    public void SetGrain(M_S_City city, int amount) =>
        this[city].newLiangCao = Math.Min(Math.Max(0, amount), this[city].newLiangCao + LooseGrain);

    /// <returns>The cities whose stores have changed.</returns>
    public List<M_S_City> CarryOut()
    {
        var changed = stocks.FindAll(stock => (stock.newZiJin, stock.newLiangCao) != (stock.city.f_zijin, stock.city.f_liangcao));
        foreach (var stock in changed)
        {
            stock.city.f_zijin = stock.newZiJin;
            stock.city.f_liangcao = stock.newLiangCao;
        }
        DB.Save();
        return changed.ConvertAll(stock => stock.city);
    }
}
