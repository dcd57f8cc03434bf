namespace Fenggu.Game;

/// <summary>Before the battle of an older mission: how many soldiers go, and in which formation. The army takes both at once.</summary>
[Unopened(typeof(ZhanDouMission))]
public sealed class ZhanDouMissionWindow() : Window(Wide)
{
    Field BuQuBingLi = null!;
    M_S_Army _CurrentArmy = null!;
    FormationBoard? board;
    GameButton? ZhenXingDetailButton;

    /// <summary>Starts the battle.</summary>
    public Action? _Action { get; set; }

    public void init(M_S_MapPoint mapPoint)
    {
        Title = mapPoint.f_showname;
        _CurrentArmy = mapPoint.Armies(ArmyType.自军)[0];
        MissionBattle.Resize(_CurrentArmy, ZhuJue.I.f_bingli);
        ZhenXingBack();
    }

    public bool IsCanUse(ZhenXing zhenXing) => FormationBoard.IsCanUse(_CurrentArmy.Generals(), zhenXing);

    public bool IsShowing(ZhenXing zhenXing) => board?.GetCurrentZhenXing() == zhenXing;

    public bool IsUsing(ZhenXing zhenXing) => _CurrentArmy.f_zhenxing == zhenXing;

    /// <summary>The page of the formations, on the one in use.</summary>
    public void ZhenXingClick()
    {
        board = new FormationBoard(_CurrentArmy.Generals(), _CurrentArmy.f_zhenxing) { Picked = Refresh };
        Turn(board);
        ZhenXingDetailButton = Buttons.Add("选用", SelectZhenXing);
        Buttons.Add("返回", ZhenXingBack);
        Refresh();
    }

    /// <summary>The page of the two sides.</summary>
    public void ZhenXingBack()
    {
        board = null;
        Turn(new HBox(64) { Align = Align.Start, Children = { OwnSide().Grown(3), EnemySide().Grown(2) } });
        Buttons.Add(("出战", enterBattle), ("取消", close));
        Refresh();
    }

    public override void Refresh()
    {
        if (board != null) ZhenXingDetailButton!.Enabled = !IsUsing(board.GetCurrentZhenXing()) && IsCanUse(board.GetCurrentZhenXing());
        else BuQuBingLi.ShowCost(_CurrentArmy.f_binngli, ZhuJue.I.f_bingli);
    }

    public void OnChangeBuQuQty(int value)
    {
        MissionBattle.Resize(_CurrentArmy, value);
        Refresh();
    }

    public void SelectZhenXing()
    {
        _CurrentArmy.f_zhenxing = board!.GetCurrentZhenXing();
        ZhenXingClick();
    }

    public void enterBattle()
    {
        _CurrentArmy.f_shiqi = ZhuJue.I.f_shiqi;
        close();
        _Action?.Invoke();
    }

    public void close() => Close();

    protected override void Back()
    {
        if (board != null) ZhenXingBack();
        else close();
    }

    static Node Side(M_S_WuJiang? leader, params Node[] figures) =>
        new HBox(36) { Align = Align.Start, Children = { new ZhanDouWuJiangOption(leader, "主将"), new Well(28) { figures }.Grown() } };

    void Turn(Node page)
    {
        Body.DestroyChildren();
        Buttons.DestroyChildren();
        Body.Add(page);
    }

    Node OwnSide()
    {
        var formation = M_G_ZhenXing.Of(_CurrentArmy.f_zhenxing);
        var BuQuSlider = new AmountSlider(1, ZhuJue.I.f_bingli) { Value = _CurrentArmy.f_binngli, Changed = OnChangeBuQuQty };
        BuQuBingLi = new("士兵");
        var plan = new VBox(16)
        {
            new Text(formation.Described(), Theme.Large), new Text(formation.f_desc, 36),
            new HBox(14) { formation.SkillChips(_CurrentArmy.Generals()) },
        };
        var order = new Section("阵形") { new HBox(32) { new Picture(formation.IconSprite(), 210, 210), plan.Grown() } };
        order.Head.Add(GameButton.Small("更换阵形", ZhenXingClick));
        var BuDuiShiQi = new StatBar("士气", ZhuJue.I.f_shiqi, color: Theme.Ochre);
        return new VBox(28) { new Section("我军") { Side(_CurrentArmy.f_wujiang1, BuQuBingLi, BuQuSlider, BuDuiShiQi) }, order };
    }

    Node EnemySide()
    {
        var enemies = _CurrentArmy.f_zhanchang!.Armies(ArmyType.敌军);
        var foe = Side(enemies[0].f_wujiang1, new Field("军队", $"{enemies.Count}支"),
            new Field("士兵", enemies.Sum(army => army.f_binngli)), new Field("士气", enemies[0].f_shiqi));
        var terms = new Section("胜利条件") { new Text($"{$"{BattleManager._MaxRound}".Colored(Theme.Vermilion)}回合之内全歼敌军。") };
        terms.Add(new Text("纵然失利，也伤了敌军元气：再战之时，他们的人马便少了。", Theme.Small, Theme.Faded));
        return new VBox(28) { new Section(enemies[0].f_showname) { foe }, terms };
    }
}
