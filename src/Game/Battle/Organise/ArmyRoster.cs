namespace Fenggu.Game;

/// <summary>The armies that a city raises for its siege. No saved row changes until they march.</summary>
public sealed class ArmyRoster(M_S_Battle battle, M_S_City city, List<M_S_WuJiang> generals)
{
    /// <summary>The finished armies, at most five.</summary>
    public List<BuShuJunDui> _JunDuis { get; } = [];

    public string Name => Sieges.NameOf(battle);

    public bool IsFull => _JunDuis.Count >= GameAutoBattle.ArmiesASide;

    public (int Soldiers, int Morale) Foe => (Siege.EnemySoldiers, Siege.EnemyMorale);

    /// <summary>Those of the foe's soldiers who will stand on the field.</summary>
    public int FoeInField => Siege.EnemiesInField();

    public int CitySoldiers => city.GetBuQus().GetTotalBingLi();

    /// <summary>Some army must have soldiers, unless there are none to be had.</summary>
    public bool CanMarch => _JunDuis.Exists(army => army.TotalBingLi > 0) || generals.Count == 0
        || CitySoldiers + generals.Sum(general => general.GetBuQus().GetTotalBingLi()) == 0;

    PendingSiege Siege => new(battle, IsAttack: city == battle.f_attack_city);

    public static List<M_S_WuJiang> SortWuJiang(IEnumerable<M_S_WuJiang> persons) =>
        [.. persons.OrderBy(GameAutoBattle.Precedence).ThenByDescending(person => person.f_guanjie)];

    public static List<BuShuJunDui> SortJunDui(IEnumerable<BuShuJunDui> armies) =>
        [.. armies.OrderBy(army => GameAutoBattle.Precedence(army.wuJiangs[0])).ThenByDescending(army => army.zhihui)];

    /// <summary>Fills an army from the pool: the kinds that its generals lead best first, and of those the better troops.</summary>
    public static void SetBuQus(BuShuJunDui army, int wanted, List<BuShuBuQu> pool)
    {
        var staff = new Staff(army.wuJiangs);
        var preferred = pool.OrderByDescending(free => staff.Skill(free.buQu.f_bingzhong, shooting: true))
            .ThenByDescending(free => free.buQu.f_bingzhong.f_lv);
        foreach (var free in preferred) army.Hold(free, wanted - army.CityBingLi);
    }

    public static int GetJunDuiShiQi(M_S_Battle battle, M_S_City city) =>
        city == battle.f_attack_city ? battle.f_attack_shiqi : battle.f_defen_shiqi;

    public BuShuJunDui NewArmy() => new() { cityshiqi = GetJunDuiShiQi(battle, city) };

    /// <summary>The generals who serve in no other army.</summary>
    public List<M_S_WuJiang> GetWuJiang(BuShuJunDui entry) =>
        SortWuJiang(generals.Except(_JunDuis.Where(army => army != entry).SelectMany(army => army.wuJiangs)));

    /// <summary>What the armies have left of each city unit; the soldiers of the one left out count as free.</summary>
    public List<BuShuBuQu> GetCityBuQus(BuShuJunDui? leftOut = null) => city.GetBuQus().ConvertAll(unit =>
        new BuShuBuQu(unit) { qty = unit.f_qty - _JunDuis.Where(army => army != leftOut).Sum(army => army.Holding(unit)) });

    /// <summary>Discards all armies and raises up to five, which share the city's soldiers by their command limits.</summary>
    public void AutoCreateJunDuis()
    {
        var ranked = generals.Order(Comparer<M_S_WuJiang>.Create(GameAutoBattle.SortChuZhanWuJiang)).ToList();
        _JunDuis.Clear();
        _JunDuis.AddRange(SortJunDui(GameAutoBattle.Groups(ranked).Select(Led)));
        var capacity = Math.Max(1, _JunDuis.Sum(army => army.zhihui));
        foreach (var army in _JunDuis)
        {
            SetBuQus(army, Math.Min(army.zhihui, Mathf.FloorToInt((float)CitySoldiers * army.zhihui / capacity)), GetCityBuQus());
            army.zhenXing = GameAutoBattle.Army.RandomZhenXing(army.wuJiangs).f_zhenxing;
            army.IsNew = false;
        }
    }

    /// <summary>Lays the battlefield out; the first army by rank is the main one.</summary>
    public M_S_MapPoint March() => GameAutoBattle.CreateZhanChangTaiShou(battle, SortJunDui(_JunDuis));

    BuShuJunDui Led(List<M_S_WuJiang> group)
    {
        var army = NewArmy();
        army.SetWuJiang(group);
        return army;
    }
}
