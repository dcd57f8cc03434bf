namespace Fenggu.Game;

/// <summary>Harm done to a hostile city at the other end of a road: the more it is hated, the likelier.</summary>
/// <param name="weighsAll">The offer weighs as the most hated neighbour does, not as the first that is hostile.</param>
public abstract class SabotageWork(string ability, bool weighsAll = false) : MissionWork(new(MissionAttr.谋略, ability), importance: 0)
{
    const int ImportanceBelowWeight = 30;

    public override int GetCityMissionPercent(M_S_City city)
    {
        var weights = Candidates(city).Select(candidate => candidate.Weight).DefaultIfEmpty();
        return weighsAll ? weights.Max() : weights.First();
    }

    public override int GetZhongYaoXing(M_S_City city) => BestWeight(city) - ImportanceBelowWeight;

    public override M_S_Mission? Create(M_S_City city, M_G_Mission template)
    {
        var best = BestWeight(city);
        var targets = Candidates(city).Where(candidate => candidate.Weight == best).Select(candidate => candidate.City).ToList();
        if (RandomA.Pick(targets) is not { } target) return null;
        var mission = base.Create(city, template)!;
        mission.f_param_str = [target.f_name];
        return Name(mission, "城市", target.ShowName());
    }

    /// <summary>It stays the target, whoever holds it by now.</summary>
    protected static M_S_City Target(M_S_Mission mission) => M_S_City.Require(mission.f_param_str[0]);

    protected virtual bool IsWorthIt(M_S_City neighbour) => true;

    protected abstract string Harm(M_S_City target, Attempt attempt);

    protected override string Effect(Attempt attempt) => Harm(Target(attempt.Mission), attempt);

    protected override M_S_City Scene(M_S_Mission mission) => Target(mission);

    int BestWeight(M_S_City city) => Candidates(city).Select(candidate => candidate.Weight).DefaultIfEmpty().Max();

    IEnumerable<(M_S_City City, int Weight)> Candidates(M_S_City city) => city.Neighbours()
        .Where(other => other.f_shili != city.f_shili && Relations.IsHostile(city.f_shili, other.f_shili) && IsWorthIt(other))
        .Select(other => (other, 100 - Relations.Friendliness(city.f_shili, other.f_shili)!.Value));
}
