namespace Fenggu.Game;

/// <summary>抓拿要犯: catch a wanted man and bring back his loot.</summary>
public sealed class Msp_WJ2_ZhuaNaYaoFan : FieldMission
{
    public override string _MissionName => "抓拿要犯";

    protected override int Bonus => 24;

    protected override string FailureText => "抓捕失败，被要犯逃跑了。";

    public override MissionDifficult GetMissionDifficult(M_S_MissionII mission) => ByDuel();

    protected override string Describe(string place) => $"前往抓捕潜伏于{place}的要犯并追回赃物。";

    protected override string Succeed(M_S_MissionII mission, bool isGreat)
    {
        Prosper(Home, isGreat ? 3 : 2);
        if (isGreat) AddFunds(Home);
        return Marked(Home.ShowName()) + (isGreat ? "的繁荣度和资金增加了。" : "的繁荣度增加了。");
    }
}
