namespace Fenggu.Game;

/// <summary>天赋: buys and refunds the talents that every later life begins with.</summary>
[Help("历练")]
public sealed class TianFuPage : Page
{
    const int TilesInRow = 5;

    readonly PointsTag LiLianText = new();
    readonly List<TianFuOption> Options;
    readonly Text TypeText = new("", 240, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center, LineSpacing = 1.25f };
    readonly Text LvText = new("", Theme.Large) { Align = Align.Center };
    readonly Text DescText = new() { Grow = 1, LineSpacing = 1.6f };
    readonly Text CostText = new("", Theme.Large) { Align = Align.End, Grow = 1 };
    readonly Text next = new("", color: Theme.Jade);
    readonly Well overview, detail;
    string? _CurrentType;

    public TianFuPage()
    {
        Title = "天赋";
        Talents.Restore();
        Header.Add(GameButton.Small("重置天赋", Reset), LiLianText);
        Options = [.. Talents.Kinds.Select(kind => new TianFuOption(kind, SelectTianFu))];
        var rows = Options.Chunk(TilesInRow).Select(tiles => new HBox(20) { Grow = 1, Align = Align.Stretch, Children = { tiles } });
        var cost = new Lacquer { new HBox { Lacquer.Caption("所需历练"), CostText } };
        var buttons = new HBox(Theme.Gap) { GameButton.Primary("升级", Upgrade).Grown(), new GameButton("收起", CloseDetail) };
        detail = new Well(Theme.Gap) { TypeText, LvText, new Divider(), DescText, next, cost, buttons }.Padded(44);
        overview = Overview();
        var side = new Stack { overview, detail }.Sized(width: 720);
        Body.Add(new HBox(40) { Grow = 1, Align = Align.Stretch, Children = { new VBox(20) { rows }.Grown(), side } });
    }

    public override void Refresh()
    {
        LiLianText.Refresh();
        UpdateOptions();
        SetCurrents();
        overview.Active = _CurrentType == null;
        detail.Active = !overview.Active;
        if (_CurrentType != null) ShowDetails(Talents.Current(_CurrentType)!);
    }

    public void SelectTianFu(string? type)
    {
        _CurrentType = type;
        Refresh();
    }

    public void CloseDetail() => SelectTianFu(null);

    public void Upgrade()
    {
        Talents.Buy(_CurrentType!);
        Refresh();
    }

    public void Reset()
    {
        Talents.RefundAll();
        Refresh();
    }

    static Well Overview() => new Well(40)
    {
        new Text("前世所历\n今生之资", 96, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center },
        new Divider(),
        new Text("每过完一生，都会积下历练。\n\n用历练提升的天赋，此后的每一段人生都能享有；重置时如数退还。\n\n点选一项天赋，查看详情。"),
    }.Padded(56).With(well => well.Justify = Align.Center);

    void UpdateOptions() => Options.ForEach(tile => tile.UpdateInfo());

    void SetCurrents() => Options.ForEach(tile => tile.SetCurrent(_CurrentType));

    void ShowDetails(M_G_TianFu level)
    {
        TypeText.Value = level.f_type;
        LvText.Value = $"{level.f_lv}/{level.f_maxlv}";
        DescText.Value = level.f_lv > 0 ? Talents.Fill(level.f_detaildesc, level) : level.f_detaildesc.Split('\n')[0];
        var above = Talents.Level(level.f_type, level.f_lv + 1);
        next.Value = above == null ? "" : "下一级：" + Talents.Fill(above.f_desc, above);
        CostText.Value = level.f_cost < 1 ? "—" : $"{level.f_cost}";
        CostText.Color = PointsTag.CostColor(level.f_cost);
    }
}
