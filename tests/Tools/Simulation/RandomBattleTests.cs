namespace Fenggu.Tools.Tests;

public class RandomBattleTests
{
    [Fact]
    public void Battles_of_any_line_up_end_and_account_for_every_soldier()
    {
        Headless.Start(seed: 1);
        QuickLife.Start();
        var units = M_S_BuQu.All.Count;
        Assert.Empty(RandomBattle.Faults(battles: 330));
        Assert.Empty(M_S_Army.All);
        Assert.Equal(units, M_S_BuQu.All.Count);
    }

    [Theory]
    [InlineData(1, BattleGroundType.单桥, BattleShengLiTiaoJian.攻陷)]
    [InlineData(2, BattleGroundType.野密林, BattleShengLiTiaoJian.全歼)]
    [InlineData(3, BattleGroundType.水战, BattleShengLiTiaoJian.坚守)]
    public void Watching_and_skipping_at_any_moment_give_the_same_battle(ulong seed, BattleGroundType ground, BattleShengLiTiaoJian victory)
    {
        string Fought(float? skipAfter)
        {
            Headless.StartWithStage(seed);
            QuickLife.Start(seed: seed);
            var field = new RandomBattle(ground, victory).Field;
            BattleManager._isAuto = true;
            var player = BattleSamples.Enter(field, victory);
            if (skipAfter is { } seconds)
            {
                player.Advance(seconds);
                BattleManager.instance!.TiaoGuoClick();
            }
            player.AdvanceUntil(() => player.Sees("全军"), limit: 900, frame: 0.25f);
            var armies = M_S_Army.All.Select(row => (row.f_dead, row.f_kill, row.f_shiqi));
            return $"{BattleManager.Result} in round {field.f_params_int[0]}: {string.Join(' ', armies)}";
        }

        var watched = Fought(skipAfter: null);
        Assert.Equal(watched, Fought(skipAfter: 0));
        Assert.Equal(watched, Fought(skipAfter: 11.3f));
    }
}
