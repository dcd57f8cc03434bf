namespace Fenggu.Game;

// The show: two riders between the armies replay the rounds on record.
public sealed partial class DanTiaoManager
{
    const float TurnSeconds = 1, FallSeconds = 1;
    const int HeavyBlow = 16;

    static readonly string[] FriendlyCalls = ["来决一高下吧！", "来见识一下我的实力吧！"];
    static readonly string[] FriendlyAnswers = ["就让我来领教一下你的武艺！", "让我来做你的对手！"];
    static readonly string[] Challenges = ["敌将速来受死！", "来和我决一死战！", "敌将快下马束手就擒！", "敌将可敢与我一战！"];
    static readonly string[] Retorts = ["想死的话，就让我来成全你！", "废话少说，放马过来吧！", "来得正好，马上取你项上人头！"];

    readonly DuelMatch match = new(PlayerWuJiang, EnemyWuJiang);
    readonly Side player, enemy;
    readonly Text round = Sides.Brush("", 110, Theme.Gold);
    readonly DanTiaoInfo shown = new()
    {
        player_name = PlayerWuJiang.FullName(),
        enemy_name = EnemyWuJiang.FullName(),
        player_word = Looks.Pick(isQieCuo ? FriendlyCalls : Challenges),
        enemy_word = Looks.Pick(isQieCuo ? FriendlyAnswers : Retorts),
    };
    DanTiaoBuShu? BuShuWindow;
    int _index;

    internal DanTiaoManager() : base(Bout, isQieCuo ? "切磋" : "单挑", Backdrops.FieldOfArmies, bubblePlace: new(700, 560))
    {
        player = new(PlayerWuJiang, match.Player, isPlayer: true);
        enemy = new(EnemyWuJiang, match.Enemy, isPlayer: false);
        Field.Add(enemy.Rider, player.Rider);
        var counter = new VBox { round, new Text("回合", Theme.Small, Theme.Cream) { Align = Align.Center } };
        counter.Background = Art.DarkPanel;
        counter.Sized(width: 220).Padded((20, 14)).At(Sides.Middle, 24, Anchor.Top);
        Hud.Add(player.Gauge, enemy.Gauge, counter, player.Move, enemy.Move);
        Hud.Active = false;
        TakePlaces();
        BGM.DanTiao.Play();
    }

    /// <summary>Null outside the duel scene.</summary>
    public static DanTiaoManager? _instance => Current as DanTiaoManager;

    public static DanTiaoInfo? info => _instance?.shown;

    protected override OpeningWords Words => shown;

    protected override MissionAttr Rated => MissionAttr.武艺;

    protected override AdsType RetryOffer => AdsType.单挑再战;

    protected override bool IsWon => shown.huiHes[^1].enemy.HasFallen;

    public static void StartBattle(List<DanTiaoHuiHe> huiHes)
    {
        if (_instance is not { } scene) return;
        scene.shown.huiHes = huiHes;
        scene.BeginReplay(scene.match.Stake(huiHes));
        scene.HuiHeStart();
    }

    protected override void ShowEntrance()
    {
        SE.DT_Ma.Play();
        Hud.Active = true;
        player.Rider.RideIn(EntranceSeconds);
        enemy.Rider.RideIn(EntranceSeconds);
    }

    protected override Window MakeSetUp() => BuShuWindow = new(match, BuShuWindow?.Stance ?? Stance.Random());

    protected override string Conclude()
    {
        match.Book(IsWon, isQieCuo);
        Hud.Active = false;
        ShowFall();
        var rounds = shown.huiHes.Count.ChnNumber();
        var foe = shown.enemy_name;
        return (IsWon, isQieCuo) switch
        {
            (true, true) => $"斗到第{rounds}合，\n{foe}拱手认输。",
            (true, false) => $"战到第{rounds}合，\n{foe}翻身落马！",
            (false, true) => $"斗到第{rounds}合，\n终究输了{foe}一招。",
            (false, false) => $"战到第{rounds}合，\n被{foe}打落马下。",
        };
    }

    protected override void PrepareRetry()
    {
        match.Retry();
        shown.id = ID.create();
        Hud.Active = true;
        TakePlaces();
    }

