namespace Fenggu.Game;

/// <summary>
/// The page of a building. Its header says what the building gives now, what the next level gives and what is lacking for it.
/// </summary>
public abstract class FacilityPage : Page
{
    readonly Field now = Line("眼下"), next = Line("升级"), lacks = Line("尚缺");
    readonly AlertDot ready = new();
    readonly GameButton ShengJiButton;

    protected FacilityPage()
    {
        ShengJiButton = GameButton.Small("", ShengJi, Skins.Dark).With(button => button.Add(ready));
        var brief = new Well(0) { Padding = (28, 8), Children = { new HBox(20) { new VBox { now, next, lacks }.Grown(), ShengJiButton } } };
        Header.Add(brief.Sized(width: 1640));
    }

    protected abstract M_S_FuDiSheShi Facility { get; }

    /// <summary>The way to the next level: the upgrade window for a building that grows by itself, else the 将军府.</summary>
    public void ShengJi()
    {
        if (Facility.GrowsByItself()) GameWindow.ShowFuDiWindow().Init(Facility, Rise);
        else JiangJunFuPage.OpenOn(Facility);
    }

    public override void Refresh()
    {
        var plan = new BuildPlan(Facility);
        Title = Facility.f_haslv ? Facility.Title() : Facility.f_showname;
        now.Value = Facility.GivesNow();
        next.Value = plan.Next is { } level ? Facility.Gives(level) : "已扩建至最大规模。".Colored(Theme.Faded);
        lacks.Value = plan.CanBuild ? "万事俱备，即可动工。".Colored(Theme.Jade) : plan.Lacks.Join("、").Colored(Theme.Vermilion);
        lacks.Label.Value = plan.CanBuild ? "工料" : "尚缺";
        lacks.Active = plan.Next != null;
        ShengJiButton.Enabled = plan.Next != null;
        ShengJiButton.Caption = plan.Next == null ? "已满级" : Facility.GrowsByItself() ? "升级" : "扩建";
        ready.Active = plan.CanBuild;
    }

    /// <summary>What else a building that grows by itself gains with a level.</summary>
    protected virtual void OnGrown(M_G_FuDiSheShiLv level) { }

    static Field Line(string label) =>
        new(label, new Text("", Theme.Small) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.25f })
        {
            Label = { FontSize = Theme.Small, LineSpacing = 1.25f },
        };

    void Rise()
    {
        new BuildPlan(Facility).Grow();
        SE.OK1.Play();
        OnGrown(Facility.CurrentLevel()!);
        Refresh();
        DB.Save();
    }
}
