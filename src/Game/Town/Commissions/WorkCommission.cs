namespace Fenggu.Game;

/// <summary>A commission that takes a day's work, and cannot fail.</summary>
public abstract class WorkCommission(string work, Wage wage) : InnCommission
{
    const int Effort = 10;

    public override string Demand => "劳作一日";

    protected override Wage Wage => wage;

    public override EventInfo Info() => new(wage.Text, Effort);

    protected override void StartEvent()
    {
        Option.DayPass(1, 0.5f);
        ZhuJue.UseTiLi(Effort);
        GameResult.ShowProgress(work, Succeed());
    }
}

/// <summary>砍树: timber for a bridge.</summary>
public sealed class E_KanShu() : WorkCommission("砍树...", Wage.Goods(400, CangKu.MuCai))
{
    public override string Requester => "村长";

    protected override string Plea => $"我们村边有一颗参天古树，我们准备砍了用来修建一座桥，但村里的男丁都被抓去打仗，{PlayerName}大人能帮帮我们吗？";

    protected override string Notice => "这是一名村长发来的委托，村子计划修建桥梁，但苦于人手不足，希望有人能帮忙砍伐。";

    protected override string Outcome => "砍伐木材";
}

/// <summary>农具: a village learns to forge its tools.</summary>
public sealed class E_NongJu() : WorkCommission("指导生产...", Wage.Goods(400, CangKu.TieKuang))
{
    public override string Requester => "村长";

    protected override string Plea => $"我们自己生产的农具用两下就烂了,{PlayerName}大人，您能指导一下我们吗？";

    protected override string Notice => "这是一名村长发来的委托，他们正在寻找能够指导他们锻造技术的人。";

    protected override string Outcome => "打造农具";
}

/// <summary>修理房舍: houses that a storm has thrown down.</summary>
public sealed class E_XiuLiFangShe() : WorkCommission("修理房舍...", Wage.Goods(500, CangKu.LiangShi))
{
    public override string Requester => "村民";

    protected override string Plea => $"台风将我们大片房屋都刮倒了，{PlayerName}大人请务必帮助我们重建家园啊。";

    protected override string Notice => "这是一个村民发来的委托，台风吹倒了村庄大片房舍，希望有人能帮忙修理。";

    protected override string Outcome => "修理完成";
}

/// <summary>搜寻孩童: a child lost in the hills.</summary>
public sealed class E_SouXunHaiTong() : WorkCommission("搜寻孩童...", Wage.Gold(200))
{
    public override string Requester => "女平民";

    protected override string Plea => $"{PlayerName}大人请帮帮我，我的孩子已经在这山上走失了一天一夜，请大人救救他？";

    protected override string Notice => "这是一个母亲发来的委托，有孩童在山林里走失了，希望有人能帮忙搜救。";

    protected override string Outcome => "找到孩童";

    protected override int Standing => 7;
}

/// <summary>寻找失物: a squire's heirloom jade.</summary>
public sealed class E_XunZhaoShiWu() : WorkCommission("寻找失物...", Wage.Gold(250))
{
    public override string Requester => "乡绅";

    protected override string Plea => $"我的家传玉佩在这附近弄丢了，{PlayerName}大人能帮我一起找一找吗？";

    protected override string Notice => "这是一名乡绅发来的委托，他不小心弄丢了家里的祖传玉佩，希望有人能帮忙寻找。";

    protected override string Outcome => "找到玉佩";
}
