namespace Fenggu.Game;

/// <summary>A city's row, with its governor's portrait, or an empty frame where it has none.</summary>
public sealed class CommonCityOption : MultipleScrollOption
{
    string _cityName = "";
    Action<string>? _Action;

    public CommonCityOption()
    {
        TaiShouTouXiang = Lead(new PortraitFrame(80));
        Silent = true;
    }

    public PortraitFrame TaiShouTouXiang { get; }

    /// <summary>For windows in which a city stays picked.</summary>
    public Func<bool>? IsChosen { get; set; }

    protected override bool IsSelected => IsChosen?.Invoke() == true;

    public void init(M_S_City city, int Index, Action<string>? action)
    {
        _cityName = city.f_name;
        _Action = action;
        TaiShouTouXiang.Path = city.f_taishou == "" ? null : city.GetTaiShou()?.TouXiang();
        Bind(Index, city.f_city.f_showname, OnClick);
    }

    public void OnClick() => _Action?.Invoke(_cityName);
}
