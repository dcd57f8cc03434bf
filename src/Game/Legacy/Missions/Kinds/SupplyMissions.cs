namespace Fenggu.Game;

/// <summary>Work that fills what a city lacks, and matters as much as it is lacking.</summary>
public abstract class SupplyWork(Talent talent) : MissionWork(talent, importance: 0)
{
    protected const int Weight = 100;

    /// <summary>100 where all income is spent: less with a surplus, more with a deficit.</summary>
    protected static int Strain(int income, int expense) =>
        income < 1 ? 100 : expense < income ? 100 - 2 * Percent(income - expense, income) : Percent(expense, income);

    protected static int Percent(int part, int whole) => whole < 1 ? 0 : Mathf.RoundToInt(part * 100f / whole);
}

/// <summary>赋税: collects a share of the year's taxes.</summary>
public sealed class Msn_FuShui() : SupplyWork(new(MissionAttr.内政, "商才"))
{
    public override int GetCityMissionPercent(M_S_City city) => Weight;

    public override int GetZhongYaoXing(M_S_City city) => Strain(city.ZiJinIn(), city.ZiJinOut());

    protected override string Effect(Attempt attempt)
    {
        var gain = Mathf.RoundToInt(attempt.Yield() * attempt.City.ZiJinIn());
        attempt.City.f_zijin += gain;
        return Report(attempt.City, "资金增加了", gain);
    }
}

/// <summary>收成: brings in a share of the year's grain.</summary>
public sealed class Msn_ShouCheng() : SupplyWork(new(MissionAttr.内政, "农垦"))
{
    public override int GetCityMissionPercent(M_S_City city) => Weight;

    public override int GetZhongYaoXing(M_S_City city) => Strain(city.LiangCaoIn(), city.LiangCaoOut());

    protected override string Effect(Attempt attempt)
    {
        var gain = Mathf.RoundToInt(attempt.Yield() * attempt.City.LiangCaoIn());
        attempt.City.f_liangcao += gain;
        return Report(attempt.City, "粮草增加了", gain);
    }
}

/// <summary>Work on a figure that has a ceiling, offered while it is below.</summary>
public abstract class RefillWork(Talent talent, string change) : SupplyWork(talent)
{
    public override int GetCityMissionPercent(M_S_City city) => Room(city) > 0 ? Weight : 0;

    public override int GetZhongYaoXing(M_S_City city) => Percent(Room(city), Figure(city).Ceiling);

    protected abstract (int Now, int Ceiling) Figure(M_S_City city);

    protected abstract void Raise(M_S_City city, int gain);

    /// <summary>What the city's buildings make of the yield.</summary>
    protected virtual float Boost(M_S_City city) => 1;

    protected override string Effect(Attempt attempt)
    {
        var gain = AtMost(Mathf.RoundToInt(attempt.Yield() * Boost(attempt.City)), Room(attempt.City));
        Raise(attempt.City, gain);
        return Report(attempt.City, change, gain);
    }

    int Room(M_S_City city) => Figure(city).Ceiling - Figure(city).Now;
}

/// <summary>修补: repairs the walls.</summary>
public sealed class Msn_XiuBu() : RefillWork(new(MissionAttr.内政, "修筑"), "城防耐久提高了")
{
    public override M_S_Mission? Create(M_S_City city, M_G_Mission template) => Name(base.Create(city, template)!, "城市", city.ShowName());

    protected override (int Now, int Ceiling) Figure(M_S_City city) => (city.f_naijiu, city.f_maxnaijiu);

    protected override void Raise(M_S_City city, int gain) => city.f_naijiu += gain;
}

/// <summary>训练: raises the garrison's morale by a bout with its best man.</summary>
public sealed class Msn_XunLian() : RefillWork(new(MissionAttr.武艺), "军队士气增加了")
{
    protected override bool IsSparring => true;

    protected override (int Now, int Ceiling) Figure(M_S_City city) => (city.f_shiqi, 100);

    protected override float Boost(M_S_City city) => city.CountBuilt("符节台") * 0.2f + 1;

    protected override void Raise(M_S_City city, int gain) => city.f_shiqi += gain;

    protected override string Waiting(M_S_Mission mission) => "与士兵切磋中...";
}

/// <summary>招兵: talks the young men of the place into the garrison.</summary>
public sealed class Msn_ZhaoBing() : RefillWork(new(MissionAttr.文才), "兵力增加了")
{
    protected override (int Now, int Ceiling) Figure(M_S_City city) => (city.Soldiers(), city.f_maxbingli);

    protected override float Boost(M_S_City city) => city.CountBuilt("都护府") * 0.1f + 1;

    protected override void Raise(M_S_City city, int gain) => new Garrison(city).Enlist(TroopKind.Infantry, gain);

    protected override string Waiting(M_S_Mission mission) => "向当地壮士演讲中...";
}
