namespace Fenggu.Game;

// The show: two speakers in a pavilion, whose arguments replay the record by one clock of rounds.
public sealed partial class SheZhanManager
{
    const float RoundSeconds = 0.15f, TauntSeconds = 2, LastLookSeconds = 0.7f;
    const float SpeakerFromMiddle = 660, RingHeight = 900, Floor = 1440;

    static readonly string[] Openers = ["阁下请听我一言。", "让我阐述一下我的观点吧。", "请听我说几句。", "请听一下我的想法。"];
    static readonly string[] Replies =
        ["那么就让在下听一听阁下的高见吧。", "请简单扼要的说出你的想法吧。", "我会让你改变想法的！", "对此，我也有不同看法。"];
    static readonly string[] Taunts =
    [
        "我从未见过如此厚颜无耻之人！", "你这是小儿之见，不值一提。", "这句话的含义，恐怕不是你所理解的那样。", "你的观点漏洞百出，让我来给你逐一指出…",
        "正所谓，古人云…", "古书中有这么一段…", "你这是强词夺理，均非正论，不必再言。", "我可不会轻易被你说服的。",
    ];

    readonly DebateMatch match = new(PlayerWuJiang, EnemyWuJiang);
    readonly Picture Player = Speaker(PlayerWuJiang, isPlayer: true), Enemy = Speaker(EnemyWuJiang, isPlayer: false);
    readonly SheZhanRound Player_Round = Ring(isPlayer: true), Enemy_Round = Ring(isPlayer: false);
    readonly DebateScales scales = new(PlayerWuJiang, EnemyWuJiang);
    readonly SheZhanInfo shown = new()
    {
        player_name = PlayerWuJiang.FullName(),
        enemy_name = EnemyWuJiang.FullName(),
        player_word = Looks.Pick(Openers),
        enemy_word = Looks.Pick(Replies),
    };

    internal SheZhanManager() : base(Bout, "舌战", Backdrops.OpenPavilion, bubblePlace: new(SpeakerFromMiddle, 470))
    {
        Field.Add(Player, Enemy, Player_Round, Enemy_Round);
        Hud.Add(scales);
        Hud.Active = false;
        BGM.SheZhan.Play();
    }

    /// <summary>Null outside the debate scene.</summary>
    public static SheZhanManager? _instance => Current as SheZhanManager;

    public static SheZhanInfo? info => _instance?.shown;

    protected override OpeningWords Words => shown;

    protected override MissionAttr Rated => MissionAttr.文才;

    protected override AdsType RetryOffer => AdsType.舌战再战;

    protected override bool IsWon => DebateMatch.IsWon(shown.lunDians);

    IEnumerable<SheZhanSkill> Tablets => Player_Round.skills.Concat(Enemy_Round.skills);

    public static void StartBattle(List<SheZhanLunDian> lunDians) => _instance?.Replay(lunDians);

    public static void Attack(SheZhanSkill sheZhanSkill, LunDianHuihe huihe) => _instance?.Play(sheZhanSkill, huihe);

    public void SkipWords(int index) => SkipWord(index);

    protected override void ShowEntrance()
    {
        Player.MoveTo(Seat(isPlayer: true), EntranceSeconds);
        Enemy.MoveTo(Seat(isPlayer: false), EntranceSeconds);
    }

    protected override Window MakeSetUp() => new SheZhanBuShu(match);

    protected override string Conclude()
    {
        match.Book(IsWon);
        Hud.Active = false;
        Player_Round.Clear();
        Enemy_Round.Clear();
        foreach (var (speaker, isPlayer) in new[] { (Player, true), (Enemy, false) })
        {
            speaker.StopTweens();
            speaker.Grey = isPlayer != IsWon;
            speaker.MoveTo(new(Sides.X(isPlayer, 820), Floor + (speaker.Grey ? 110 : 0)), 0.6f);
        }
        return IsWon ? $"一席话说得\n{shown.enemy_name}哑口无言。" : $"被{shown.enemy_name}驳得\n理屈词穷。";
    }

