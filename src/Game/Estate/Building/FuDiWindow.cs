namespace Fenggu.Game;

/// <summary>Raises a building that grows on its own page: it shows the terms, charges them, and leaves the step to that page.</summary>
public sealed class FuDiWindow : Window
{
    static readonly Color Unmet = Color.Bytes(82, 4, 0);
    M_S_FuDiSheShi? facility;
    Action? _UpgradeAction;

    public FuDiWindow() : base(Medium) { }

    public void Init(M_S_FuDiSheShi fuDiSheShi, Action UpgradeAction)
    {
        facility = fuDiSheShi;
        _UpgradeAction = UpgradeAction;
        var plan = new BuildPlan(facility);
        var verb = facility.f_isunlock ? "升级" : "建造";
        Title = verb + facility.f_showname;
        var hall = $"现为{Achievements.Hall.f_lv}级" + (Achievements.Hall.NextLevel() is null ? "" : "，领取成就可使其提升");
        var terms = new Section(facility.f_isunlock ? "升级条件" : "建造条件")
        {
            new HBox(20)
            {
                new Text(plan.Condition, 40, plan.IsConditionMet ? Theme.Ink : Unmet) { Wrap = false },
                new Text(hall, Theme.Small, Theme.Faded).Grown(),
            },
            new Grid(2, 10) { Children = { plan.Costs.Select(cost => new BuildOption(cost)) } },
        };
        terms.Head.Add(Means.Legend());
        var gain = new Section("下一级") { new Text(plan.Next is { } next ? facility.Gives(next) : "已满级") };
        var picture = new YardPicture(420, 520).Show(facility, facility.f_lv + 1);
        Body.Add(new HBox(44) { picture, new VBox(Theme.Gap) { new Text(facility.f_desc, 36, Theme.Faded), gain, terms }.Grown() });
        Buttons.Add(verb, Confirm).Enabled = plan.CanBuild;
        Buttons.Add("取消", Close);
    }

    public void Confirm()
    {
        if (new BuildPlan(facility!) is { CanBuild: true, Terms: { } terms })
        {
            FuDiManager.Cost(terms);
            _UpgradeAction?.Invoke();
        }
        Close();
    }
}
