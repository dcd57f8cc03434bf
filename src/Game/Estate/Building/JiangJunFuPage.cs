namespace Fenggu.Game;

/// <summary>将军府: here the mansion is built and extended, and achievements are claimed.</summary>
[Help("府邸")]
public sealed class JiangJunFuPage : Page
{
    static readonly PerLife<string> _SheShiName = new();

    readonly List<ZhuLouJianZhu> tiles;
    readonly BuildDetail detail;
    readonly AchievementBoard achievements;
    readonly TabView tabs;

    public JiangJunFuPage()
    {
        _SheShiName.Value = Mansion.Facility(Mansion.Residence).f_name;
        var group = new ToggleGroup();
        tiles = Mansion.Buildings.ConvertAll(facility => new ZhuLouJianZhu(facility, SelectSheShi) { Group = group });
        detail = new(UpgradeSheShi) { Width = 980 };
        achievements = new(GetReward);
        var buildings =
            new HBox(Theme.Gap) { Align = Align.Stretch, Children = { new Grid(5, 12) { Children = { tiles } }.Grown(), detail } };
        tabs = new(("建筑", () => buildings), ("成就", () => achievements)) { Changed = _ => Refresh() };
        Header.Add(new FuDITop(Theme.Ink));
        Body.Add(tabs);
        GameTutor.RegisterListener("府中建筑", buildings.Children[0]);
        GameTutor.RegisterListener("营造详情", detail);
        GameTutor.RegisterListener("成就", tabs.Tabs.Toggles[1]);
    }

    public static bool isCurrentSheShi(string sheshiname) => sheshiname == _SheShiName.Value;

    public static void OpenOn(M_S_FuDiSheShi facility)
    {
        GamePage.ShowJiangJunFu();
        (GamePage.Current as JiangJunFuPage)?.SelectSheShi(facility.f_name);
    }

    public static void OpenOnAchievements()
    {
        GamePage.ShowJiangJunFu();
        (GamePage.Current as JiangJunFuPage)?.tabs.Selected = 1;
    }

    public void SelectSheShi(string sheshiname)
    {
        _SheShiName.Value = sheshiname;
        Refresh();
    }

    public void UpgradeSheShi()
    {
        if (new BuildPlan(M_S_FuDiSheShi.Require(_SheShiName.Value)).Build()) SE.OK1.Play();
        Refresh();
    }

    public void GetReward(M_S_ChengJiu chengJiu)
    {
        SE.OK2.Play();
        Achievements.Claim(chengJiu);
        Refresh();
    }

    public void UpdateChengJiuList() => achievements.Show(Achievements.Current);

    public void CheckChengJiu() => tabs.Tabs.Toggles[1].ShowCount("成就", Achievements.Claimable);

    public override void Refresh()
    {
        Title = Mansion.Facility(Mansion.Residence).Title();
        tiles.ForEach(tile => tile.UpdateJianZhuInfo());
        detail.Show(M_S_FuDiSheShi.Require(_SheShiName.Value));
        UpdateChengJiuList();
        CheckChengJiu();
    }

    public override void Back()
    {
        base.Back();
        GameTutor.Next("将军府返回");
    }

    protected override void OnStart()
    {
        base.OnStart();
        GameTutor.Next("将军府");
    }
}
