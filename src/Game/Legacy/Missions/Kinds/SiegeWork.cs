namespace Fenggu.Game;

/// <summary>Help in the siege that the mission's city is part of, offered only while there is one.</summary>
public abstract class SiegeWork(Talent talent, int weight, int importance) : MissionWork(talent, importance)
{
    /// <summary>The enemy must have more generals than this before one is singled out.</summary>
    protected const int FewGenerals = 3;

    public override int GetCityMissionPercent(M_S_City city) =>
        city.f_fangzhen is FangZhen.攻城略地 or FangZhen.领土守备 && IsAttack(city) == Attacks(city) && SiegeOf(city) is { } siege
        && IsCalledFor(city, siege) ? weight : 0;

    /// <summary>The side it is meant for; unless it is one side's only, the one that the city's policy says now.</summary>
    protected virtual bool IsAttack(M_S_City city) => Attacks(city);

    protected virtual bool IsCalledFor(M_S_City city, PendingSiege siege) => true;

    protected abstract string Support(PendingSiege siege, Attempt attempt);

    protected PendingSiege? SiegeOf(M_S_City city) => PendingSiege.Of(city, IsAttack(city));

    protected override string Effect(Attempt attempt) =>
        SiegeOf(attempt.City) is { } siege ? Support(siege, attempt) : "战事已经了结，这番布置没有用上。";

    protected override M_S_City? Scene(M_S_Mission mission) =>
        IsAttack(mission.f_city!) ? M_S_City.GetEntity(mission.f_city!.f_fangzhentarget) : mission.f_city;

    static bool Attacks(M_S_City city) => city.f_fangzhen == FangZhen.攻城略地;
}
