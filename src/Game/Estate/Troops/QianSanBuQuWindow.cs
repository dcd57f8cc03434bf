namespace Fenggu.Game;

/// <summary>遣散部曲: asks how many soldiers of a unit are to be sent home.</summary>
public sealed class QianSanBuQuWindow : AmountWindow
{
    protected override bool CanConfirm => true;

    /// <summary>For a city's list: the number is only noted in the record.</summary>
    public void initCity(CityQianSanInfo record, Action continuation)
    {
        (Title, Speaker.Active) = ("遣散 " + record.buQu.f_bingzhong!.f_showname, false);
        Ask(0, record.buQu.f_qty, $"/ {record.buQu.f_qty}", soldiers =>
        {
            record.qty = soldiers;
            continuation();
        });
        Amount.Value = record.qty;
    }
}
