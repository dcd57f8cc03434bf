namespace Fenggu.Game;

/// <summary>A commission settled by a duel with a rogue, for one piece of the city's speciality. A defeat ends it too.</summary>
public abstract class FightCommission(string rogue) : InnCommission
{
    const int Handicap = 15, BestRogue = 80;

    public override string Demand => $"与{rogue}单挑";

    protected override Wage Wage => Wage.One(City.f_city.f_techan!);

    protected override void StartEvent()
    {
        var opponent = M_S_WuJiang.Require(rogue);
        opponent.f_r_wuyi = Math.Clamp(ZhuJue.I.f_r_wuyi - Handicap, 1, BestRogue);
        SideTrip.Duel(ZhuJue.I, opponent, isQieCuo: false, Later(Finish));
    }

    void Finish(FightOutcome outcome)
    {
        outcome.PayStamina();
        if (outcome.IsWon)
        {
            Succeed().Invoke();
            return;
        }
        GameResult.Say($"你被{rogue}打得落荒而逃", ResultType.BAD);
        Readiness.AnnounceIllness();
        Close();
    }
}

/// <summary>报仇: justice for an old woman's son.</summary>
public sealed class E_BaoChou() : FightCommission("恶霸")
{
    public override string Requester => "老妇";

    protected override string Plea => $"我的儿子平日里跟人无仇无怨，却无端端惨死在那个坏人手里，{PlayerName}大人请帮我主持公道啊！";

    protected override string Notice => "这是一个老妇发来的委托，他的儿子无辜被恶霸打死，希望有人能帮她主持公道。";

    protected override string Outcome => "报仇";
}

/// <summary>夺回矿洞: ruffians have taken a mine.</summary>
public sealed class E_DuoHuiKuangDong() : FightCommission("无赖")
{
    public override string Requester => "矿工";

    protected override string Plea => $"这里的矿洞被一群不知道哪里来的无赖给占据了，{PlayerName}大人请帮帮我们想想办法吧？";

    protected override string Notice => "这是一个矿工发来的委托，当地的矿洞来了一群无赖，使得他们无法开采矿石，希望有人能帮忙解决问题。";

    protected override string Outcome => "夺回矿洞";
}

/// <summary>驱逐强盗: robbers hold a wood.</summary>
public sealed class E_QuZhuQiangDao() : FightCommission("强盗")
{
    public override string Requester => "樵夫";

    protected override string Plea => $"上个月一群强盗强占了这片树林，还打伤了我们好几个伙伴，{PlayerName}大人请帮帮我们吧？";

    protected override string Notice => "这是一个樵夫发来的委托，一群强盗抢占了当地的树林，希望有人能帮忙驱除他们。";

    protected override string Outcome => "驱除强盗";
}
