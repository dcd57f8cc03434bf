namespace Fenggu.Game;

/// <summary>A unit's row in the disband window; a click asks how many are to go.</summary>
public sealed class CityBuDuiQianSanOption : TroopRow
{
    CityQianSanInfo _Info = null!;

    public CityBuDuiQianSanOption() => Clicked = OnClick;

    public void init(CityQianSanInfo info)
    {
        _Info = info;
        Show(info.buQu);
        if (info.qty > 0) Soldiers.Value += $" <color=#FF3C28><size=72><b>-</b></size> {info.qty}</color>";
    }

    public void OnClick() => GameWindow.ShowQianSanBuQuWindow().initCity(_Info, () => init(_Info));
}
