namespace Fenggu.Game;

/// <summary>The rules of a debate, without a screen: both line-ups, the exchange decided at once, and what it leaves behind.</summary>
public sealed class DebateMatch
{
    public const int ArgumentCost = 25, MostArguments = 5;
    const int Runs = 3;

    public DebateMatch(M_S_WuJiang champion, M_S_WuJiang opponent)
    {
        Player = champion.GetNengLi();
        Enemy = Contestants.AbilitiesOf(opponent, MissionAttr.文才).GetNengLi();
        var most = Lead switch { >= 10 => 3, >= 5 => 4, _ => int.MaxValue };
        EnemyCount = Math.Min(most, RandomA.Range(Math.Clamp(EnemyBreath, 1, 4), EnemyBreath + 2));
        LineUp = FirstArgument();
    }

    public CharacterNengLi Player { get; }

    /// <summary>The opponent's abilities, or those of the general who stands in for him.</summary>
    public CharacterNengLi Enemy { get; }

    public LineUp LineUp { get; private set; }

    /// <summary>How many arguments the opponent brings. Which ones is drawn for each run.</summary>
    public int EnemyCount { get; private set; }

    public bool IsRetry { get; private set; }

    public int Lead => Player.f_r_wencai.total - Enemy.f_r_wencai.total;

    /// <summary>The stamina put into the line-up; the first argument is free.</summary>
    public int Stake => ArgumentCost * (LineUp.Arguments.Count - 1);

    public int Budget => Player.f_wujiang.f_tili - Stake;

    public bool CanAdd => Budget >= ArgumentCost && LineUp.Arguments.Count < MostArguments;

    int EnemyBreath => Enemy.f_wujiang.f_tili / ArgumentCost;

    public static bool IsWon(List<SheZhanLunDian> debate) => IsAllFinishLast(debate.Where(argument => !argument.isPlayer));

    public void Add()
    {
        if (CanAdd) LineUp.RandomLunDian();
    }

    public void Withdraw()
    {
        if (LineUp.Arguments.Count > 1) LineUp.Withdraw();
    }

    public void Retry()
    {
        IsRetry = true;
        EnemyCount = Math.Min(EnemyCount, RandomA.Range(Math.Clamp(EnemyBreath - 1, 1, 3), EnemyBreath + 1));
        if (Lead > -Contestants.RetryBonus) EnemyCount = Math.Min(EnemyCount, 3);
        LineUp = FirstArgument();
    }

    public List<SheZhanLunDian> Decide()
    {
        static int Standing(List<SheZhanLunDian> run) => run.Where(argument => argument.isPlayer).Sum(argument => argument.lasthp);
        return Contestants.Choose([.. Enumerable.Range(0, Runs).Select(_ => Run())], Standing, Option.I.f_shezhan_record, Lead, IsRetry);
    }

    public void Book(bool hasWon)
    {
        if (hasWon) GameChengJiu.Up(ChengJiu.舌战);
        else if (Player.f_wujiang.f_npctype == NPCType.主角) ZhuJue.JianTiPo(isQieCuo: true, RandomA.Range(4, 7));
        Option.I.f_shezhan_record = Contestants.Recorded(Option.I.f_shezhan_record, hasWon);
    }

    /// <summary>Plays rounds until a side has nothing left, and leaves every argument whole again for the replay.</summary>
    internal static void Argue(List<SheZhanLunDian> ours, List<SheZhanLunDian> theirs)
    {
        for (var round = 1; ours.Exists(Stands) && theirs.Exists(Stands); round++)
        {
            foreach (var argument in ours) Act(argument, round, theirs);
            foreach (var argument in theirs) Act(argument, round, ours);
        }
        foreach (var argument in ours.Concat(theirs))
        {
            argument.lasthp = argument.hp;
            argument.hp = argument.maxhp;
        }
    }

    /// <summary>Whether nothing of a side is left when the debate is over.</summary>
    static bool IsAllFinishLast(IEnumerable<SheZhanLunDian> side) => side.All(argument => argument.lasthp < 1);

    static bool Stands(SheZhanLunDian argument) => argument.hp > 0;

    static void Act(SheZhanLunDian argument, int round, List<SheZhanLunDian> opposed)
    {
        if (round % argument.cd != 0 || !Stands(argument)) return;
        var targets = opposed.FindAll(Stands);
        List<LunDianAttack> hits = [];
        while (hits.Count < argument.targetQty && targets.Count > 0)
        {
            var target = RandomA.Take(targets);
            target.hp -= argument.dmg;
            hits.Add(new(target, argument.dmg, isKill: !Stands(target)));
        }
        if (hits.Count > 0) argument.lunDianHuihes.Add(new(round, hits));
    }

    LineUp FirstArgument()
    {
        var lineUp = new LineUp(Player);
        lineUp.RandomLunDian();
        return lineUp;
    }

    List<SheZhanLunDian> Run()
    {
        var form = Contestants.RollForm() + (IsRetry ? Contestants.RetryBonus : 0);
        var ours = LineUp.Arguments.Select((held, id) => new SheZhanLunDian(id, isPlayer: true, held, held.Damage(Player, form))).ToList();
        var theirs = EnemyArguments(firstId: ours.Count).ToList();
        Argue(ours, theirs);
        return [.. ours, .. theirs];
    }

    /// <summary>Each enters as it is drawn, so it has the support only of those before it.</summary>
    IEnumerable<SheZhanLunDian> EnemyArguments(int firstId)
    {
        var form = Contestants.RollForm();
        var drawn = new LineUp(Enemy);
        for (var place = 0; place < EnemyCount; place++)
        {
            drawn.RandomLunDian();
            yield return new(firstId + place, isPlayer: false, drawn.Arguments[place], drawn.Arguments[place].Damage(Enemy, form));
        }
    }
}
