namespace Fenggu.Game;

/// <summary>部队遣散: sends soldiers of a city's units home, all at once. No screen opens it at present.</summary>
[Unopened]
public sealed class CityBuDuiQianSanWindow : Window
{
    readonly Speaker aide = new();
    readonly ScrollViewContentVertical<CityBuDuiQianSanOption> scrollView = new(TroopRow.RowHeight, gap: 12) { Padding = 16 };
    List<CityQianSanInfo> _InfoList = [];

    public CityBuDuiQianSanWindow() : base(Medium, Tall)
    {
        Title = "遣散部队";
        Body.Add(aide, scrollView);
        Buttons.Add(("确定", Confirm), ("取消", Close));
    }

    public void init(M_S_WuJiang? junwei, M_S_City city)
    {
        aide.Show(junwei, "请选择要遣散的部队。");
        _InfoList = city.GetBuQus().ConvertAll(unit => new CityQianSanInfo(unit));
        scrollView.init(_InfoList.Count, (index, row) => row.init(_InfoList[index]));
    }

    public void Confirm()
    {
        foreach (var info in _InfoList.Where(info => info.qty > 0)) Disband(info.buQu, info.qty);
        DB.Save();
        Close();
    }

    static void Disband(M_S_BuQu unit, int soldiers)
    {
        GameResult.Begin(hold: true);
        GameResult.Append($"{unit.f_city!.ShowName()}的{soldiers}名{unit.f_bingzhong.f_showname}被遣散了", ResultType.NORMAL);
        unit.f_qty -= soldiers;
        unit.f_maxqty -= soldiers;
        unit.f_upgradenumbers = Math.Min(unit.f_upgradenumbers, unit.f_qty);
        if (unit.f_qty < 1) unit.Delete();
    }
}
