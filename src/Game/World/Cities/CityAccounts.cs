namespace Fenggu.Game;

/// <summary>A city's funds and grain at the year end: income, trade, salaries, and what want does.</summary>
public static class CityAccounts
{
    const int GrainPerCoin = 2;
    const int HungerMorale = 40;

    /// <summary>The cities that could not pay, or could not feed their soldiers, at the last year end.</summary>
    public sealed class Shortages
    {
        public HashSet<M_S_City> Broke { get; } = [];
        public HashSet<M_S_City> Starving { get; } = [];
    }

    public static Shortages LastShortages => Session.State<Shortages>();

    public static void Settle(M_S_City city)
    {
        var salaries = city.ZiJinOut();
        var rations = city.LiangCaoOut();
        city.f_zijin += city.ZiJinIn() - salaries;
        city.f_liangcao += city.LiangCaoIn() - rations;
        if (!city.IsGovernedByPlayer())
        {
            CoverDebt(city);
            LayInReserve(city, salaries, rations);
        }
        PayOfficers(city);
        Note(LastShortages.Broke, city, city.f_zijin < 0, "府库已空，众将颇有怨言。");
        Note(LastShortages.Starving, city, city.f_liangcao < 0, "仓中粮尽，士卒饥疲，士气大跌。");
        city.f_zijin = Math.Max(0, city.f_zijin);
        if (city.f_liangcao < 0) Starve(city);
    }

    static void Note(HashSet<M_S_City> cities, M_S_City city, bool isShort, string hardship)
    {
        _ = isShort ? cities.Add(city) : cities.Remove(city);
        if (isShort && city.IsGovernedByPlayer()) WarReports.Add($"您治下的[em1]{city.ShowName()}[/em1]{hardship}", Concern.OwnSide);
    }

    static void CoverDebt(M_S_City city)
    {
        if (city.f_zijin < 0 && city.f_liangcao > -city.f_zijin * GrainPerCoin) SellGrain(city, -city.f_zijin);
        else if (city.f_liangcao < 0 && Price(-city.f_liangcao) < city.f_zijin) BuyGrain(city, -city.f_liangcao);
    }

    static void LayInReserve(M_S_City city, int salaries, int rations)
    {
        var funds = city.f_zijin;
        var grain = city.f_liangcao;
        if (grain >= 0 && grain < rations && Price(rations) + salaries < funds) BuyGrain(city, rations);
        else if (funds >= 0 && funds < salaries && grain > rations + salaries * GrainPerCoin) SellGrain(city, salaries);
    }

    static float Price(int grain) => (float)grain / GrainPerCoin;

    static void BuyGrain(M_S_City city, int grain)
    {
        city.f_zijin -= Mathf.RoundToInt(Price(grain));
        city.f_liangcao += grain;
    }

    static void SellGrain(M_S_City city, int forFunds)
    {
        city.f_liangcao -= forFunds * GrainPerCoin;
        city.f_zijin += forFunds;
    }

    static void PayOfficers(M_S_City city)
    {
        foreach (var officer in city.GetWuJiangs())
        {
            officer.f_gold += officer.f_fenglu;
            if (city.f_zijin < 0 && !officer.IsPlayer() && officer.f_shenfen.isNormal())
                officer.f_zhongcheng -= Math.Max(0, RandomA.Range(3 - officer.f_yili, 6 - officer.f_yili));
        }
    }

    static void Starve(M_S_City city)
    {
        city.f_liangcao = 0;
        city.f_shiqi = Hungry(city.f_shiqi);
        if (city.f_fangzhen == FangZhen.攻城略地 && M_S_Battle.FindEntity(siege => siege.f_attack_city == city) is { } attack)
            attack.f_attack_shiqi = Hungry(attack.f_attack_shiqi);
        if (city.f_fangzhen == FangZhen.领土守备 && M_S_Battle.FindEntity(siege => siege.f_defence_city == city) is { } defence)
            defence.f_defen_shiqi = Hungry(defence.f_defen_shiqi);
    }

    static int Hungry(int morale) => Math.Max(0, morale - HungerMorale);
}
