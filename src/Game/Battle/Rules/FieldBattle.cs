using static Fenggu.Game.BattleShengLiTiaoJian;

namespace Fenggu.Game;

/// <summary>A battle on the grid, without a screen: whose turn it is, what an action does, and who has won.</summary>
public sealed partial class FieldBattle
{
    readonly M_S_MapPoint field;

    public FieldBattle(M_S_MapPoint field, int maxRound, List<BattleShengLiTiaoJian> victories)
    {
        this.field = field;
        MaxRound = maxRound;
        Victories = victories;
        Grid = new(field);
        Blows = new(Grid);
    }

    public BattleGrid Grid { get; }
    public BattleDamage Blows { get; }
    public int MaxRound { get; }
    public List<BattleShengLiTiaoJian> Victories { get; }

    /// <summary>The first of the conditions that is met. A city can still fall to the first blow after the last round.</summary>
    public BattleShengLiTiaoJian? WonBy => Victories.Where(IsMet).Cast<BattleShengLiTiaoJian?>().FirstOrDefault();
    public List<Army> _Armies => Grid._Armies;

    /// <summary>From 1; 0 before the first turn.</summary>
    public int _Round { get; private set; }

    public ArmyType _Turn { get; private set; } = ArmyType.敌军;

    /// <summary>None while it goes on.</summary>
    public FightResult? Outcome { get; private set; }

    /// <summary>The first army that has yet to act in this turn.</summary>
    public Army? Waiting => _Armies.Find(army => !army.ActionFinished && army.IsAlive);

    /// <summary>The soldiers of the player's side and of the enemy's, without the walls.</summary>
    public (int Ours, int Theirs) Strength => (Soldiers(ArmyType.自军) + Soldiers(ArmyType.友军), Soldiers(ArmyType.敌军));

    /// <summary>Hands the turn to the next side that can act. Armies that have not acted lose their action.</summary>
    public void NextTurn()
    {
        do
        {
            _Turn = _Turn == ArmyType.敌军 ? ArmyType.自军 : _Turn + 1;
            foreach (var army in _Armies) army.StartRound(_Turn);
            if (_Turn != ArmyType.自军) continue;
            _Round++;
            // Else nobody's action would ever notice that the time is up.
            if (!_Armies.Exists(army => army.CanActionArmy(ArmyType.友军) || army.CanActionArmy(ArmyType.敌军))) isBattleFinish();
        } while (Outcome is null && Waiting is null);
    }

    public ActionSelection Choose(Army army, Reach reach) => new Tactics(Grid, army, Victories).Choose(reach);

    /// <summary>Moves the army and plans its attack, if it makes one. `Blows.Strike` carries that out, stage by stage.</summary>
    public AttackResult? BeginAction(Army army, ActionSelection action)
    {
        Blows.Clear();
        BattleDamage.SetPath(army, army.Cell, action.movePos);
        army.Cell = action.movePos;
        return action.Struck is null ? null : Blows.GetBattleAttack(action.targetArmy, action.cityArmy, army, action.attackType);
    }

    public void EndAction(Army army) => army.ActionFinished = true;

    /// <summary>Ends the battle if it is decided: won by any of the conditions, else lost with the last army or the last round.</summary>
    public bool isBattleFinish()
    {
        if (Outcome is not null) return true;
        var isWin = Victories.Exists(IsMet);
        if (isWin || isAllPlayerEnd() || isOverTime()) BattleFinish(isWin);
        return Outcome is not null;
    }

    public bool isAllEnemyEnd() => Strength.Theirs < 1;

    bool isAllPlayerEnd() => Strength.Ours < 1;

    bool isZhuChengEnd() => Grid.MainCity is { IsAlive: false };

    bool isOverTime() => MaxRound < _Round;

    bool IsMet(BattleShengLiTiaoJian condition) => condition switch
    {
        攻陷 => isZhuChengEnd(),
        全歼 => isAllEnemyEnd(),
        坚守 => isOverTime(),
        _ => false,
    };

    void BattleFinish(bool isWin)
    {
        Outcome = isWin ? FightResult.Win : FightResult.Lost;
        field.f_params_int = [_Round];
    }

    int Soldiers(ArmyType side) => _Armies.Where(army => army.armyType == side).Sum(army => army.ShiBing);
}
