namespace Fenggu.Game;

/// <summary>赛马: shows three rounds that are already decided, over the game scene, and reports who took the race.</summary>
public sealed class SaiMaManager : Stack
{
    readonly RaceTrack track = new();
    readonly Node timeline = new();
    readonly SaiMaHuiHeFlow Flow = new();
    readonly Text score = Sides.Brush("", 100, Theme.Gold), verdict = Sides.Brush("", 100);
    readonly Text distance = new("", Theme.Body, Theme.Cream) { Align = Align.Center };
    readonly ProgressBar course = new() { Height = 18, Fill = Art.BarFill(Theme.Gold) };
    readonly VBox result;
    readonly GameButton skip;
    M_S_WuJiang Player = null!, Enemy = null!;
    List<M_S_BaoWu> PlayerHorses = [], EnemyHorses = [];
    List<Heat> heats = [];
    RaceBoard? ours, theirs;
    Action<FightResult>? BackAction;
    int Round;

    public SaiMaManager()
    {
        Modal = true;
        Clip = true;
        Background = Theme.Paper;
        var goOn = GameButton.Primary("继续", ContinueMatch).Aligned(Align.Center);
        goOn.Shortcut = Key.Enter;
        goOn.ReadsOn = true;
        goOn.BindKey(Key.Escape, ContinueMatch);
        result = new VBox(10) { verdict, distance, goOn }.Sized(width: 820).Padded((40, 32)).At(Sides.Middle, 262, Anchor.Top);
        skip = new GameButton("跳过", Skip) { Shortcut = Key.Escape, ReadsOn = true }.Anchored(Anchor.Bottom, y: -16);
        var tally = new VBox(14) { score, course }.Sized(380, 222).Padded((36, 34)).At(Sides.Middle, 24, Anchor.Top);
        result.Background = Art.DarkPanel;
        tally.Background = Art.DarkPanel;
        Add(track, timeline, tally, Flow, result, skip);
    }

    public void init(
        M_S_WuJiang zhujue, List<M_S_BaoWu> zhujuehorses, M_S_WuJiang duishou, List<M_S_BaoWu> duishouhorses,
        Action<FightResult>? backAction)
    {
        Player = zhujue;
        PlayerHorses = zhujuehorses;
        Enemy = duishou;
        EnemyHorses = duishouhorses;
        BackAction = backAction;
        heats = HorseRace.Run(zhujuehorses, duishouhorses);
        ours = Add(new RaceBoard(zhujue, zhujuehorses, isPlayer: true));
        theirs = Add(new RaceBoard(duishou, duishouhorses, isPlayer: false));
        ShowScore(rounds: 0);
        RoundPrepare(0);
    }

    public void ContinueMatch()
    {
        if (!result.IsShown) return;
        if (Round + 1 < heats.Count) RoundPrepare(Round + 1);
        else
        {
            Destroy();
            BackAction?.Invoke(HorseRace.Result(heats));
        }
    }

    /// <summary>To the end of the last round.</summary>
    public void Skip()
    {
        timeline.StopJobs();
        Flow.Active = false;
        LineUp(heats.Count - 1);
        ShowRun(from: heats[Round].FirstArrival);
        Decide();
    }

    void RoundPrepare(int round)
    {
        timeline.StopJobs();
        result.Active = false;
        skip.Active = true;
        LineUp(round);
        course.Value = 0;
        Flow.ShowHuiHe(round);
        timeline.After(SaiMaHuiHeFlow.Seconds, Run);
    }

    void LineUp(int round)
    {
        Round = round;
        track.LineUp(new(Player, PlayerHorses[round], isPlayer: true), new(Enemy, EnemyHorses[round], isPlayer: false));
    }

    void Run()
    {
        SE.Luo.Play();
        SE.DT_Ma.Play();
        ShowRun(from: 0);
        timeline.After(heats[Round].FirstArrival, Decide);
    }

    void ShowRun(float from)
    {
        var end = heats[Round].LastArrival;
        ShowMoment(from);
        timeline.Animate(from, end, end - from, ShowMoment).Eased(Ease.Linear);
    }

    void ShowMoment(float seconds)
    {
        var player = heats[Round].Player.ShareAt(seconds);
        var enemy = heats[Round].Enemy.ShareAt(seconds);
        track.Show(player, enemy);
        course.Value = Math.Max(player, enemy);
    }

    void Decide()
    {
        var isOver = Round == heats.Count - 1;
        var isWon = isOver ? HorseRace.Result(heats) == FightResult.Win : heats[Round].IsWon;
        (isWon ? SE.Win : SE.Lost).Play();
        verdict.Value = (isOver, isWon) switch
        {
            (true, true) => "赢得比赛",
            (true, false) => "输了比赛",
            (false, true) => "此局胜",
            _ => "此局负",
        };
        verdict.Color = isWon ? Theme.Gold : Theme.Cream;
        distance.Value = (isOver ? "末局" : "") + Distance(heats[Round]);
        ShowScore(Round + 1);
        skip.Active = false;
        result.Active = true;
    }

    static string Distance(Heat heat) => (heat.LastArrival - heat.FirstArrival) switch
    {
        < 0.25f => heat.IsWon ? "只快了一个马头" : "只差了一个马头",
        < 1.5f => heat.IsWon ? "领先数个马身" : "落后数个马身",
        _ => heat.IsWon ? "一骑绝尘" : "望尘莫及",
    };

    void ShowScore(int rounds)
    {
        var won = heats.Take(rounds).Count(heat => heat.IsWon);
        score.Value = $"{won} : {rounds - won}";
        foreach (var (round, heat) in heats.Take(rounds).Index())
        {
            ours!.BaoWus[round].SetResult(heat.IsWon);
            theirs!.BaoWus[round].SetResult(!heat.IsWon);
        }
    }
}