    protected override void Draw(ICanvas canvas)
    {
        canvas.PaintEffectAhead(Effect.Strike, Flashes.Small, Flashes.Large);
        canvas.PaintEffectAhead(Effect.Slash, Flashes.Small, Flashes.Large);
        canvas.PaintEffectAhead(Effect.Dust, DanTiaoPlayer.DustSize);
        canvas.PaintEffectAhead(Effect.Fire, DanTiaoPlayer.FireSize);
    }

    /// <summary>Both at their own ends, before the first round.</summary>
    void TakePlaces()
    {
        _index = 0;
        round.Value = 1.GetChnNumber();
        player.Reset(match.PlayerHp);
        enemy.Reset(match.EnemyHp);
    }

    void HuiHeStart() => Timeline.RunRoutine(Rounds()).Then(BattleFinish);

    IEnumerable<Wait> Rounds()
    {
        for (; ; _index++)
        {
            var now = shown.huiHes[_index];
            round.Value = (_index + 1).GetChnNumber();
            player.Charge(now.player, ridesThrough: !now.IsLast);
            enemy.Charge(now.enemy, ridesThrough: !now.IsLast);
            yield return DanTiaoPlayer.ChargeSeconds;
            Clash(now);
            if (now.IsLast) break;
            player.Rider.Pass(reels: player.Loss >= HeavyBlow);
            enemy.Rider.Pass(reels: enemy.Loss >= HeavyBlow);
            yield return DanTiaoPlayer.PassSeconds;
            player.Wheel(now.player);
            enemy.Wheel(now.enemy);
            yield return TurnSeconds;
        }
        yield return DanTiaoPlayer.PassSeconds;
        ShowFall();
        yield return FallSeconds;
    }

    void Clash(DanTiaoHuiHe now)
    {
        SE.DT_Hit.Play();
        var meeting = (player.Rider.Chest + enemy.Rider.Chest) / 2;
        player.Take(now.player, Field);
        enemy.Take(now.enemy, Field);
        Field.Flash(Effect.Strike, meeting, now.IsLast ? Flashes.Large : Flashes.Small);
        Field.Sparks(meeting, Color.Rgb(0xFFE08A), now.IsLast ? 60 : 24);
        Shake(now.IsLast ? 30 : 14);
    }

    void ShowFall()
    {
        var (winner, loser) = IsWon ? (player.Rider, enemy.Rider) : (enemy.Rider, player.Rider);
        if (loser.HasFallen) return;
        SE.DT_Ma.Play();
        loser.Fall();
        winner.Triumph(onLeft: !loser.IsOnLeft);
    }

    /// <summary>All that is seen of one fighter.</summary>
    sealed class Side(M_S_WuJiang person, CharacterNengLi gear, bool isPlayer)
    {
        int health;

        public DanTiaoPlayer Rider { get; } = new(person, gear, isPlayer);

        public FighterGauge Gauge { get; } = new(person, isPlayer);

        public MoveBanner Move { get; } = new();

        /// <summary>What the last clash cost him.</summary>
        public int Loss { get; private set; }

        public void Reset(int hp)
        {
            health = Math.Max(1, hp);
            Gauge.Reset(health);
            Rider.Reset();
            Move.Active = false;
        }

        /// <summary>His move is called out above the end where he will stand.</summary>
        public void Charge(DanTiaoChar record, bool ridesThrough)
        {
            Move.Call(record, isPlayer, isOnLeft: Rider.IsOnLeft != ridesThrough);
            Rider.Charge();
        }

        public void Take(DanTiaoChar record, Node field)
        {
            Loss = health - record.hp;
            health = record.hp;
            Gauge.Show(record);
            Rider.Strike();
            if (Loss > 0) field.Flash(Effect.Slash, Rider.Chest, Loss >= HeavyBlow ? Flashes.Large : Flashes.Small, flipX: Rider.IsOnLeft);
            else field.Cry("闪", Rider.Chest - new Vector2(0, 230), Theme.Cream);
        }

        public void Wheel(DanTiaoChar record)
        {
            Rider.TurnAround();
            Rider.Prance(TurnSeconds / 2);
            Rider.ShowHideFire(record.isboost);
        }
    }
}
