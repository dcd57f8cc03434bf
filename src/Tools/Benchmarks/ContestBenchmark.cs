using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>The way into duel, debate and race and their frames, at 1920 × 1080 on the CPU alone.</summary>
sealed class ContestBenchmark : IBenchmark
{
    const float FrameSeconds = 1 / 60f;
    const int MostFrames = 600;

    public IEnumerable<Figure> Measure()
    {
        var renderer = new Renderer(new PictureLibrary());
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        var player = new Driver();

        void Draw()
        {
            player.Stage.Advance(FrameSeconds);
            renderer.Draw(player.Stage, surface.Canvas, new Viewport(1920, 1080));
        }
        double Frame()
        {
            var time = Timing.Milliseconds(Draw);
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, 1000 * FrameSeconds - time)));
            return time;
        }
        void FinishPainting()
        {
            for (var frames = 0; frames < 10 || renderer.Pictures.IsPainting; frames++) Frame();
        }

        (string Name, Action Enter)[] shows =
        [
            ("duel", () => SideTrip.Duel(ZhuJue.I, M_S_WuJiang.Require("袁绍"), isQieCuo: false, _ => { })),
            ("debate", () => SideTrip.Debate(ZhuJue.I, M_S_WuJiang.Require("曹操"), _ => { })),
            ("race", () => player.Find<SaiMaWindow>().Confirm()),
        ];
        foreach (var (name, enter) in shows)
        {
            Headless.StartWithStage(seed: 1);
            ContestSamples.RaceEntry().FillPlaces();
            FinishPainting();
            yield return new($"{name}_first_frame", Timing.Milliseconds(enter) + Timing.Milliseconds(Draw), "ms");
            FinishPainting();
            if (player.Stage.Scene is ContestScene)
            {
                player.SetUp();
                FinishPainting();
                player.Click("开始");
            }
            List<double> frames = [];
            while (frames.Count < MostFrames && !player.Stage.IsSettled) frames.Add(Frame());
            frames.Sort();
            yield return new($"{name}_frame", frames[frames.Count / 2], "ms");
            yield return new($"{name}_frame_p95", frames[frames.Count * 95 / 100], "ms");
        }
    }
}

/// <summary>
/// The share of wins in a thousand duels and debates in a row between rested generals whose ratings lie so far apart: in any stance,
/// with all five arguments, and without a second attempt.
/// </summary>
sealed class ContestOddsBenchmark : IBenchmark
{
    const int Contests = 1000;
    static readonly int[] Gaps = [-20, -10, 0, 10, 20];

    public IEnumerable<Figure> Measure()
    {
        Headless.Start(seed: 1);
        QuickLife.Start();
        var generals = M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将).ConvertAll(person => person.GetNengLi());
        return Odds("duel", generals, general => general.f_r_wuyi.total, Umpire.Duel)
            .Concat(Odds("debate", generals, general => general.f_r_wencai.total, Umpire.Debate));
    }

    static IEnumerable<Figure> Odds(string name, List<CharacterNengLi> generals, Func<CharacterNengLi, int> rating,
        Func<M_S_WuJiang, M_S_WuJiang, (FightResult Result, int Stake)> fight)
    {
        foreach (var gap in Gaps)
        {
            var pairs = (from one in generals
                         from other in generals
                         where one != other && rating(one) - rating(other) == gap
                         select (one.f_wujiang, other.f_wujiang)).ToList();
            var won = Enumerable.Range(0, Contests).Select(_ => RandomA.Pick(pairs))
                .Count(pair => fight(pair.Item1, pair.Item2).Result == FightResult.Win);
            yield return new($"{name}_wins[{gap:+0;-0;0}]", 100.0 * won / Contests, "%");
        }
    }
}
