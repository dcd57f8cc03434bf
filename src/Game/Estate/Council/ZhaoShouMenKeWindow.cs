namespace Fenggu.Game;

/// <summary>招收门客: hires retainers, as many as the hall has room for.</summary>
public sealed class ZhaoShouMenKeWindow : AmountWindow
{
    readonly Field kept = new("门客"), cost = new("花费"), money = new("现有资金");
    Action? finished;

    public ZhaoShouMenKeWindow()
    {
        Title = "招收门客";
        Speaker.Show(ZhuJue.I);
        Body.Add(new Well { new Grid(3, Theme.Gap) { kept, cost, money } });
    }

    public void init(M_S_FuDiSheShi sheShi, Action finishAction)
    {
        var room = Math.Max(0, sheShi.f_params_int[0] - sheShi.f_value_int);
        finished = finishAction;
        Speaker.Words.Value = room > 0 ? $"厅中还有{room}个空席。每招一人，须付安家之资{Retainers.Price}。"
            : sheShi.NextLevel() is null ? "厅中已无虚席。" : "厅中已无虚席，须先扩建，才容得下更多门客。";
        Ask(0, room, $"/ {room}人");
        Amount.Most = Math.Min(room, ZhuJue.f_gold / Retainers.Price);
        Amount.Value = Amount.Most;
    }

    public override void Refresh()
    {
        base.Refresh();
        kept.ShowChange(Retainers.Kept, Retainers.Kept + Amount.Value);
        var price = Amount.Value * Retainers.Price;
        cost.Value = $"-{price}".Colored(price > ZhuJue.f_gold ? Theme.Vermilion : Theme.Ink);
        money.Value = $"{ZhuJue.f_gold}";
    }

    public void confirm()
    {
        if (!Retainers.Hire(Amount.Value)) return;
        SE.Coin.Play();
        finished?.Invoke();
        DB.Save();
        Close();
    }

    protected override void OnConfirmed() => confirm();
}
