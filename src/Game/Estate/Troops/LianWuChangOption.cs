namespace Fenggu.Game;

/// <summary>A page that wants to know which of its units was clicked.</summary>
public interface ISelectsBuQu
{
    void SelectBuQu(M_S_BuQu unit);
}

/// <summary>A unit's row, with how far it is from its full strength and how many of its men are ready to be promoted.</summary>
public sealed class LianWuChangOption : TroopRow
{
    readonly ProgressBar strength = new() { Height = 16, Grow = 1, Fill = Art.BarFill(Theme.Jade) };
    readonly Text ready = new("", Theme.Small, Theme.Jade) { Wrap = false };

    public LianWuChangOption() => Details.Add(new HBox(20) { strength, ready }.Sized(height: 48));

    public void init(M_S_BuQu unit)
    {
        Show(unit);
        strength.Value = unit.f_maxqty > 0 ? (float)unit.f_qty / unit.f_maxqty : 0;
        ready.Active = Troops.Ready(unit) > 0;
        ready.Value = $"可晋升 {Troops.Ready(unit)}";
        var listener = Ancestor<ISelectsBuQu>();
        Clicked = () => listener?.SelectBuQu(unit);
        IgnoresPointer = listener == null;
    }
}
