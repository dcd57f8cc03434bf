namespace Fenggu.Game;

/// <summary>领取任务: the board of this year's missions, by level. Taking one costs an edict token.</summary>
[Help("任务")]
public sealed class LingQuMissionWindow : Window
{
    readonly Tabs toggles;
    readonly ScrollViewContentVertical<LingQuMissionOption> list = new(112) { EmptyText = "此等差事，眼下没有" };
    readonly EdictTokens zhengLings;
    readonly YearStanding standing = new();
    readonly Section detailNode = new("") { Active = false, Grow = 1 };
    readonly Text detailTimes = new("", 36, Theme.Faded) { Wrap = false };
    readonly MissionBrief brief = new();
    readonly Picture idle = new(Backdrops.AudienceHall) { Fit = Fit.Cover, Clip = true, Grow = 1 };
    readonly Speaker registrar = new(MissionOffice.Registrar) { Title = "主事" };
    readonly GameButton lingquButton;
    M_S_MissionII? selected;

    public LingQuMissionWindow() : base(Wide + 100, Tall)
    {
        Title = "势力任务";
        toggles = new Tabs(Enum.GetValues<MissionLevel>().Select(Tab), level => ShowLevel((MissionLevel)level)) { Gap = 8 };
        zhengLings = new EdictTokens(Refresh);
        detailNode.Head.Add(detailTimes);
        detailNode.Add(brief);
        var offers = new VBox(18) { new VBox { toggles, new Box(Theme.Oxblood) { Height = 4 }, list }.Grown(), zhengLings, standing };
        var details = new VBox(Theme.Gap) { idle, detailNode, registrar };
        Body.Add(new HBox(56) { Align = Align.Stretch, Grow = 1, Children = { offers.Sized(width: 900), details.Grown() } });
        lingquButton = Buttons.Add("领取", AcceptMission);
        Buttons.Add("返回", Close);
        GameTutor.RegisterListener("确定任务", lingquButton);
        GameTutor.RegisterListener("政令", zhengLings);
        GameTutor.RegisterListener("任务详情", brief);
        init();
    }

    public void init()
    {
        selected = null;
        var highest = MissionOffice.Offers.Select(mission => mission.f_mission.f_level).Where(IsOpen).DefaultIfEmpty().Max();
        toggles.SelectQuietly((int)highest);
        ShowLevel(highest);
    }

    public bool isCurrent(string missionName) => selected?.f_name == missionName;

    public override void Refresh()
    {
        zhengLings.Show();
        standing.Show();
        idle.Active = selected == null;
        detailNode.Active = selected != null;
        var objection = selected == null ? null : Objection(selected);
        lingquButton.Enabled = selected != null && objection == null;
        registrar.Words.Value = selected != null ? objection ?? "要接受这个任务吗？"
            : Option.I.f_zhengling < 1 ? "你本今年的政令已经用完了。" : "请选择想要完成的任务。";
    }

    public void ShowMissionDetails(M_S_MissionII mission)
    {
        selected = mission;
        var template = mission.f_mission;
        detailNode.Heading.Value = mission.f_showname;
        detailTimes.Value = $"【次数：{mission.f_times}/{mission.f_maxtimes}】";
        brief.Show(mission);
        brief.Line("耗时", (mission.IsHandIn() ? "—" : DayWords.Of(template.f_days)) + DayWords.YearLeft);
        brief.Line("路程", mission.f_map_point is { } point ? DayWords.Of(TravelDays(point)) : "—");
        if (template.f_level != MissionLevel.下级)
        {
            brief.Line(template.f_level == MissionLevel.上级 ? "必要武将" : "协力武将", $"{template.f_duiyouqty}人");
            brief.Line("可同行", $"{MissionCompanions.Available().Count}人" + "（每人一年只助一回）".Colored(Theme.Faded));
        }
        if (mission.Material() is { } material) brief.Line("现有", $"{CangKu.GetCaiLiaoQty(material.f_name)}份");
        if (mission.Provenance() is { } origin) brief.Line("来处", origin);
        Refresh();
    }

    public void AcceptMission()
    {
        if (selected == null || Objection(selected) != null || !MissionOffice.Take(selected)) return;
        Close();
        GameTutor.Next("确定任务");
        if (GameDialogue._info is D_ZhuBu) GameDialogue.ContinueConversation("acceptMission");
        DB.Save();
    }

    public static GuanJie OpensAt(MissionLevel level) =>
        level switch { MissionLevel.上级 => GuanJie.四品, MissionLevel.中级 => GuanJie.七品, _ => GuanJie.九品 };

    static bool IsOpen(MissionLevel level) => ZhuJue.I.f_guanjie >= OpensAt(level);

    static Toggle Tab(MissionLevel level)
    {
        var tab = TabView.Tab($"{level}");
        if (IsOpen(level)) return tab;
        tab.Opacity = 0.5f;
        tab.Add(new Button(level == MissionLevel.中级 ? Lv2Hint : Lv3Hint) { AccessibleName = $"{level}未解锁", Margin = (-36, 0) });
        return tab;
    }

    static void Lv2Hint() => GameResult.Say("「七品官」后解锁");

    static void Lv3Hint() => GameResult.Say("「四品官」后解锁");

    static int TravelDays(M_S_MapPoint point) => CamaraManager.GetMoveDay(BigMapMove.findPath(Option.I.f_worldpos, point.f_pos).weight);

    /// <summary>Why the registrar won't hand this mission out, if he won't.</summary>
    static string? Objection(M_S_MissionII mission) => Option.I.f_zhengling < 1 ? "你今年的政令已经用完了。" : Shortage(mission);

    /// <summary>The troops or colleagues that the player lacks for it, in the registrar's words.</summary>
    public static string? Shortage(M_S_MissionII mission) => mission.f_mission switch
    {
        { f_has_battle: true } when ZhuJue.I.GetBuQus().GetTotalBingLi() < 1 => "你尚未配备部曲，无法接受此\n任务。",
        { f_level: MissionLevel.上级, f_duiyouqty: var needed } when MissionCompanions.Available().Count < needed =>
            "你的同僚或下属不足，无法接\n受此任务。",
        _ => null,
    };

    void ShowLevel(MissionLevel level)
    {
        var offers = MissionOffice.Offers.FindAll(mission => mission.f_mission.f_level == level && IsOpen(level));
        list.init(offers.Count, (index, row) => row.init(index, offers[index]));
    }
}
