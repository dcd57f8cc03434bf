namespace Fenggu.Game;

/// <summary>A general's row on the city page; it leads to his page and back.</summary>
public sealed class CityWuJiangOption : MultipleScrollOption
{
    readonly PortraitFrame TouXiang;
    M_S_WuJiang? _WuJiang;

    public CityWuJiangOption()
    {
        TouXiang = Lead(new PortraitFrame(80));
        Silent = true;
    }

    public void Init(M_S_WuJiang wuJiang, int Index)
    {
        _WuJiang = wuJiang;
        TouXiang.Path = wuJiang.TouXiang();
        Bind(Index, wuJiang.FullName(), OnClick);
    }

    public void OnClick() => CityPage.ShowPerson(_WuJiang!);
}
