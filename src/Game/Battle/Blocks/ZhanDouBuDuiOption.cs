namespace Fenggu.Game;

/// <summary>部队: an army as a row of a list, on a wash of its side's colour.</summary>
public sealed class ZhanDouBuDuiOption : Button
{
    readonly PortraitFrame TouXiang = new(92);
    readonly Chip JunDuiType = new();
    readonly Text JunDui = Line(Theme.Body), ZhenXing = Line(Theme.Small), figures = Line(Theme.Small);

    public ZhanDouBuDuiOption()
    {
        Skin = Skins.Glimmer;
        Padding = (12, 0);
        Add(new HBox(20) { TouXiang, new VBox(4) { new HBox(12) { JunDui, ZhenXing }, figures }.Grown(), JunDuiType });
    }

    public void Init(M_S_Army row, Action<M_S_Army> showArmy)
    {
        var army = ArmyFacts.Of(row);
        var deputies = army.Generals.Skip(1).Select(general => general.FullName()).ToList();
        Background = new Surface(row.f_armytype.BannerColor().WithAlpha(0.1f), 8);
        TouXiang.Path = row.f_wujiang1?.TouXiang();
        JunDuiType.Show($"{row.f_armytype}", row.f_armytype.BannerColor());
        JunDui.Value = row.f_wujiang1?.FullName() ?? row.f_showname;
        ZhenXing.Value = "军　" + Faint(M_G_ZhenXing.Of(army.Formation).Described());
        figures.Value = $"{Faint("士兵")} {army.Soldiers}　{Faint("士气")} {army.Morale}"
            + (deputies.Count > 0 ? $"　{Faint("副将")} {string.Join(' ', deputies)}" : "");
        Clicked = () => showArmy(row);
    }

    static Text Line(float size) => new("", size) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.2f };

    static string Faint(string word) => word.Colored(Theme.Faded);
}
