namespace Fenggu.Game;

/// <summary>How a siege is declared during the year, and called off again.</summary>
public static class Sieges
{
    /// <summary>Puts both cities at war and records the siege. An earlier attack of the same city is called off.</summary>
    public static void Declare(M_S_City attacker, M_S_City defender)
    {
        if (attacker.f_fangzhentarget != defender.f_name) CallOff(attacker);
        attacker.f_fangzhen = FangZhen.攻城略地;
        attacker.f_fangzhentarget = defender.f_name;
        defender.f_fangzhen = FangZhen.领土守备;
        attacker.f_status = CityStatus.战时;
        defender.f_status = CityStatus.战时;
        attacker.f_jingongyuwang = 0;
        defender.f_jingongyuwang = 0;
        Record(attacker, defender);
    }

    /// <summary>Records a siege with both sides as they stand now. The attackers lose morale on the march.</summary>
    public static void Record(M_S_City attacker, M_S_City defender)
    {
        if (Between(attacker, defender) != null) return;
        var siege = M_S_Battle.NewEntity();
        siege.f_name = ID.create();
        siege.f_attack_city = attacker;
        siege.f_attack_shiqi = MoraleOnArrival(attacker, defender);
        siege.f_attack_wujiang = attacker.GetWuJiangs();
        siege.f_attack_shibing = attacker.Soldiers();
        siege.f_defence_city = defender;
        siege.f_defen_shiqi = defender.f_shiqi;
        siege.f_defen_wujiang = defender.GetWuJiangs();
        siege.f_defen_shibing = defender.Soldiers();
        siege.f_defen_naijiu = defender.f_naijiu;
    }

    /// <summary>Withdraws the city's attack, if it has one: the siege goes and the target is at peace again.</summary>
    public static void CallOff(M_S_City attacker)
    {
        if (M_S_City.GetEntity(attacker.f_fangzhentarget) is not { } target) return;
        Between(attacker, target)?.Delete();
        attacker.f_fangzhentarget = "";
        target.f_fangzhentarget = "";
        attacker.f_status = CityStatus.平常;
        target.f_status = CityStatus.平常;
        attacker.f_fangzhen = FangZhen.待制定;
        target.f_fangzhen = Directions.OwnChoice(target);
    }

    /// <summary>Generals who have changed their city or their lord leave the sieges of the old one, and stand in those of the new.</summary>
    public static void Reassign(List<M_S_WuJiang> generals)
    {
        List<M_S_WuJiang> Muster(List<M_S_WuJiang> side, M_S_City city) => [.. side.Except(generals), .. city.GetWuJiangs().Intersect(generals)];
        foreach (var siege in M_S_Battle.FindEntities(IsOrdinary))
        {
            siege.f_attack_wujiang = Muster(siege.f_attack_wujiang, siege.f_attack_city!);
            siege.f_defen_wujiang = Muster(siege.f_defen_wujiang, siege.f_defence_city!);
        }
    }

    public static int MoraleOnArrival(M_S_City attacker, M_S_City defender) =>
        Math.Clamp(Mathf.CeilToInt(attacker.f_shiqi - 0.5f * (attacker.RouteTo(defender)?.f_length ?? 0)), 0, 100);

    public static M_S_Battle? Between(M_S_City attacker, M_S_City defender) =>
        M_S_Battle.FindEntity(siege => !siege.f_islishi && siege.f_attack_city == attacker && siege.f_defence_city == defender);

    /// <summary>The siege that the player fights at the year end.</summary>
    public static M_S_Battle? OfPlayer() => M_S_Battle.FindEntity(siege => IsOrdinary(siege) && TouchesPlayersHome(siege));

    /// <summary>What the player calls a siege of his home city, or by it. Those of history have names of their own.</summary>
    public static string NameOf(M_S_Battle siege) =>
        siege.f_islishi ? siege.f_showname : NameOf(siege.f_defence_city!, siege.f_attack_city == ZhuJue.City);

    public static string NameOf(M_S_City defender, bool isAttack) => defender.ShowName() + (isAttack ? "攻略战" : "守卫战");

    /// <summary>Not one of history's, and still between two owners: either city may have changed hands since it was declared.</summary>
    public static bool IsOrdinary(M_S_Battle siege) =>
        siege is { f_islishi: false, f_attack_city: { } attacker, f_defence_city: { } defender } && attacker.f_shili != defender.f_shili;

    internal static bool TouchesPlayersHome(M_S_Battle siege) => siege.f_attack_city == ZhuJue.City || siege.f_defence_city == ZhuJue.City;
}
