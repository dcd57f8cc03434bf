namespace Fenggu.Game;

/// <summary>The siege that will be fought at the year's end, as the player's city sees it.</summary>
public sealed class PendingSiege(M_S_Battle battle)
{
    const int LastSoldiers = 100;

    public M_S_Battle Battle => battle;

    public bool IsAttack => battle.f_attack_city == ZhuJue.City;

    public string Name => battle.f_defence_city!.ShowName() + (IsAttack ? "攻略战" : "守卫战");

    public M_S_City? EnemyCity => IsAttack ? battle.f_defence_city : battle.f_attack_city;

    public List<M_S_WuJiang> Enemies => IsAttack ? battle.f_defen_wujiang : battle.f_attack_wujiang;

    public static PendingSiege? OfPlayer() => Sieges.OfPlayer() is { } battle ? new(battle) : null;

    public void CutSoldiers(int most)
    {
        int Left(int soldiers) => soldiers - Math.Clamp(soldiers - LastSoldiers, 0, most);
        if (IsAttack) battle.f_defen_shibing = Left(battle.f_defen_shibing);
        else battle.f_attack_shibing = Left(battle.f_attack_shibing);
    }

    public void CutMorale(int points)
    {
        if (IsAttack) battle.f_defen_shiqi -= points;
        else battle.f_attack_shiqi -= points;
    }

    public void Remove(M_S_WuJiang enemy)
    {
        var others = Enemies.FindAll(general => general != enemy);
        if (IsAttack) battle.f_defen_wujiang = others;
        else battle.f_attack_wujiang = others;
    }
}
