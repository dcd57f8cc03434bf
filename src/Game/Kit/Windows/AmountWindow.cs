namespace Fenggu.Game;

/// <summary>Asks how many. Subclasses add what it costs to the body and fill it in `Refresh`, which follows every move.</summary>
public class AmountWindow : Window
{
    readonly Text figure = new("", 84, Theme.Vermilion) { Align = Align.Center, LineSpacing = 1.2f };
    readonly GameButton confirm;
    Action<int>? chosen;
    string unit = "";

    public AmountWindow() : base(Medium)
    {
        Amount = new AmountSlider(0, 0, _ => Refresh()) { Ticks = true };
        Body.Add(Speaker, figure, Amount);
        confirm = Buttons.Add("确定", OnConfirmed);
        Buttons.Add("取消", Back);
    }

    public Speaker Speaker { get; } = new();

    public AmountSlider Amount { get; }

    protected virtual bool CanConfirm => Amount.Value > 0;

    public void Ask(int min, int max, string unit, Action<int>? chosen = null)
    {
        this.unit = unit;
        this.chosen = chosen;
        Amount.SetRange(min, max);
    }

    public override void Refresh()
    {
        figure.Value = $"{Amount.Value} <size={Theme.Body}>{unit.Colored(Theme.Faded)}</size>";
        confirm.Enabled = CanConfirm;
    }

    /// <summary>Override it where the answer may be refused or asked about once more.</summary>
    protected virtual void OnConfirmed()
    {
        Close();
        chosen?.Invoke(Amount.Value);
    }
}
