namespace Fenggu.Game;

/// <summary>The last look at an older mission, and the choice of one colleague to help with it.</summary>
[Unopened]
public sealed class MissionContinueWindow : Window
{
    const int CardsInRow = 4;
    const float LabelWidth = 148;

    readonly VBox brief = new(20) { Width = 600 };
    readonly Text HelpNum = new("", Theme.Large) { Wrap = false };
    readonly ScrollView list = new() { Grow = 1, Background = Art.Well, Padding = 22 };
    readonly Section helpers;
    List<M_S_WuJiang> _Helpers = [];
    List<WorkNPC> cards = [];
    M_S_Mission _Mission = null!;

    public MissionContinueWindow() : base(Wide + 100, Tall)
    {
        helpers = new Section("协力") { list };
        helpers.Head.Add(HelpNum);
        Body.Add(new HBox(48) { Align = Align.Stretch, Grow = 1, Children = { brief, helpers.Grown() } });
        Buttons.Add(("进行任务", confirm), ("取消", close));
    }

    int Chosen => _Helpers.Count(helper => helper.f_isselected);

    public static string getFieldName(M_S_Mission mission) => mission.f_mission.f_attrtype.RatingColumn();

    public void init(M_S_Mission mission)
    {
        _Mission = mission;
        Title = mission.f_showname;
        ShowBrief(GameMission.GetMissionInfo(mission));
        _Helpers = [.. MissionPlus.Helpers().OrderByDescending(helper => helper.Get<int>(getFieldName(mission)))];
        _Helpers.ForEach(helper => helper.f_isselected = false);
        cards = _Helpers.ConvertAll(_ => new WorkNPC(SelectWorker));
        foreach (var (index, card) in cards.Index()) initHelper(index, card);
        if (cards.Count > 0) list.Add(new Grid(CardsInRow, 20) { cards });
        else ShowBriefAlone();
    }

    public void initHelper(int index, WorkNPC row)
    {
        var template = _Mission.f_mission;
        var helper = _Helpers[index];
        var ability = M_G_Attribute.Require(template.f_nengli == "" ? $"{template.f_attrtype}" : template.f_nengli);
        var pay = MissionPlus.GetInstance(template)!.HelperPay(template, helper);
        row.init(index, helper, ability.f_showname, helper.Ability(ability), pay);
    }

    public override void Refresh()
    {
        HelpNum.Value = $"{Chosen} / 1";
        foreach (var (card, helper) in cards.Zip(_Helpers)) card.SetSelected(helper.f_isselected);
    }

    public void SelectWorker(int index)
    {
        var helper = _Helpers[index];
        if (!helper.f_isselected && Chosen > 0) GameResult.Say("协力人数已满");
        else helper.f_isselected = !helper.f_isselected;
        Refresh();
    }

    public void confirm()
    {
        close();
        GameMission.MissionStart(_Mission);
    }

    public void close() => Close();

    void ShowBrief(MissionInfo info)
    {
        var template = _Mission.f_mission;
        var daysLeft = Math.Max(0, GameDay.DaysInSeason * ((int)Option.I.f_jijie + 1) - Option.f_day);
        var emblem = new VBox(8) { new Picture(MapIcons.Of(template), 200, 200), new Stars(_Mission.f_stars, _Mission.f_stars) };
        brief.Add(new Well(20) { emblem.With(column => column.Align = Align.Center), new Text(_Mission.f_desc) }.Grown());
        if (info.difficult is { } difficulty) Line("难度", $"{difficulty}".Colored(difficulty.GetColor()));
        Line("倚重", $"{template.f_attrtype}　{template.f_nengli}");
        Line("本季余日", $"<color=#000000>{daysLeft}天</color> - {info.day}天");
        if (_Mission.f_times > 0) brief.Add(new Field("进度", new ProgressBar { Height = 22, Value = _Mission.f_percent }, LabelWidth));
    }

    void ShowBriefAlone()
    {
        helpers.Active = false;
        Frame.Width = Narrow;
        brief.Grown().Width = null;
        Line("协力", "尚无交情深厚的同僚可以相助");
    }

    void Line(string label, string value) => brief.Add(new Field(label, value, LabelWidth));
}
