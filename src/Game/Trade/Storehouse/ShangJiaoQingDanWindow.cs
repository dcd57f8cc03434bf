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
                cities.Add(new Section(order.f_city.ShowName()) { new Grid(5, 16) { lines.Select(line => new ShangJiaoOption(line)) } });
    }

    public override void Close()
    {
        if (IsDestroyed) return;
        base.Close();
        _action?.Invoke();
    }
}
