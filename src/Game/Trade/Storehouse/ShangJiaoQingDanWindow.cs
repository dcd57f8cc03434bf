namespace Fenggu.Game;

/// <summary>上交清单: the year's tribute, city by city. However the list is closed, the tribute is taken in.</summary>
[Help("资源上交")]
public sealed class ShangJiaoQingDanWindow : Window
{
    readonly VBox cities = new(Theme.Gap);
    Action? _action;

    public ShangJiaoQingDanWindow() : base(2300)
    {
        Title = "上交清单";
        Body.Add(new ScrollView { MinHeight = 300, MaxHeight = 900, Children = { cities } });
        Buttons.Add("收下", Close);
    }

    public void Init(Action action)
    {
        _action = action;
        foreach (var order in M_S_ShangJiao.All)
            if (M_S_ShangJiaoDetail.FindEntities(line => line.f_shangjiao_id == order.f_name) is [_, ..] lines)
                cities.Add(new Section(order.f_city!.ShowName()) { new Grid(5, 16) { Children = { lines.Select(Entry) } } });
    }

    public override void Close()
    {
        if (IsDestroyed) return;
        base.Close();
        _action?.Invoke();
    }

    static Node Entry(M_S_ShangJiaoDetail line)
    {
        var (icon, text) = (new ItemIcon(96), new Text("", 36) { Grow = 1, Wrap = false, ShrinkToFit = true });
        switch (line.f_reward_type)
        {
            case "材料" when M_G_CaiLiao.GetEntity(line.f_itemname) is { } material:
                icon.Show(material);
                text.Value = material.f_showname.DarkRareColorText(material.f_rare).BanKuoHao() + Util.ChengHao + line.f_qty;
                break;
            case "图纸" when M_S_ShengChanTuZhi.GetEntity(line.f_itemname) is { } blueprint:
                icon.Show(blueprint.f_chanchu[0]);
                text.Value = blueprint.f_showname.DarkRareColorText(blueprint.f_rare).BanKuoHao() + "图纸";
                break;
            case "宝物" when M_G_BaoWu.GetEntity(line.f_itemname) is { } item:
                icon.Show(item);
                text.Value = item.f_showname.DarkRareColorText(item.f_rare);
                break;
        }
        return new HBox(12) { icon, text };
    }
}
