namespace Fenggu.Game;

/// <summary>部队: an army as a row of a list, on a wash of its side's colour.</summary>
public class ZhanDouBuDuiOption : Button
{
    readonly PortraitFrame TouXiang = new(92);
    readonly Chip JunDuiType = new();
    readonly Text JunDui = new() { Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };
    readonly Text figures = new("", Theme.Small) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };

    public ZhanDouBuDuiOption()
    {
        Skin = Skins.Glimmer;
        Padding = (12, 0);
        MainNode = Add(new HBox(20) { TouXiang, new VBox(4) { JunDui, figures }.Grown(), JunDuiType });
    }

    protected HBox MainNode { get; }

    public void Init(M_S_Army army, Action<M_S_Army> showArmy)
    {
        Show(ArmyFacts.Of(army));
        Clicked = () => showArmy(army);
    }

    protected void Show(ArmyFacts army)
    {
        static string Label(string word) => word.Colored(Theme.Faded);
        var (commander, deputies) = (army.Generals.FirstOrDefault(), army.Generals.Skip(1).Select(general => general.FullName()).ToList());
        Background = new Surface(army.Side.BannerColor().WithAlpha(0.1f), 8);
        TouXiang.Path = commander?.TouXiang();
        JunDuiType.Show($"{army.Side}", army.Side.BannerColor());
        JunDui.Value = $"{commander?.FullName()}<size={Theme.Small}> 军　{Label(M_G_ZhenXing.Of(army.Formation).Described())}</size>";
        figures.Value = $"{Label("士兵")} {army.Soldiers}　{Label("士气")} {army.Morale}"
            + (deputies.Count > 0 ? $"　{Label("副将")} {string.Join(' ', deputies)}" : "");
    }
}
