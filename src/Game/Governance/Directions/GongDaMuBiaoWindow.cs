namespace Fenggu.Game;

/// <summary>攻打目标: the target of an attack is chosen on the map, with both sides weighed beside it.</summary>
public sealed class GongDaMuBiaoWindow : Window
{
    readonly SuoLueMap SuoLueMap = new(1080, _ => new GongDaCityButton());
    readonly Polyline march = new(Theme.Vermilion, 10);
    readonly SiegeScales scales = new();
    readonly GameButton ConfirmButton;
    M_S_City _GongCity = null!;
    List<string> _CanSelectCities = [];
    string? _SelectCityName;
    Action<string>? _Action;

    public GongDaMuBiaoWindow() : base(2360, Tall)
    {
        Title = "攻打目标";
        SuoLueMap.action = SelectCity;
        SuoLueMap.Sheet.Insert(0, march.At(Vector2.Zero, Anchor.TopLeft));
        var advice = new Text("带红箭的城池可以攻打。\n路途越远，抵达时士气越低。\n" + SiegeScales.Advice, Theme.Small, Theme.Faded);
        ConfirmButton = Buttons.Add("确定", Confirm);
        Buttons.Add("取消", Close);
        var side = new Section("敌我之势", 24) { scales, advice, new Spacer(), Buttons };
        Body.Add(new HBox(44) { Align = Align.Stretch, Children = { SuoLueMap, side.Grown() } });
    }

    public void init(M_S_City gongCity, List<string> canSelectCities, Action<string> action)
    {
        _GongCity = gongCity;
        _CanSelectCities = canSelectCities;
        _Action = action;
    }

    public override void Refresh()
    {
        var target = _SelectCityName == null ? null : M_S_City.GetEntity(_SelectCityName);
        var own = Domain.Cities().ConvertAll(city => city.f_name);
        foreach (var marker in SuoLueMap.Markers.Cast<GongDaCityButton>())
            marker.Show(isParty: marker.CityName == _GongCity.f_name || marker.CityName == _SelectCityName,
                isOwn: own.Contains(marker.CityName), isCandidate: _CanSelectCities.Contains(marker.CityName));
        march.Points = target == null ? [] : [SuoLueMap.PlaceOf(_GongCity.f_city.Centre()), SuoLueMap.PlaceOf(target.f_city.Centre())];
        scales.Show(_GongCity, target);
        ConfirmButton.Enabled = target != null;
    }

    public void SelectCity(string cityName)
    {
        if (!_CanSelectCities.Contains(cityName)) return;
        _SelectCityName = cityName;
        Refresh();
    }

    public void Confirm()
    {
        Close();
        _Action?.Invoke(_SelectCityName!);
    }
}

/// <summary>A city on the map of targets: an arrow where it can be attacked, and pale where it has no part in this.</summary>
public sealed class GongDaCityButton : SuoLuoCity
{
    readonly Picture Arrow = new(Art.Arrow, 52, 52) { Tint = Theme.Vermilion, Rotation = 180, Anchor = Anchor.Top, Position = new(0, -46) };

    public GongDaCityButton() => Add(Arrow);

    public void Show(bool isParty, bool isOwn, bool isCandidate)
    {
        Arrow.Active = isCandidate && !isParty;
        IsChosen = isParty;
        IgnoresPointer = !isCandidate;
        Scale = isParty ? 1.3f : 1;
        Opacity = isOwn || isCandidate ? 1 : 0.3f;
    }
}
