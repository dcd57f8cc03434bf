namespace Fenggu.Game;

/// <summary>A mission for goods. Each year asks for two different ones, once each.</summary>
public abstract class HandInMission<TGoods> : MissionIIPlus
{
    const int OrdersAYear = 2;

    public override M_S_MissionII? Create(M_G_MissionII template)
    {
        var candidates = Candidates();
        M_S_MissionII? mission = null;
        for (var order = 0; order < OrdersAYear && candidates.Count > 0; order++)
        {
            mission = NewRow(template, runs: 1);
            AskFor(RandomA.Take(candidates), mission);
        }
        return mission;
    }

    public override MissionDifficult GetMissionDifficult(M_S_MissionII mission) => MissionDifficult.力所能及;

    protected abstract List<TGoods> Candidates();

    protected abstract void AskFor(TGoods goods, M_S_MissionII mission);
}
