namespace Fenggu.Game;

/// <summary>军队设置: a governor shares the room in his garrison among the kinds of troops that are to be recruited.</summary>
public sealed class CityJunDuiSheZhiWindow : Window
{
    readonly Speaker aide = new();
    readonly Field cityName = new("城市"), bingLiValue = new("兵力"), shengYuValue = new("剩余");
    readonly VBox rows = new(4);
    readonly List<PeiZhiInfo> _InfoList = [];
    M_S_City? _City;
    Action? _Action;

    /// <summary>The room for new soldiers.</summary>
    int _MaxValue;

    public CityJunDuiSheZhiWindow() : base(1800)
    {
        Title = "征兵方向";
        Body.Add(aide, new Grid(3, Theme.Gap) { cityName, bingLiValue, shengYuValue }, new Divider(), rows);
        Body.Add(new Text("定下的是各部的员额，此后每逢岁末陆续募足。「剩余」是尚未分派的员额。", Theme.Small, Theme.Faded) { Align = Align.Center });
        Buttons.Add(("确定", confirm), ("取消", Close));
    }

    public void init(M_S_WuJiang? junwei, M_S_City city, Action? action)
    {
        var garrison = new Garrison(city);
        _City = city;
        _Action = action;
        _MaxValue = Math.Max(0, city.f_maxbingli - city.Soldiers());
        aide.Show(junwei, _MaxValue > 0 ? $"营中尚可添兵。各部要募多少人，请{ZhuJue.I.ChengHuByHisOwn()}示下。" : "各营都已满员，眼下无须再募。");
        cityName.Value = city.ShowName();
        bingLiValue.Value = $"{city.Soldiers()}/{city.f_maxbingli}";
        ShowRemainder(city.f_maxbingli - garrison.PlannedTotal);
        AddRow(garrison, TroopKind.Infantry, BingZhongType.步兵, "步兵");
        AddRow(garrison, TroopKind.Archers, BingZhongType.弓兵, "弓兵");
        AddRow(garrison, TroopKind.Cavalry, BingZhongType.骑兵, "骑兵");
        if (M_G_BingZhong.FindEntity(type => type.StartsSpecialLine && city.CountBuilt(type.f_jianzhuname) > 0) is { } special)
            AddRow(garrison, TroopKind.Special, special.f_type, special.f_showname + "<size=36>系</size>");
        foreach (var row in _InfoList.Where(row => row.addQty > _MaxValue)) onValueChange(row, row.addQty);
    }

    public void confirm()
    {
        var plan = new Garrison(_City!).Plan;
        plan.f_bubing = _InfoList[0].qiwangQty;
        plan.f_gongbing = _InfoList[1].qiwangQty;
        plan.f_qibing = _InfoList[2].qiwangQty;
        if (_InfoList is [_, _, _, var special]) plan.f_teshubing = special.qiwangQty;
        GameResult.Say($"调整了{_City!.ShowName()}的征兵方向");
        DB.Save();
        _Action?.Invoke();
        Close();
    }

    public override void Close()
    {
        base.Close();
        GameTutor.Next("关闭军队");
    }

    void AddRow(Garrison garrison, TroopKind kind, BingZhongType type, string caption)
    {
        var row = rows.Add(new PeiZhiInfo(caption, type, garrison.Soldiers(kind), _MaxValue, onValueChange));
        row.addQty = garrison.Planned(kind) - row.currentQty;
        _InfoList.Add(row);
    }

    /// <summary>A row gets what it asks for, as far as the others leave room.</summary>
    void onValueChange(PeiZhiInfo row, int wanted)
    {
        var left = Math.Max(0, _MaxValue - _InfoList.Where(other => other != row).Sum(other => Math.Max(0, other.addQty)));
        row.addQty = Math.Clamp(wanted, 0, left);
        ShowRemainder(left - row.addQty);
    }

    void ShowRemainder(int left) => shengYuValue.Value = $"{Math.Max(0, left)}";
}
