namespace Fenggu.Game;

/// <summary>批量升级: all ready soldiers of the ticked units move up at once.</summary>
public sealed class PiLiangShengJiBuQuWindow : Window
{
    readonly VBox rows = new(12);
    readonly CostRow costs = new();
    readonly GameButton confirm;
    List<ShengJiBuQuInfo> infos = [];
    Action? then;

    public PiLiangShengJiBuQuWindow() : base(Medium)
    {
        Title = "批量升级";
        Body.Add(new ScrollView { MaxHeight = 760, Children = { rows } }, costs);
        confirm = Buttons.Add("升级", Confirm);
        Buttons.Add("取消", Close);
    }

    List<TroopUpgrade> Chosen => [.. infos.Where(info => info.isSelect).Select(info => info.Upgrade)];

    public void init(Action continuation)
    {
        then = continuation;
        infos = TrainingGround.Units.FindAll(TroopUpgrade.IsDue).ConvertAll(unit => new ShengJiBuQuInfo(unit));
    }

    public override void Refresh()
    {
        rows.DestroyChildren();
        rows.Add(infos.Select(info => new PiLiangBuQuOption(info, Refresh)));
        UpdatePiLiangInfo();
    }

    void UpdatePiLiangInfo()
    {
        var total = TroopUpgrade.Total(Chosen);
        costs.Show(total);
        confirm.Enabled = Chosen.Count > 0 && !total.Exists(cost => cost.IsShort);
    }

    public void Confirm()
    {
        if (!TroopUpgrade.Carry(Chosen)) return;
        Close();
        then?.Invoke();
    }
}
