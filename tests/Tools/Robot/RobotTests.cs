namespace Fenggu.Tools.Tests;

public sealed class RobotTests : IDisposable
{
    readonly DirectoryInfo pictures = Directory.CreateTempSubdirectory("fenggu-test-");

    public void Dispose() => pictures.Delete(recursive: true);

    static bool IsPlayerFree => GameController.instance != null && Option.I.f_gamestarted && !GameController.IsYearTurning;

    static Stack Front => Stage.Current.Layer(99);

    [Fact]
    public void The_same_seed_gives_the_same_play()
    {
        string Play(int seed)
        {
            using var robot = new Robot(seed, new Album(pictures.FullName));
            Assert.Null(robot.Play(years: 1));
            Assert.Equal(1, robot.Diary.Years);
            Assert.True(robot.Saves.Compared > 0);
            return string.Join('\n', [.. robot.Hand.LastActs, .. robot.Diary.Lives.Select(life => $"{life}")]);
        }

        var first = Play(1);
        Assert.NotEqual(first, Play(2));
        Assert.Equal(first, Play(1));
    }

    [Theory]
    [InlineData("a mask that stays", "nothing can be clicked")]
    [InlineData("a button that leads nowhere", "acts were not enough")]
    [InlineData("a wait without end", "still busy")]
    [InlineData("a button that throws", "planted")]
    [InlineData("a logged error", "planted")]
    [InlineData("a logged warning", "planted")]
    [InlineData("stamina beyond its range", "stamina is 130")]
    [InlineData("an army without a battle", "outside a battle")]
    [InlineData("a narrow text", "cut off")]
    [InlineData("an unfilled text", "garbled")]
    [InlineData("saves held back", "nothing he does is saved")]
    [InlineData("money that the HUD misses", "out of date")]
    public void A_planted_fault_is_found(string fault, string reason)
    {
        var isPlanted = false;
        var failure = PlayWith(() =>
        {
            if (isPlanted || !IsPlayerFree) return;
            isPlanted = true;
            Plant(fault);
        });
        Assert.Contains(reason, failure.Reason);
    }

    [Fact]
    public void A_window_that_Esc_does_not_leave_is_found()
    {
        var failure = PlayWith(() =>
        {
            if (GamePage.Current is CharacterPage { Children.Count: 1 } page) page.Add(new Stack()).BindKey(Key.Escape, () => { });
        }, years: 10);
        Assert.Contains("Esc does not lead out of CharacterPage", failure.Reason);
    }

    [Fact]
    public void A_save_that_comes_back_changed_is_found()
    {
        var failure = PlayWith(() =>
        {
            if (TestStart.instance is { LoadingLayer.Active: true } && M_S_City.All is [var city, ..]) city.f_zijin++;
        });
        Assert.Contains("did not come back the same", failure.Reason);
    }

    static void Plant(string fault)
    {
        switch (fault)
        {
            case "a mask that stays": Front.Modal = true; break;
            case "a button that leads nowhere": Front.Add(new Button("确定", () => { }) { Modal = true }); break;
            case "a wait without end": Front.After(3600, () => { }); break;
            case "a button that throws": Front.Add(new Button("确定", () => throw new InvalidOperationException("planted"))); break;
            case "a logged error": Log.Error("planted"); break;
            case "a logged warning": Log.Warning("planted"); break;
            case "stamina beyond its range": ZhuJue.I.f_tili = 130; break;
            case "an army without a battle": M_S_Army.NewEntity(); break;
            case "a narrow text": Front.Add(new Text("这一行字放不进它的框里") { Width = 100, Height = 50 }); break;
            case "an unfilled text": Front.Add(new Text("还有{0}天")); break;
            case "saves held back": DB.HoldSaves(); break;
            case "money that the HUD misses": Front.Every(0.1f, () => ZhuJue.I.f_gold++); break;
        }
    }

    RobotFailure PlayWith(Action meddler, int years = 1)
    {
        using var robot = new Robot(seed: 1, new Album(pictures.FullName)) { Meddler = meddler };
        var failure = robot.Play(years);
        Assert.NotNull(failure);
        Assert.NotEmpty(failure.LastActs);
        Assert.True(new FileInfo(failure.Picture).Length > 0);
        return failure;
    }
}
