namespace Fenggu.Tools.Tests;

public sealed class RowToolTests : IDisposable
{
    readonly List<string> logged = [];

    public RowToolTests()
    {
        Headless.Start(seed: 1);
        Log.Written += Note;
    }

    public void Dispose() => Log.Written -= Note;

    [Fact]
    public void Only_the_spoiled_rows_of_events_are_named()
    {
        var events = M_S_GameEvent.FindEntities(row => row.f_gameeventtype == GameEventType.历史事件);
        var line = M_S_GameEventDetail.All[0];
        var result = M_S_GameEventResult.All[0];
        events[0].f_classname = "LSE_Nobody";
        events[1].f_classname = events[2].f_classname;
        line.f_dialogue += "[em1]";
        result.f_name = "别处";

        OtherToDB.CheckLiShiEvent();

        Assert.Equal(
            [$"类名不正确：{events[0].f_name}", $"事件名不正确：{events[1].f_name}", $"[em1]不正确：{line.f_name}", "result事件不正确：别处"],
            logged.Where(text => !text.StartsWith("检查", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_bonus_of_an_unknown_ability_is_named()
    {
        var bonus = M_G_BaoWuDetail.NewEntity();
        bonus.f_baowuname = "木剑";
        bonus.f_attrname = "腕力";
        OtherToDB.CheckBaoWuDetail();
        bonus.Delete();
        Assert.Equal(["木剑:腕力"], logged);
    }

    [Fact]
    public void A_reward_is_linked_by_its_name_and_then_renamed()
    {
        var achievement = M_S_ChengJiu.All[^1];
        var reward = M_S_ChengJiuReward.All[0];
        var stray = M_S_ChengJiuReward.All[1];
        reward.f_name = achievement.f_name;
        reward.f_chengjiu = null;
        stray.f_chengjiu = null;
        OtherToDB.SetChengJiu();
        Assert.Equal((achievement, null), (reward.f_chengjiu, stray.f_chengjiu));
        Assert.NotEqual(achievement.f_name, reward.f_name);
    }

    [Fact]
    public void A_reward_that_is_linked_keeps_its_link_and_its_name()
    {
        var before = M_S_ChengJiuReward.All.Select(reward => (reward.f_name, reward.f_chengjiu)).ToList();
        OtherToDB.SetChengJiu();
        Assert.Equal(before, M_S_ChengJiuReward.All.Select(reward => (reward.f_name, reward.f_chengjiu)));
    }

    void Note(LogLevel level, string text) => logged.Add(text);
}
