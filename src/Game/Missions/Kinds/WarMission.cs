namespace Fenggu.Game;

/// <summary>A mission against the enemy in the siege that the home city faces this year.</summary>
public abstract class WarMission : FieldMission
{
    protected override M_S_City? Target => PendingSiege.OfPlayer()?.EnemyCity;

    /// <summary>It stays with the siege that it was made for.</summary>
    public override void ResetPoint(M_S_MissionII mission) { }

    protected override int Runs(M_G_MissionII template) => IsAtWar ? template.f_maxtimes : 0;

    /// <summary>Changes the siege, if it is still to be fought, and tells the news under its name.</summary>
    protected static string Strike(string news, Action<PendingSiege> change)
    {
        if (PendingSiege.OfPlayer() is not { } siege) return news;
        change(siege);
        return siege.Tell(news);
    }
}
