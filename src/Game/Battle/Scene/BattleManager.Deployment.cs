namespace Fenggu.Game;

// Before the first round the player drags his armies into place, and taps one to change its formation.
public sealed partial class BattleManager
{
    const float PlacingTime = 0.25f;

    static readonly BattleCell LessonsStart = new(3, 0), LessonsGoal = new(3, 2);

    List<BattleCell> deploymentCells = [];
    Army? held, demonstrated;

    /// <summary>For the lesson: an army shows again and again how it is dragged. The caller stops the job that it gets.</summary>
    public static Job StartTiaoZhengTutor()
    {
        var scene = instance!;
        scene.demonstrated = scene.Battle.Grid.CellToArmy(LessonsStart) ?? scene.Battle._Armies.First(army => army.armyType == ArmyType.自军);
        var figures = scene.view[scene.demonstrated];
        figures.ShowHideFinger(true);
        return figures.Demonstrate(LessonsGoal);
    }

    public static void EndTiaoZhengTutor()
    {
        if (instance is not { demonstrated: { } army } scene) return;
        scene.demonstrated = null;
        scene.view[army].ShowHideFinger(false);
        scene.view[army].StandOn(army.Cell);
        scene.Place(army, LessonsGoal).Then(() => GameTutor.Next("调整位置"));
    }

    void showStartArea()
    {
        deploymentCells = Battle.Grid.DeploymentCells();
        view.Markers.ShowBuShuArea(deploymentCells);
        foreach (var button in view.Cells) button.Dragged = drag => Carry(button.Cell, drag);
        _battlePhase = BattlePhase.战前部署;
        Stage.Current.Input.ComeUpUnasked(InputRouter.TimeToThink);
    }

    void EndDeployment()
    {
        foreach (var button in view.Cells) button.Dragged = null;
        if (held is { } army) view[army].StandOn(army.Cell);
        Deselect();
    }

    void Tap(BattleCell cell)
    {
        currentArmy = Battle.Grid.CellToArmy(cell);
        ui.Refresh();
        if (currentArmy is not { armyType: ArmyType.自军 } army) return;
        GameWindow.ShowWindow(new ChangeZhenXingWindow()).Show(army, changed: () =>
        {
            view[army].UpdateInfo();
            ui.Refresh();
        });
    }

    void Carry(BattleCell from, Drag drag)
    {
        // A lesson that asks for a click on the army expects it to stay where it is.
        if (GameTutor.Page != null) return;
        if (drag.Phase == DragPhase.Began) held = Battle.Grid.CellToArmy(from) is { armyType: ArmyType.自军 } own ? own : null;
        if (held is not { } army) return;
        view[army].Position = view.ToLocal(drag.Point);
        if (drag.Phase != DragPhase.Ended) return;
        held = null;
        currentArmy = army;
        SE.Click.Play();
        Place(army, view.CellAt(drag.Point) is { } cell && deploymentCells.Contains(cell) ? cell : army.Cell);
        ui.Refresh();
    }

    /// <summary>An army that stands there already takes the place of the one that comes.</summary>
    Job Place(Army army, BattleCell cell)
    {
        if (Battle.Grid.CellToArmy(cell) is { } other && other != army)
        {
            other.Cell = army.Cell;
            view[other].Glide(other.Cell, PlacingTime);
        }
        army.Cell = cell;
        return view[army].Glide(cell, PlacingTime);
    }
}
