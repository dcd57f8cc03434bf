namespace Fenggu.Game;

/// <summary>A direction in words, with its backers and, for an attack, both cities. Confirming sets it for the year.</summary>
public sealed class FangZhenWindow : Window
{
    const string AtYearEnd = "将会在年度结束时发起。粮食、兵力等消耗将会由具体的战况决定。";

    readonly Text shuoming = new("", 42) { LineSpacing = 1.55f }, zanchengzhe = new();
    readonly SiegeScales scales = new();
    readonly Section target = new("目标");
    M_S_City _City = null!;
    M_S_City? _TargetCity;
    FangZhen _FangZhen;
    Action? _Action;

    public FangZhenWindow() : base(Medium)
    {
        target.Head.Add(GameButton.Small("更换目标", ChangeTarget));
        target.Add(scales);
        Buttons.Add(("确定", Confirm), ("取消", Close));
    }

    public void Init(M_S_City city, FangZhen fangZhen, Action? action)
    {
        var offer = YearsDirection.Offer(city, fangZhen);
        _City = city;
        _FangZhen = fangZhen;
        _Action = action;
        Title = $"{fangZhen}";
        _TargetCity = fangZhen == FangZhen.攻城略地 ? offer?.f_target : null;
        zanchengzhe.Value = offer?.f_zanchengzhe is [_, ..] backers ? string.Join(" · ", backers.Select(backer => backer.FullName())) : "无";
        Body.Add(shuoming, _TargetCity != null ? target : FangZhenButton.Effects(fangZhen));
        Body.Add(new Section("赞成者") { new ScrollView { MaxHeight = 120, Children = { zanchengzhe } } });
    }

    public override void Refresh()
    {
        if (_TargetCity != null) scales.Show(_City, _TargetCity);
        shuoming.Value = _FangZhen switch
        {
            FangZhen.充实内政 => "以提升城市繁荣度、增加城市资金、粮食储备为主。",
            FangZhen.充实军备 => "以增加城市耐久度、兵力以及士兵作战能力为主。",
            FangZhen.领土守备 => $"【{Sieges.NameOf(_City, isAttack: false)}】{AtYearEnd}",
            FangZhen.攻城略地 => $"【{Sieges.NameOf(_TargetCity!, isAttack: true)}】{AtYearEnd}",
            _ => "城市的内政、军事等方面均衡发展。",
        } + Recall();
    }

    /// <summary>Beside a target the window has no height to spare for a line of its own.</summary>
    string Recall() => _City.Objective() is { } objective && objective != _TargetCity
        ? (_TargetCity is null ? "\n" : "") + $"岁末进攻{objective.ShowName()}的军令，将随之撤回。".Colored(Theme.Vermilion)
        : "";

    public void ChangeTarget() =>
        GameWindow.ShowGongDaMuBiaoWindow().init(_City, YearsDirection.Targets(_City).ConvertAll(city => city.f_name), selectGongDaCity);

    public void selectGongDaCity(string cityname) => _TargetCity = M_S_City.GetEntity(cityname);

    public void Confirm()
    {
        Close();
        YearsDirection.Set(_City, _FangZhen, _TargetCity);
        _Action?.Invoke();
    }
}
