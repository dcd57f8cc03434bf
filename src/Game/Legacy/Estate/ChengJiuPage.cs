namespace Fenggu.Game;

/// <summary>成就: the achievements on a page of their own. In play they are reached through the 将军府.</summary>
[Unopened]
public sealed class ChengJiuPage : Page
{
    readonly AchievementBoard board;

    public ChengJiuPage() => board = Body.Add(new AchievementBoard(GetReward).Grown());

    public void GetReward(M_S_ChengJiu chengJiu)
    {
        SE.OK1.Play();
        Achievements.Claim(chengJiu);
        Refresh();
    }

    public void UpdateChengJiuList() => board.Show(Achievements.Current);

    public override void Refresh()
    {
        Title = Achievements.Hall.Title();
        UpdateChengJiuList();
    }
}
