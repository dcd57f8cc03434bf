namespace Fenggu.Tools;

// Sieges and battles. The robot leads its armies by hand, cell by cell, and now and then loses its patience.
sealed partial class Robot
{
    const int RoundsByHand = 6;

    /// <summary>Brings war to its home city, as a neighbour or its own ruler might, and ends the year.</summary>
    [Errand]
    void FightSiege()
    {
        if (!IsInLife || YearTurn.Current.IsTurning || ZhuJue.City?.f_status != CityStatus.平常) return;
        Borrow("a siege", () =>
        {
            BattleSamples.DeclareSiege(attacking: dice.Range(0, 2) == 0);
            MainUI.UpdateAll();
        });
        EndYear();
    }

    [Detour]
    bool MarchOut()
    {
        var step = Hand.Screen switch
        {
            nameof(JunDuiBuShuWindow) when dice.Range(0, 8) > 0 && TowardsArmyByHand() is { } next => next,
            nameof(JunDuiBuShuWindow) or nameof(ZhanDouBuShuWindow) when dice.Range(0, 2) == 0 => Hand.Curiosity.Choose(Hand.Offers),
            nameof(JunDuiBuShuWindow) or nameof(ZhanDouBuShuWindow) =>
                Button("出战", "自动编制", "确定") ?? Any<MissionWujiangSelectOption>() ?? Button("返回"),
            nameof(ZhiShiWuJiangSelectWindow) => Button("确定") ?? Any<MissionWujiangSelectOption>(),
            _ => null,
        };
        if (step is { } offer) Hand.Click(offer);
        return step != null;
    }

    /// <summary>The first army is raised step by step: generals, then soldiers by the slider, then a formation.</summary>
    Clickable? TowardsArmyByHand() => Button("出战") != null ? null
        : Button("确定", "← 编入") ?? Any<JunDuiBuQuOption>() ?? Officer() ?? Any<JunDuiBuShuOption>();

    /// <summary>Asked for a number of soldiers in the midst of that.</summary>
    [Detour]
    bool NameNumber()
    {
        if (GameWindow.instance?.Children is not [.., JunDuiBuShuWindow, AmountWindow] || GameTutor.Page != null) return false;
        TakeSome();
        return true;
    }

    [Detour]
    bool FightBattle()
    {
        if (BattleManager.instance is not { } scene || GameTutor.Page != null) return false;
        if (Button("离开") is { } leave) Hand.Click(leave);
        else if (GameWindow.Top != null && dice.Range(0, 2) == 0) Hand.Press(Key.Escape);
        else if (GameWindow.Top != null || dice.Range(0, 25) == 0) Hand.Click(Hand.Curiosity.Choose(Hand.Offers));
        else if (scene._battlePhase == BattlePhase.战前部署) Deploy(scene);
        else if (scene.Battle._Round > RoundsByHand || !scene.IsPlayersMove) Hand.Click(Button("跳过") ?? Hand.Curiosity.Choose(Hand.Offers));
        else if (CellButton(NextCell(scene)) is { } cell) Hand.Click(cell);
        else Hand.Press(Key.Escape);
        return true;
    }

    /// <summary>A battle that plays itself would keep the robot waiting for minutes.</summary>
    static void CutAutoBattleShort()
    {
        if (BattleManager.instance is { Battle._Round: > 1 } scene && (BattleManager.IsAuto || !HasArmy(scene))) scene.TiaoGuoClick();
    }

    static bool HasArmy(BattleManager scene) => scene.Battle._Armies.Exists(army => army.CanActionArmy(ArmyType.自军));

    /// <summary>What the computer would do in its place.</summary>
    static BattleCell NextCell(BattleManager scene)
    {
        var battle = scene.Battle;
        if (scene._battlePhase == BattlePhase.自军选择) return battle.Waiting!.Cell;
        var army = scene.currentArmy!;
        if (scene.tempPos is not { } from) return battle.Choose(army, new(battle.Grid, army)).movePos;
        return battle.Grid.AttacksFrom(from, army).FirstOrDefault()?.Struck!.Cell ?? from;
    }

    void Deploy(BattleManager scene)
    {
        var army = dice.Pick(scene.Battle._Armies.FindAll(army => army.armyType == ArmyType.自军));
        if (army != null && dice.Range(0, 2) == 0 && CellButton(army.Cell) is { } from && Any<CellButton>() is { } to)
            Hand.Drag(from.Point, to.Point);
        else Hand.Press(Key.Enter);
    }

    Clickable? CellButton(BattleCell cell) => Any<CellButton>(button => button.Cell == cell);
}
