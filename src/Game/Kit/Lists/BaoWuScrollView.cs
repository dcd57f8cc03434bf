namespace Fenggu.Game;

/// <summary>The sortable list of items. Its columns: 攻击 防御 学识 速度 品质 类型.</summary>
public sealed class BaoWuScrollView() : MultipleScrollView<M_S_BaoWu, CommonBaoWuOption>("宝物")
{
    public override void Init(List<M_S_BaoWu> baoWus, Action<int, M_S_BaoWu, CommonBaoWuOption> initAction)
    {
        base.Init(baoWus, initAction);
        SetColumn("攻击", item => item.f_gongji);
        SetColumn("防御", item => item.f_fangyu);
        SetColumn("学识", item => item.f_zhishi);
        SetColumn("速度", item => item.f_yidongli);
        SetColumn("品质", item => item.f_baowu.f_rare, color: item => item.f_baowu.f_rare.NameColor());
        SetColumn("类型", item => item.f_baowu.f_itemtype);
    }
}