    protected override void PrepareRetry()
    {
        match.Retry();
        Player.Grey = false;
        Enemy.Grey = false;
        ShowEntrance();
    }

    protected override void Draw(ICanvas canvas) => canvas.PaintEffectAhead(Effect.Strike, Flashes.Small, Flashes.Large);

    static string RandomWord() => Looks.Pick(Taunts);

    static Vector2 Seat(bool isPlayer) => new(Sides.X(isPlayer, SpeakerFromMiddle), Floor);

    static SheZhanRound Ring(bool isPlayer) => new(Seat(isPlayer) with { Y = RingHeight });

    static Picture Speaker(M_S_WuJiang person, bool isPlayer) =>
        new Picture(person.BanShen(facesLeft: !isPlayer), 750, 900).At(Sides.X(isPlayer, 1650), Floor, Anchor.Bottom);

    void Replay(List<SheZhanLunDian> lunDians)
    {
        shown.lunDians = lunDians;
        BeginReplay(match.Stake);
        foreach (var lunDian in lunDians) (lunDian.isPlayer ? Player_Round : Enemy_Round).AddSkill(lunDian);
        Player_Round.Show();
        Enemy_Round.Show();
        Hud.Active = true;
        scales.Weigh(lunDians);
        Timeline.After(SheZhanRound.SpreadSeconds, RunClock);
        Timeline.After(Looks.Range(1, 2), Taunt);
    }

    // One clock for all, so that every action on record is played in its order however long a frame takes.
    void RunClock()
    {
        var actions = new Queue<(SheZhanSkill Tablet, LunDianHuihe Action)>(
            from tablet in Tablets from action in tablet._LunDian.lunDianHuihes orderby action.round select (tablet, action));
        var lastRound = actions.Last().Action.round;
        Timeline.Animate(0, lastRound, lastRound * RoundSeconds, rounds =>
        {
            foreach (var tablet in Tablets) tablet.ShowTime(rounds);
            while (actions.TryPeek(out var next) && next.Action.round <= rounds) Attack(next.Tablet, actions.Dequeue().Action);
        }).Eased(Ease.Linear);
    }

    void Play(SheZhanSkill tablet, LunDianHuihe action)
    {
        if (!IsReplaying) return;
        var opposed = tablet.IsPlayer ? Enemy_Round : Player_Round;
        Field.Add(new SheZhanHalo(tablet.Position));
        foreach (var hit in action.attacks)
            Field.Add(new SheZhanBullet(tablet.IsPlayer)).Shot(tablet.Position, opposed.GetSkill(hit.target.id)!.Position);
        Timeline.After(SheZhanBullet.FlightSeconds, () => Land(action, opposed));
    }

    void Land(LunDianHuihe action, SheZhanRound opposed)
    {
        SE.SZ_Hit.Play();
        foreach (var hit in action.attacks)
        {
            var target = opposed.GetSkill(hit.target.id)!;
            target.Hurt(hit.damage);
            Field.Flash(Effect.Strike, target.Position, hit.isKill ? Flashes.Large : Flashes.Small);
            if (hit.isKill) Break(target);
        }
        scales.Weigh(shown.lunDians);
        CheckBattleFinish();
    }

    void CheckBattleFinish()
    {
        if (Player_Round.IsAllFinish() || Enemy_Round.IsAllFinish()) Timeline.After(LastLookSeconds, BattleFinish);
    }

    void Break(SheZhanSkill tablet)
    {
        Field.Sparks(tablet.Position, Theme.Paper, 22, size: 26);
        Field.Cry("破", tablet.Position - new Vector2(0, 60), Theme.Gold);
        var speaker = tablet.IsPlayer ? Player : Enemy;
        var seat = Seat(tablet.IsPlayer);
        speaker.Animate(0.4f, t => speaker.Position = seat + new Vector2(22 * (1 - t) * MathF.Sin(t * 20), 0));
    }

    void Taunt()
    {
        Say(isPlayer: Looks.Below(2) == 0, RandomWord());
        Timeline.After(TauntSeconds, Hush);
        Timeline.After(Looks.Range(2.5f, 3.5f), Taunt);
    }
}
