namespace Fenggu.Game;

/// <summary>A siege that awaits the year's end, as one of its two cities sees it.</summary>
public sealed record PendingSiege(M_S_Battle Battle, bool IsAttack)
{
    /// <summary>The last soldiers of a side, whom nothing takes before the battle.</summary>
    const int LastSoldiers = 100;

    public string Name => Sieges.NameOf(Battle.f_defence_city!, IsAttack);

    public M_S_City? EnemyCity => IsAttack ? Battle.f_defence_city : Battle.f_attack_city;

    public List<M_S_WuJiang> Enemies => IsAttack ? Battle.f_defen_wujiang : Battle.f_attack_wujiang;

    public int EnemySoldiers => IsAttack ? Battle.f_defen_shibing : Battle.f_attack_shibing;

    public int EnemyMorale => IsAttack ? Battle.f_defen_shiqi : Battle.f_attack_shiqi;

    /// <summary>A large garrison can spare many before fewer take the field, since its generals lead only so many.</summary>
    public int EnemiesInField(int fewer = 0) => GameAutoBattle.FieldStrength(Enemies, EnemySoldiers - fewer, isOrganised: false);

    public static PendingSiege? OfPlayer() => Sieges.OfPlayer() is { } battle ? new(battle, battle.f_attack_city == ZhuJue.City) : null;

    public static PendingSiege? Of(M_S_City city, bool isAttack) =>
        (isAttack ? M_S_Battle.FirstBy_attack_city(city) : M_S_Battle.FirstBy_defence_city(city)) is { } battle
            ? new(battle, isAttack)
            : null;

    /// <summary>What happened in it, after its name.</summary>
    public string Tell(string news) => $"{Name.Colored(Ink.Subject)}中{news}";

    /// <returns>How many the enemy lost.</returns>
    public int CutSoldiers(int most)
    {
        var lost = Loss(most, EnemySoldiers - LastSoldiers);
        Add(toAttackers: !IsAttack, soldiers: -lost);
        return lost;
    }

    /// <returns>How much the enemy lost.</returns>
    public int CutMorale(int most)
    {
        var lost = Loss(most, EnemyMorale);
        Add(toAttackers: !IsAttack, morale: -lost);
        return lost;
    }

    public void CutWalls(int most) => Battle.f_defen_naijiu = Conquest.Undermined(Battle.f_defen_naijiu, most);

    public void Strengthen(int soldiers = 0, int morale = 0) => Add(toAttackers: IsAttack, soldiers, morale);

    public void Remove(M_S_WuJiang enemy)
    {
        var others = Enemies.FindAll(general => general != enemy);
        if (IsAttack) Battle.f_defen_wujiang = others;
        else Battle.f_attack_wujiang = others;
    }

    static int Loss(int most, int atStake) => Math.Max(0, Math.Min(most, atStake));

    void Add(bool toAttackers, int soldiers = 0, int morale = 0)
    {
        if (toAttackers)
        {
            Battle.f_attack_shibing += soldiers;
            Battle.f_attack_shiqi += morale;
            return;
        }
        Battle.f_defen_shibing += soldiers;
        Battle.f_defen_shiqi += morale;
    }
}
