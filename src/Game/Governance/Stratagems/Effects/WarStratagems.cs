namespace Fenggu.Game;

/// <summary>Weakens the enemy in the siege that the player's city is waiting for; it tells at the year end.</summary>
public abstract class WarStratagem(string failure) : Stratagem(failure)
{
    protected static bool Attacks(M_S_City city) => city.f_fangzhen == FangZhen.攻城略地;

    public override bool CanCreate(M_S_City city) => city.f_status == CityStatus.战时 && SiegeOf(city) != null;

    protected static PendingSiege? SiegeOf(M_S_City city) => PendingSiege.Of(city, Attacks(city));

    protected override bool HasTarget(M_S_XianCe proposal) => SiegeOf(Home) != null;

    protected override string[] Subjects(M_S_XianCe proposal) =>
        [Sieges.NameOf(SiegeOf(Home)?.Battle.f_defence_city ?? Home, Attacks(Home))];
}

/// <summary>Breaks the defences of the city that is to be stormed.</summary>
public abstract class SiegeWorks(string failure) : WarStratagem(failure)
{
    public override bool CanCreate(M_S_City city) => Attacks(city) && SiegeOf(city) != null;

    public override string Prospect(M_S_XianCe proposal) => $"敌方城防{Breach(SiegeOf(Home)?.Battle.f_defen_naijiu ?? 0, 20)}";

    protected override bool HasTarget(M_S_XianCe proposal) => CanCreate(Home);

    protected override string Apply(Success success)
    {
        var loss = success.Around(20, great: 30);
        SiegeOf(Home)!.CutWalls(loss);
        return $"{{0}}中敌方的城防耐久下降了{Marked($"{loss}")}。";
    }
}

/// <summary>鹿角: clears the enemy's abatis away.</summary>
public sealed class XC_31_LuJiao() : SiegeWorks("{0}的破坏敌军鹿角工作失败了。");

/// <summary>内应: buys helpers inside the walls.</summary>
public sealed class XC_32_NeiYing() : SiegeWorks("{0}的收买内应工作失败了。");

/// <summary>Thins the enemy's ranks.</summary>
public abstract class TroopStrike(string failure) : WarStratagem(failure)
{
    public override string Prospect(M_S_XianCe proposal)
    {
        if (SiegeOf(Home) is not { } siege) return "";
        var left = siege.EnemiesInField(fewer: 1000);
        return left < siege.EnemiesInField() ? $"敌军约 -1000人（现为 {siege.EnemySoldiers}）" : $"敌军兵多将少，出战的仍是{left}人";
    }

    protected override string Apply(Success success)
    {
        var loss = success.Around(1000, great: 1500);
        SiegeOf(Home)!.CutSoldiers(loss);
        return $"{{0}}中敌方的兵力减少了{loss}。";
    }
}

/// <summary>声东击西: a feint.</summary>
public sealed class XC_33_ShengDong() : TroopStrike("{0}的声东击西计谋失败了。");

/// <summary>奇袭: a surprise raid.</summary>
public sealed class XC_34_QiXi() : TroopStrike("{0}的奇袭行动失败了。");

/// <summary>内讧: sets the enemy's men against each other.</summary>
public sealed class XC_35_NeiHong() : TroopStrike("{0}的混乱之计失败了。");

/// <summary>Takes the heart out of the enemy.</summary>
public abstract class MoraleStrike(string failure) : WarStratagem(failure)
{
    public override string Prospect(M_S_XianCe proposal) =>
        $"敌军士气约 -12（现为 {SiegeOf(Home)?.EnemyMorale}）";

    protected override string Apply(Success success)
    {
        var loss = success.Around(12, great: 20);
        SiegeOf(Home)!.CutMorale(loss);
        return $"{{0}}中敌方的士气减少了{loss}。";
    }
}

/// <summary>烧粮: burns the enemy's grain.</summary>
public sealed class XC_36_ShaoLiang() : MoraleStrike("{0}的烧粮之计失败了。");

/// <summary>要道: holds the passes.</summary>
public sealed class XC_37_YaoDao() : MoraleStrike("{0}的军事要据守卫失败了。");

/// <summary>檄文: a proclamation against the enemy.</summary>
public sealed class XC_38_XiWen() : MoraleStrike("{0}的讨伐檄文没能影响敌军士气。");
