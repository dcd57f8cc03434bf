namespace Fenggu.Game;

/// <summary>An encounter with a general from elsewhere who is the player's match. Won or lost, the bout brings the two closer.</summary>
public abstract class ContestEncounter(string outcome) : Commission
{
    /// <summary>Stands for the opponent in a template's description.</summary>
    public const string Person = "[var=wujiang]";

    public override string Requester => _Event.f_param_str[0];

    protected M_S_WuJiang Opponent => M_S_WuJiang.Require(Requester);

    public override void Create(M_G_Event eventg, M_S_City city)
    {
        var home = ZhuJue.I.f_suoshu;
        var strangers = M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay() && person.f_suoshu != home);
        if (GameEvent.RandomPos() is not { } place || RandomA.Pick([.. Matches(strangers)]) is not { } opponent) return;
        NewRow(eventg);
        Mark(place, MapPointType.随机事件, eventg.f_name);
        _Event.f_desc = eventg.f_desc.Replace(Person, opponent.FullName());
        _Event.f_param_str = [opponent.f_name];
    }

    public override EventInfo Info() => new();

    public override void Prepare()
    {
        if (M_S_WuJiang.GetEntity(Requester) is { f_isdead: false } opponent && !opponent.IsPlayer())
        {
            base.Prepare();
            return;
        }
        GameResult.Say("来迟一步，此处已是人去台空");
        Close();
    }

    protected abstract IEnumerable<M_S_WuJiang> Matches(List<M_S_WuJiang> strangers);

    protected void Finish(FightOutcome bout)
    {
        var opponent = Opponent;
        var gain = Math.Min(bout.IsWon ? RandomA.Range(20, 30) : RandomA.Range(5, 10), Math.Max(0, Closeness.Most - opponent.f_qinmi));
        opponent.f_qinmi += gain;
        bout.PayStamina(ifWon: 0.1f, ifLost: 0.3f);
        Close();
        GameResult.ShowResult(outcome, $"与{opponent.FullName()}的亲密度 {(gain > 0 ? $"+{gain}" : "已满").Colored(Ink.Name)}");
    }
}

/// <summary>擂台: a friendly duel with one of the ten nearest in arms.</summary>
public sealed class E_LeiTai() : ContestEncounter("设擂比武")
{
    protected override string Plea => $"是{PlayerName}大人吗？来来来，让我们大战三百回合！";

    protected override IEnumerable<M_S_WuJiang> Matches(List<M_S_WuJiang> strangers) =>
        strangers.OrderBy(person => Math.Abs(person.f_r_wuyi - ZhuJue.I.f_r_wuyi)).Take(10);

    protected override void StartEvent() =>
        SideTrip.Duel(ZhuJue.I, Opponent, isQieCuo: true, Later(Finish));
}

/// <summary>以文会友: a debate with somebody within four points in letters.</summary>
public sealed class E_YiWenHuiYou() : ContestEncounter("以文会友")
{
    protected override string Plea => $"对于当今局势的看法，不知{PlayerName}大人有何高见，能否与在下讨论一番？";

    protected override IEnumerable<M_S_WuJiang> Matches(List<M_S_WuJiang> strangers) =>
        strangers.Where(person => Math.Abs(person.f_r_wencai - ZhuJue.I.f_r_wencai) < 5);

    protected override void StartEvent() =>
        SideTrip.Debate(ZhuJue.I, Opponent, Later(Finish));
}
