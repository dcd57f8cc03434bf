namespace Fenggu.Game;

/// <summary>部队: an army as a row of a list.</summary>
public sealed class ZhanDouBuDuiOption : Button
{
    readonly PortraitFrame portrait = new(92);
    readonly Text name = new() { Wrap = false, Grow = 1 };
    readonly Field troops = new("兵力") { Width = 250 }, morale = new("士气") { Width = 180 };

    public ZhanDouBuDuiOption()
    {
        (Skin, Padding) = (Skins.Glimmer, (20, 0));
        Add(new HBox(24) { portrait, name, troops, morale });
    }

    public void Init(M_S_Army army, Action<M_S_Army> showArmy)
    {
        (portrait.Path, name.Value) = (army.f_wujiang1?.TouXiang(), army.f_showname);
        (troops.Value, morale.Value) = ($"{army.f_binngli}", $"{army.f_shiqi}");
        Clicked = () => showArmy(army);
    }
}
