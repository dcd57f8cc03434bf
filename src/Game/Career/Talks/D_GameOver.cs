namespace Fenggu.Game;

/// <summary>The player's demerits are full. He is banished, unless he is pardoned; a grown child may carry on the house.</summary>
[Talk("GameOver", Roles = "zhujue taishou", Variables = Figures + " hasChild", Finish = "ads gameover jichengren")]
public sealed class D_GameOver : VerdictTalk
{
    public D_GameOver()
    {
        variables["hasChild"] = JiaZu.Heirs.Count > 0;
        actions["ads"] = () => Plead(adsReward, actions["gameover"]);
        actions["gameover"] = () => Banish(PlayersDeath.EndLife);
        actions["jichengren"] = () => Banish(() => GameWindow.ShowJiChengRenWindow().Init(GoToMeeting));
    }

    static void Banish(Action then)
    {
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}由于因多次触犯军纪，耽误国事，被判发配边疆，永不录用。");
        Allegiance.Leave(then);
    }
}
