namespace Fenggu.Game.Tests;

public sealed class ItemListTests : TownTest
{
    [Fact]
    public void The_column_clicked_last_sorts_first_and_the_one_before_breaks_its_ties()
    {
        CitySamples.Arrive();
        List<M_S_BaoWu> items = [Weapon(Rare.凡品, 30), Weapon(Rare.上品, 10), Weapon(Rare.凡品, 40), Weapon(Rare.上品, 20)];
        var list = GameWindow.ShowPanDuanWindow().Add(new BaoWuScrollView { Width = 1600, Height = 900 });
        list.Init(items, (_, _, _) => { });
        list.AddItems("攻击", "品质");
        list.ShowScrollView();
        Click("攻击", "品质");
        Assert.Equal([20, 10, 40, 30], list.GetRowList().Select(item => item.f_gongji));
        Click("品质");
        Assert.Equal([40, 30, 20, 10], list.GetRowList().Select(item => item.f_gongji));
    }

    static M_S_BaoWu Weapon(Rare grade, int attack) => M_S_BaoWu.NewEntity(item =>
    {
        item.f_baowu = M_G_BaoWu.FindEntity(template => template.f_rare == grade && template.f_itemtype.IsWuQi())!;
        item.f_gongji = attack;
    });
}
