using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>Battles of ten full armies: thinking, skipping, and their frames at 1920 × 1080 on the CPU alone. And 2,000 odd ones.</summary>
sealed class BattleBenchmark : IBenchmark
{
    const int FullArmy = 10_000, RandomBattles = 2000, FramesWatched = 900;
    const float FrameSeconds = 1 / 60f;

    public IEnumerable<Figure> Measure()
    {
        Headless.StartWithStage(seed: 1);
        QuickLife.Start();
        yield return new("battle_faults_in_2000", RandomBattle.Faults(RandomBattles).Count(), "faults");

        var battles = Enum.GetValues<BattleGroundType>().Select(ground =>
            new FieldBattle(BattleSamples.Field(ground, soldiers: FullArmy), 15, [BattleShengLiTiaoJian.攻陷])).ToList();
        yield return new("battle_side_thinks_slowest", battles.Max(battle => Timing.Milliseconds(() => Think(battle))), "ms");
        yield return new("battle_skipped_slowest", battles.Max(battle => Timing.Milliseconds(() => battle.FightOut())), "ms");

        foreach (var (name, isMirrored) in new[] { ("battle_frame", false), ("battle_mirrored_frame", true) })
        {
            var frames = Frames(isMirrored);
            yield return new(name, frames[frames.Count / 2], "ms");
            yield return new($"{name}_p95", frames[frames.Count * 95 / 100], "ms");
        }
    }

    static void Think(FieldBattle battle)
    {
        foreach (var army in battle._Armies.Where(army => army.armyType == ArmyType.敌军)) battle.Choose(army, new(battle.Grid, army));
    }

    /// <summary>Of a battle that plays itself, the quickest first.</summary>
    static List<double> Frames(bool isMirrored)
    {
        BattleManager._isAuto = true;
        var field = BattleSamples.Field(BattleGroundType.平原, soldiers: FullArmy);
        if (isMirrored)
            foreach (var row in M_S_Army.By_zhanchang(field)) row.f_y = BattleCell.Rows - 1 - row.f_y;
        var stage = BattleSamples.Enter(field).Stage;
        var renderer = new Renderer(new PictureLibrary());
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        void Frame()
        {
            stage.Advance(FrameSeconds);
            renderer.Draw(stage, surface.Canvas, new Viewport(1920, 1080));
        }
        do Frame();
        while (renderer.Pictures.IsPainting);
        return [.. Enumerable.Range(0, FramesWatched).Select(_ => Timing.Milliseconds(Frame)).Order()];
    }
}
