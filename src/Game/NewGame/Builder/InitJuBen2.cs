namespace Fenggu.Game;

/// <summary>How far the builder has come: the fraction of the bar and the label under it.</summary>
public readonly record struct BuildProgress(float Fraction, string Label);

/// <summary>
/// The builder of a new life: turns a scenario (剧本) and the player's choices into the saved tables. Each step does its work
/// as it is walked, and reports now and then. It writes no file: the first year start saves.
/// </summary>
public static partial class InitJuBen2
{
    /// <summary>The units of the whole bar. The steps fill 700, loading the game scene the rest.</summary>
    public const float max = 800;

    static float p;

    static GameLoading? gameLoading => TestStart.instance?.LoadingLayer;

    /// <summary>Builds the life over some frames, behind the title's loading screen, and enters the game scene.</summary>
    public static IEnumerable<Wait> InitDB()
    {
        const int stepsPerFrame = 8;
        foreach (var (index, step) in Steps().Index())
        {
            gameLoading?.AddProgress(step.Fraction, step.Label);
            if (index % stepsPerFrame == 0) yield return Wait.Frame;
        }
        foreach (var wait in GameScenes.BackToGameAsync(part => gameLoading?.AddProgress((part * 100 + p) / max, "即将完成")))
            yield return wait;
    }

    public static void BuildAtOnce()
    {
        foreach (var _ in Steps())
        {
        }
    }

    /// <summary>Clears the tables and fills them from <see cref="StartGameInfo.Info"/>. Each step builds on the earlier ones.</summary>
    public static IEnumerable<BuildProgress> Steps()
    {
        var juBen = StartGameInfo.Info.juBen!;
        var slotid = StartGameInfo.Info.slotid;
        DB.Clear();
        Talents.Restore();
        p = 0;
        initZhuJue(juBen);
        yield return Done(100, "初始化设置");
        initOption(juBen, slotid);
        yield return Done(100, "初始化设置");
        foreach (var progress in initShiLi(juBen).Concat(initCities(juBen)).Concat(initWuJiang(juBen)).Concat(initBaoWu(juBen)))
            yield return progress;
        initCityPoint();
        initTianFuEffect();
        initLife();
    }

    static BuildProgress Done(int weight, string label)
    {
        p += weight;
        return new(p / max, label);
    }

    /// <summary>Works through rows that are worth so many units of the bar.</summary>
    static IEnumerable<BuildProgress> Phase<T>(IReadOnlyList<T> rows, int weight, string label, Action<T> build, int reportEvery = 5)
    {
        for (var i = 0; i < rows.Count; i++)
        {
            build(rows[i]);
            if (i % reportEvery == 0) yield return new BuildProgress((p + (float)i * weight / rows.Count) / max, label);
        }
        p += weight;
    }
}
