namespace Fenggu.Game;

/// <summary>招收门客: hires retainers, as many as the hall has room for.</summary>
public sealed class ZhaoShouMenKeWindow : Window
{
    readonly Speaker host = new(ZhuJue.I);
    readonly Field kept = new("门客"), cost = new("花费"), money = new("现有资金");
    readonly AmountSlider amount;
    Action? finished;

    public ZhaoShouMenKeWindow() : base(Medium)
    {
        Title = "招收门客";
        amount = new(0, 0, _ => Refresh());
        Body.Add(host, amount, new Well { new Grid(3, Theme.Gap) { kept, cost, money } });
        Buttons.Add(("确定", confirm), ("取消", Close));
    }

    public void init(M_S_FuDiSheShi sheShi, Action finishAction)
    {
        var room = Math.Max(0, sheShi.f_params_int[0] - sheShi.f_value_int);
        finished = finishAction;
        host.Words.Value = room == 0 ? "厅中已无虚席，须先扩建，才容得下更多门客。" : $"厅中还有{room}个空席。每招一人，须付安家之资{Retainers.Price}。";
        amount.SetRange(0, room);
        amount.Value = Math.Clamp(ZhuJue.f_gold / Retainers.Price, 0, room);
    }

    public override void Refresh()
    {
        kept.ShowChange(Retainers.Kept, Retainers.Kept + amount.Value);
        var price = amount.Value * Retainers.Price;
        cost.Value = $"-{price}".Colored(price > ZhuJue.f_gold ? Theme.Vermilion : Theme.Ink);
        money.Value = $"{ZhuJue.f_gold}";
    }

    public void confirm()
    {
        if (!Retainers.Hire(amount.Value)) return;
        SE.Coin.Play();
        finished?.Invoke();
        DB.Save();
        Close();
    }
}
