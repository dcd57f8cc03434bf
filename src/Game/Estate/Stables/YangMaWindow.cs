namespace Fenggu.Game;

/// <summary>养马: the three classes of foal side by side, each with its price and what it may grow into.</summary>
public sealed class YangMaWindow : Window
{
    readonly Grid classes = new(MaJuTypeDetail.All.Length, Theme.Gap);
    readonly Text grain = new() { Align = Align.Center };
    readonly GameButton confirm;
    MaJuTypeDetail? CurrentType;
    Action<M_S_MaShe>? then;

    public YangMaWindow() : base(1900)
    {
        Title = "领养马驹";
        classes.Add(MaJuTypeDetail.All.Select(kind => new YangMaOption(kind, () => SelectOption(kind))));
        Body.Add(classes, grain);
        confirm = Buttons.Add("领养", Confirm);
        Buttons.Add("取消", Close);
    }

    public void Init(Action<M_S_MaShe> ConfirmAction) => then = ConfirmAction;

    public override void Refresh()
    {
        foreach (var card in classes.Children.Cast<YangMaOption>()) card.Skin = card.Detail == CurrentType ? Skins.ChosenCard : Skins.Card;
        grain.Value = $"库中粮食 {CangKu.Qty_LiangShi}" + (CurrentType == null ? "" : $"　-{CurrentType.value}".Colored(Theme.Vermilion));
        confirm.Enabled = CurrentType != null;
    }

    public void SelectOption(MaJuTypeDetail detail)
    {
        if (detail.Refusal is { } refusal) GameResult.Say(refusal, ResultType.BAD);
        else CurrentType = detail;
        Refresh();
    }

    public void Confirm()
    {
        var foal = Stable.TakeIn(CurrentType!);
        Close();
        then?.Invoke(foal);
    }
}
