namespace Fenggu.Game;

/// <summary>Moves the friendliness between two factions, in both directions alike.</summary>
public abstract class DiplomacyStratagem(string failure) : Stratagem(failure)
{
    public override bool CanCreate(M_S_City city) => Others(city).Count >= 2;

    protected static List<M_S_ShiLi> Others(M_S_City city) =>
        M_S_ShiLi.FindEntities(faction => !faction.f_isfinished && faction.f_name != city.f_shili);

    protected abstract (string, string) Parties(M_S_XianCe proposal);

    protected override bool HasTarget(M_S_XianCe proposal) => Bonds(proposal).Count > 0;

    protected override string[] Subjects(M_S_XianCe proposal) =>
        [.. Enumerable.Range(0, 2).Select(index => M_S_ShiLi.GetEntity(Aim(proposal, index))?.ShowName() ?? "对方")];

    protected void Shift(Success success, int sign)
    {
        var amount = success.IsGreat ? RandomA.Range(10, 15) : RandomA.Range(5, 10);
        foreach (var bond in Bonds(success.Proposal)) bond.f_youhao += sign * amount;
    }

    List<M_S_ShiLiGuanXi> Bonds(M_S_XianCe proposal)
    {
        var (one, other) = Parties(proposal);
        bool Binds(M_S_ShiLiGuanXi bond, string from, string to) => bond.f_shili1?.f_name == from && bond.f_shili2?.f_name == to;
        return M_S_ShiLiGuanXi.FindEntities(bond => Binds(bond, one, other) || Binds(bond, other, one));
    }
}

/// <summary>离间: sows discord between two other factions.</summary>
public sealed class XC_24_LiJian() : DiplomacyStratagem("没能影响{0}与{1}的关系。")
{
    public override void CreateXianCe(M_G_XianCe xianCe, M_S_WuJiang wuJiang)
    {
        var factions = Others(Home);
        if (factions.Count < 2) return;
        var one = RandomA.Take(factions);
        var other = RandomA.Take(factions);
        Propose(xianCe, wuJiang, [one.f_name, other.f_name], ("shili1", one.ShowName()), ("shili2", other.ShowName()));
    }

    public override string Prospect(M_S_XianCe proposal) => "两家的关系降低 5～9";

    protected override (string, string) Parties(M_S_XianCe proposal) => (Aim(proposal), Aim(proposal, 1));

    protected override string Apply(Success success)
    {
        Shift(success, -1);
        return success.IsGreat ? "{0}与{1}的关系大幅降低了。" : "{0}与{1}的关系降低了。";
    }
}

/// <summary>交好: courts the faction that is nearest to neutral.</summary>
public sealed class XC_25_JiaoHao() : DiplomacyStratagem("没能提升与{0}的关系。")
{
    public override bool CanCreate(M_S_City city) => base.CanCreate(city) && MostUndecided() != null;

    public override void CreateXianCe(M_G_XianCe xianCe, M_S_WuJiang wuJiang)
    {
        if (MostUndecided() is { } faction) Propose(xianCe, wuJiang, [faction.f_name], ("shili", faction.ShowName()));
    }

    public override string Prospect(M_S_XianCe proposal) => "两家的关系提高 5～9";

    protected override (string, string) Parties(M_S_XianCe proposal) => (ZhuJue.I.f_shili, Aim(proposal));

    protected override string Apply(Success success)
    {
        Shift(success, 1);
        return success.IsGreat ? "与{0}的关系大幅上升了。" : "与{0}的关系上升了。";
    }

    static M_S_ShiLi? MostUndecided() => M_S_ShiLiGuanXi.All
        .Where(bond => bond.f_shili1 == ZhuJue.ShiLi && bond.f_shili2 is { f_isfinished: false })
        .MinBy(bond => Math.Abs(Relations.Neutral - bond.f_youhao))?.f_shili2;
}
