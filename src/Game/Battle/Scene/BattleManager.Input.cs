namespace Fenggu.Game;

// The player's turn: pick an army, pick a cell, pick a target. The move is tentative until he strikes, stands by or ends the turn.
public sealed partial class BattleManager
{
    Reach? reach;

    /// <summary>Where the picked army stands for now; its own cell is still the old one.</summary>
    public BattleCell? tempPos { get; private set; }

    /// <summary>待命: the picked army ends its action without a strike.</summary>
    public void ArmyDaiMingClick()
    {
        if (IsPlayersMove && currentArmy is { armyType: ArmyType.自军, ActionFinished: false } army) ArmyDaiMing(army);
    }

    /// <summary>Takes a tentative move back and lets go of the army.</summary>
    public void TakeBack()
    {
        if (!IsPlayersMove || currentArmy is null) return;
        Deselect();
        _battlePhase = BattlePhase.自军选择;
        GameTutor.Next("取消操作");
    }

    void Listen(CellButton button)
    {
        button.Clicked = () => Click(button.Cell);
        button.HoverChanged = isOver =>
        {
            if (isOver) ui.ShowDiXing(button.Cell);
            else ui.HideDiXing();
        };
    }

    void Click(BattleCell cell)
    {
        switch (_battlePhase)
        {
            case BattlePhase.战前部署: Tap(cell); break;
            case BattlePhase.自军选择: Pick(cell, "选择自军"); break;
            case BattlePhase.自军移动: MoveTo(currentArmy!, cell); break;
            case BattlePhase.自军攻击: Aim(currentArmy!, tempPos!.Value, cell); break;
            default: return;
        }
        SE.Click.Play();
    }

    void Pick(BattleCell cell, string tutorKey)
    {
        Deselect();
        ShowCellInfo(cell);
        _battlePhase = currentArmy is { armyType: ArmyType.自军, ActionFinished: false } ? BattlePhase.自军移动 : BattlePhase.自军选择;
        GameTutor.Next(tutorKey);
    }

    void MoveTo(Army army, BattleCell cell)
    {
        if (cell == army.Cell) OfferTargets(army, cell);
        else if (!reach!.Contains(cell)) Pick(cell, "取消操作");
        else
        {
            view.Markers.Clear();
            _battlePhase = BattlePhase.锁定;
            GameTutor.Next("自军移动");
            view[army].Walk(reach.PathTo(cell)).Then(() => OfferTargets(army, cell));
        }
    }

    void OfferTargets(Army army, BattleCell cell)
    {
        tempPos = cell;
        view.Markers.ShowAttackArea(cell, [.. Battle.Grid.AttacksFrom(cell, army).Select(attack => attack.Struck!.Cell)]);
        _battlePhase = BattlePhase.自军攻击;
        GameTutor.Next("自军移动");
        // It may have been switched on while the army walked.
        if (_isAuto) CheckArmyCanAction();
    }

    void Aim(Army army, BattleCell from, BattleCell cell)
    {
        if (Battle.Grid.AttackOn(cell, from, army) is { } chosen)
        {
            tempPos = null;
            Act(army, chosen);
            GameTutor.Next("自军攻击");
        }
        else if (cell == from) ArmyDaiMing(army);
        else Pick(cell, "取消操作");
    }

    void ArmyDaiMing(Army army)
    {
        StandBy(army);
        CheckArmyCanAction();
    }

    void StandBy(Army army)
    {
        Battle.BeginAction(army, new(tempPos ?? army.Cell));
        Battle.EndAction(army);
    }

    /// <summary>Shows the army on the cell with its reach, and the cell's terrain.</summary>
    void ShowCellInfo(BattleCell cell)
    {
        currentArmy = Battle.Grid.CellToArmy(cell);
        if (currentArmy is { } army) ShowArmyMove(army);
        view.Markers.ShowSelectArea(cell);
        ui.ShowDiXing(cell);
        ui.Refresh();
    }

    void ShowArmyMove(Army army)
    {
        reach = new(Battle.Grid, army);
        view.Markers.ShowMoveArea(army.Cell, reach.Cells, hasTarget: from => Battle.Grid.AttacksFrom(from, army).Any());
    }

    void Deselect()
    {
        if (currentArmy is { } army) view[army].StandOn(army.Cell);
        currentArmy = null;
        tempPos = null;
        view.Markers.Clear();
    }
}
