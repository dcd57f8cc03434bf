namespace Fenggu.Game;

/// <summary>宴会: a month of feasting with some of the city's generals, who grow closer to the host.</summary>
public sealed class Banquet
{
    public const int Price = 1000, Days = 30;

    public Banquet(M_S_City city)
    {
        var candidates = Candidates(city);
        for (var seats = RandomA.Range(5, 9); seats > 0 && candidates.Count > 0; seats--) Guests.Add(RandomA.Take(candidates));
    }

    public List<M_S_WuJiang> Guests { get; } = [];

    public static List<M_S_WuJiang> Candidates(M_S_City city) =>
        M_S_WuJiang.FindEntities(person => person.f_suoshu == city.f_name && person.IsGeneralInPlay());

    /// <param name="suitsSoldiers">Whether the game delights the military officials, or the others.</param>
    /// <param name="who">How the chronicle's entry begins.</param>
    public void Hold(string game, bool suitsSoldiers, string who)
    {
        Option.DayPass(Days, 1);
        var gains = Guests.ConvertAll(guest =>
        {
            var isDelighted = guest.f_wj_zhiye == ZhiYe.武官 == suitsSoldiers;
            var before = guest.f_qinmi;
            Closeness.Raise(guest, isDelighted ? RandomA.Range(6, 9) : RandomA.Range(3, 6));
            return $"与{Life.MingCi(guest.FullName())}的亲密度 {Life.Good(guest.f_qinmi > before ? $"+{guest.f_qinmi - before}" : "已满")}";
        });
        MingShu.Do(XingWei.宴会);
        Life.Add($"{who}参加了宴会，与{Life.MingCi(Guests[0].FullName())}等{Guests.Count}名武将的关系变得更加亲密了。");
        DB.Save();
        GameResult.ShowProgress($"{game}...", () => GameResult.ShowResult("宾主尽欢", string.Join('\n', gains)));
    }
}
