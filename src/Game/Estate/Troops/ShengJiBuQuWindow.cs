namespace Fenggu.Game;

/// <summary>升级部曲: how many of a unit's ready soldiers are to become of the next type.</summary>
public sealed class ShengJiBuQuWindow : AmountWindow
{
    readonly CostRow costs = new();
    TroopUpgrade? upgrade;
    Action? then;

    TroopUpgrade Chosen => upgrade! with { Soldiers = Amount.Value };

    public void init(M_S_BuQu unit, M_G_BingZhong target, Action continuation)
    {
        upgrade = new(unit, target, 0);
        then = continuation;
        Title = "升级部曲";
        Speaker.Active = false;
        var heading =
            new Text($"{unit.f_bingzhong.f_showname} <b><color=#006303>>></color></b> {target.f_showname}", Theme.Large) { Wrap = false };
        Picture Figure(M_G_BingZhong type) => new(type.IconSprite(), 240, 240);
        Body.Insert(0, new HBox(40) { Justify = Align.Center, Children = { Figure(unit.f_bingzhong), heading, Figure(target) } });
        Body.Add(costs);
        Ask(0, Troops.Ready(unit), $"/ {Troops.Ready(unit)}人");
        Amount.Most = TroopUpgrade.Affordable(unit, target);
        Amount.Value = Amount.Most;
    }

    public override void Refresh()
    {
        base.Refresh();
        costs.Show(Chosen.Costs);
    }

    protected override void OnConfirmed()
    {
        if (!TroopUpgrade.Carry([Chosen])) return;
        Close();
        then?.Invoke();
    }
}
