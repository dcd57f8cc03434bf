namespace Fenggu.Game;

/// <summary>What the scene waits for: deployment, the pick of an army, its move, its target, an animation, or the way out.</summary>
public enum BattlePhase { 战前部署, 自军选择, 自军移动, 自军攻击, 锁定, GameOver }

// The scene plays what the rules of a `FieldBattle` return. Only one chain of waits runs at a time, and it runs in the phase 锁定.
public sealed partial class BattleManager
{
    const float BannerTime = 1, ThinkingTime = 1;

    readonly FieldView view;
    readonly BattleUI ui;
    readonly HuiHeFlow huiHeFlow = new();
    bool hasLeft;

    internal BattleManager()
    {
        Battle = new(BattleMapPoint, _MaxRound, ShengLiTiaoJian);
        view = new(Battle);
        ui = new(this);
        foreach (var cell in view.Cells) Listen(cell);
        Add(view, ui, huiHeFlow, new GameWindow());
        BindKey(Key.Escape, TakeBack);
    }

    /// <summary>Null outside the battle scene.</summary>
    public static BattleManager? instance { get; private set; }

    public FieldBattle Battle { get; }

    public BattlePhase _battlePhase
    {
        get;
        private set
        {
            field = value;
            ui.Refresh();
        }
    }

    /// <summary>The army that is shown, acts or is being placed.</summary>
    public Army? currentArmy { get; private set; }

    /// <summary>The rest of the battle goes unseen, as soon as an action ends.</summary>
    public bool _isSkip { get; private set; }

    public bool IsPlayersMove => _battlePhase is BattlePhase.自军选择 or BattlePhase.自军移动 or BattlePhase.自军攻击;

    /// <summary>Only once: a second game scene would take the place of the one that holds the caller's continuation.</summary>
    public static void LeaveSheZhan()
    {
        if (instance is not { hasLeft: false } scene) return;
        scene.hasLeft = true;
        GameScenes.BackToGame();
    }

    public void startBattle()
    {
        if (_battlePhase != BattlePhase.战前部署) return;
        SE.Luo.Play();
        EndDeployment();
        GameTutor.Next("开始战斗");
        NextTurn();
    }

    /// <summary>回合结束: armies that have not acted lose their action. One that has marched stays where it stands.</summary>
    public void HuiHeJieShu()
    {
        if (!IsPlayersMove) return;
        if (tempPos != null) StandBy(currentArmy!);
        Deselect();
        NextTurn();
    }

    public void ZiDongClick()
    {
        if (_battlePhase is BattlePhase.战前部署 or BattlePhase.GameOver) return;
        _isAuto = !_isAuto;
        ui.Refresh();
        if (IsPlayersMove) CheckArmyCanAction();
    }

    /// <summary>What is being shown is played to its end first; a turn of the player's that has been announced still begins.</summary>
    public void TiaoGuoClick()
    {
        if (_battlePhase is BattlePhase.战前部署 or BattlePhase.GameOver) return;
        _isSkip = true;
        if (IsPlayersMove) CheckArmyCanActionSkip();
    }

    public void XinXiClick()
    {
        if (currentArmy is not { } army) return;
        SE.Page.Play();
        GameWindow.ShowWindow(new BattleBuDuiWindow()).init(army);
    }

    protected override void OnWake()
    {
        instance = this;
        if (BattleMapPoint.f_type == MapPointType.历史事件) startBattle();
        else showStartArea();
        foreach (var cell in view.Cells) GameTutor.RegisterListener(cell.AccessibleName!, cell);
        GameTutor.Next("进入模拟战");
        BGM.Battle.Play();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    void NextTurn()
    {
        var roundBefore = Battle._Round;
        Battle.NextTurn();
        _battlePhase = BattlePhase.锁定;
        if (roundBefore > 0 && Battle._Round > roundBefore) GameTutor.Next("自军攻击");
        if (Battle.Outcome != null)
        {
            ShowOutcome();
            return;
        }
        view.ShowReadiness();
        huiHeFlow.ShowHuiHe(Battle._Turn, Battle._Round);
        After(BannerTime, () => startRound(isFirst: roundBefore == 0));
    }

    void startRound(bool isFirst)
    {
        CheckArmyCanAction();
        if (IsPlayersMove) Stage.Current.Input.ComeUpUnasked(isFirst ? InputRouter.TimeToThink : InputRouter.TimeToSee);
        if (isFirst) GameTutor.Next("开始战斗");
    }

    /// <summary>Between two actions: decides who goes on, and how.</summary>
    void CheckArmyCanAction()
    {
        Deselect();
        view.ShowReadiness();
        if (Battle.Outcome != null) ShowOutcome();
        else if (Battle.Waiting is not { } army) NextTurn();
        else if (Battle._Turn == ArmyType.自军 && !_isAuto) _battlePhase = BattlePhase.自军选择;
        else NextArmy(army);
    }

    void CheckArmyCanActionSkip()
    {
        Deselect();
        Battle.FightOut();
        view.ShowReadiness();
        ShowOutcome();
    }

    void NextArmy(Army army)
    {
        _battlePhase = BattlePhase.锁定;
        ShowCellInfo(army.Cell);
        var choice = Battle.Choose(army, reach!);
        RunRoutine(ArmyMove(army, choice, reach!.PathTo(choice.movePos)));
    }

    IEnumerable<Wait> ArmyMove(Army army, ActionSelection choice, List<BattleCell> path)
    {
        yield return ThinkingTime;
        view.Markers.Clear();
        if (path.Count > 0) yield return view[army].Walk(path);
        Act(army, choice);
    }

    void Act(Army army, ActionSelection action)
    {
        _battlePhase = BattlePhase.锁定;
        view.Markers.Clear();
        if (Battle.BeginAction(army, action) is not { } attack) StopArmy(army);
        else RunRoutine(view.ShowAttack(attack, struck: ui.Refresh)).Then(() => StopArmy(army));
    }

    void StopArmy(Army army)
    {
        Battle.EndAction(army);
        Battle.isBattleFinish();
        if (_isSkip) CheckArmyCanActionSkip();
        else CheckArmyCanAction();
    }

    void ShowOutcome()
    {
        var isWin = Battle.Outcome == FightResult.Win;
        Terms.Decide(Battle.Outcome!.Value);
        if (isWin && !TT_06_ZhanDou.IsSimulated(BattleMapPoint)) GameChengJiu.Up(ChengJiu.战斗);
        _battlePhase = BattlePhase.GameOver;
        view.ShowAsItStands();
        (isWin ? SE.Win : SE.Lost).Play();
        Stage.Current.Input.ComeUpUnasked();
        Add(new BattleOutcome(Battle));
    }
}
