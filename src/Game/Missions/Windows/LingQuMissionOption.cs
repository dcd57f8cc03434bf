namespace Fenggu.Game;

/// <summary>A mission's row on the board.</summary>
public sealed class LingQuMissionOption : Button
{
    readonly Picture Icon = new(null, 80, 80);
    readonly Text Title = new() { Wrap = false, ShrinkToFit = true, Grow = 1 };
    readonly Stack stars = new();
    readonly Box selected = new(Theme.Vermilion.WithAlpha(0.16f)) { Active = false };

    public LingQuMissionOption()
    {
        Clicked = OnClick;
        Skin = Skins.Glimmer;
        Add(selected, new HBox(18) { Icon, Title, stars }.Padded((22, 0)));
        Watch(() => selected.Active = Mission != null && Board?.isCurrent(Mission.f_name) == true);
    }

    public M_S_MissionII? Mission { get; private set; }

    LingQuMissionWindow? Board => Ancestor<LingQuMissionWindow>();

    public void init(int index, M_S_MissionII mission)
    {
        Mission = mission;
        Background = index % 2 == 1 ? Theme.Stripe : Color.Clear;
        Icon.Path = MissionBrief.Emblem(mission);
        Title.Value = $"{mission.f_showname}【{mission.f_times}/{mission.f_maxtimes}】";
        AccessibleName = Title.Value;
        stars.DestroyChildren();
        stars.Add(new Stars(mission.f_stars, mission.f_stars, 38));
        GameTutor.RegisterListener(mission.f_showname + "任务", this);
    }

    public void OnClick()
    {
        Board?.ShowMissionDetails(Mission!);
        GameTutor.Next("选择任务");
    }
}
