using static Fenggu.Game.BattlePhase;

namespace Fenggu.Game;

/// <summary>The battle's bars: above the goal, the strengths and the turn; below the picked army, the ground and the controls.</summary>
[Help("战斗")]
public sealed class BattleUI : Stack
{
    readonly BattleManager scene;
    readonly BingLiDuiBi duiBi;
    readonly Chip turn = new();
    readonly Text roundText = Line(Theme.Cream), normal_unautonode = new("", 36, Theme.Cream);
    readonly Text autoNode = new("「自动」由诸将自行调度，「跳过」直接见分晓。", 36, Theme.Gold);
    readonly Text armyName = Line(Theme.Cream, Theme.Large), zhenxingName = Line(Theme.Gold);
    readonly Text figures = Line(Theme.Cream), skills = Line(Theme.Gold);
    readonly Text dixing = Line(Theme.Cream, 44), footing = Line(Theme.Gold);
    readonly PortraitFrame touXiang = new(136);
    readonly VBox normalNode;
    readonly HBox armyNode, groundNode, orders;
    readonly GameButton start, jieShuHuiHe, daiMing, auto, skip;
    readonly OrderPrompt prompt = new();
    BattleCell? pointedAt;

    public BattleUI(BattleManager scene)
    {
        this.scene = scene;
        duiBi = new(Battle.Strength) { Grow = 1 };
        start = GameButton.Primary("开始战斗", scene.startBattle).With(button => button.Shortcut = Key.Enter);
        jieShuHuiHe = GameButton.Primary("结束回合", scene.HuiHeJieShu).With(button => button.Shortcut = Key.Enter);
        daiMing = new("待命", scene.ArmyDaiMingClick) { Shortcut = Key.Space, MinWidth = 180 };
        auto = new AutoButton("自动", () => BattleManager.IsAuto, scene.ZiDongClick) { MinWidth = 180 };
        skip = new("跳过", scene.TiaoGuoClick) { MinWidth = 180 };
        var details = GameButton.Small("详情", scene.XinXiClick).Sized(width: 124).With(button => button.Silent = true);
        var lines = new VBox(4) { new HBox(20) { armyName, zhenxingName, details }, new HBox(28) { figures, skills.Grown() } };
        normalNode = new VBox { normal_unautonode, autoNode };
        armyNode = new HBox(24) { touXiang, lines.Grown() };
        var rule = new Box(Theme.Gold.WithAlpha(0.4f)).Sized(2, 104);
        groundNode = new HBox(32) { rule, new VBox(4) { dixing, footing }.Grown() }.Sized(width: 574);
        orders = Bar(Anchor.Bottom, 184, armyNode.Grown(), normalNode.Grown(), groundNode, daiMing, auto, skip, jieShuHuiHe, start);
        var title = new Text(BattleManager.BattleMapPoint.f_showname, Theme.Large, Theme.Gold) { Face = FontFace.Brush, Wrap = false };
        var winText = Line(Theme.Cream).With(text => text.Value = "目标：" + GoalText(Battle.Victories, Battle.MaxRound));
        Add(
            prompt.Anchored(Anchor.Top, 0, 120),
            Bar(Anchor.Top, 104, title, winText, new Spacer(20), duiBi, new Spacer(20), roundText, turn, new HelpButton(this)),
            orders);
        foreach (var button in new[] { start, jieShuHuiHe, daiMing, auto, skip, details })
            GameTutor.RegisterListener(button.Caption, button);
    }

    FieldBattle Battle => scene.Battle;

    public static string GoalText(List<BattleShengLiTiaoJian> winTiaojian, int maxRound) =>
        string.Join("或", winTiaojian.Select(tiaoJian => GetTiaoJianText(tiaoJian, maxRound)));

    public static string GetTiaoJianText(BattleShengLiTiaoJian tiaoJian, int maxRound) => tiaoJian switch
    {
        BattleShengLiTiaoJian.攻陷 => "攻陷主城",
        BattleShengLiTiaoJian.全歼 => "全歼敌军",
        BattleShengLiTiaoJian.坚守 => $"坚持主城{maxRound}回合",
        _ => "消灭主将",
    };

    public void Refresh()
    {
        var phase = scene._battlePhase;
        var army = scene.currentArmy;
        duiBi.onchange(Battle.Strength);
        roundText.Value = $"剩余：{Math.Max(0, Battle.MaxRound - Math.Max(1, Battle._Round) + 1)}回合";
        ShowTurn(phase);
        orders.Active = phase != GameOver;
        ShowStart(phase == 战前部署);
        SetAuto(phase == 锁定);
        EnableJieShu(scene.IsPlayersMove);
        ShowHideDaiMing(phase is 自军移动 or 自军攻击);
        if (army is null) ShowNormal();
        else ShowArmy(army);
        prompt.Show(scene);
        ShowGround();
    }

    public void ShowDiXing(BattleCell cell)
    {
        pointedAt = cell;
        ShowGround();
    }

    public void HideDiXing()
    {
        pointedAt = null;
        ShowGround();
    }

    static Text Line(Color color, float size = 36) => new("", size, color) { Wrap = false, ShrinkToFit = true };

    static HBox Bar(Anchor edge, float height, params Node[] parts) =>
        new HBox(24) { Background = Art.DarkPanel, BlocksPointer = true, Children = { parts } }
            .Sized(2528, height).Padded((40, 0)).Anchored(edge, 0, edge == Anchor.Top ? 10 : -10);

    static string TerrainName(BattleGroundTileType terrain) => terrain switch
    {
        BattleGroundTileType.道路 => "道路（平地）",
        BattleGroundTileType.树林 => "林地",
        BattleGroundTileType.障碍 => "山（无法进入）",
        _ => $"{terrain}",
    };

    static string Effect(BattleGroundTileType terrain, Army? army) => (terrain, army) switch
    {
        (BattleGroundTileType.障碍, _) => "峭壁当道，须绕路而行",
        (BattleGroundTileType.水, _) => "舟中交锋，全凭水战之能",
        (BattleGroundTileType.主城 or BattleGroundTileType.支城, _) => "城墙替守军挡刀避箭",
        (BattleGroundTileType.树林, null) => "利于林地型阵形",
        (_, null) => "利于平地型阵形",
        _ => $"{army.ZhenXing}在此" + (ZhenXingManager.FormationFactor(army.ZhenXing, terrain) - 1) switch
        {
            > 0 and var gain => $"攻守 +{gain * 100:0}%".Colored(Color.Rgb(0x9BE0A8)),
            < 0 and var loss => $"攻守 {loss * 100:0}%".Colored(Color.Rgb(0xFF9A88)),
            _ => "攻守如常",
        },
    };

    string Hint(BattlePhase phase) => phase switch
    {
        战前部署 => "按住我军，拖到蓝色格中布阵；点击我军，可更换阵形。",
        自军选择 when scene._isSkip => "再按「跳过」，或令一军出击，即见分晓。",
        自军选择 when Battle.isAllEnemyEnd() && Battle.Victories.Contains(BattleShengLiTiaoJian.坚守) => "敌军已尽，按「跳过」即可守到期满。",
        自军选择 => $"尚有 {Battle._Armies.Count(army => !army.ActionFinished && army.IsAlive)} 支部队待令，点击带「令」字的部队下令。\n"
            + "相邻则短兵相接，隔一格则放箭。".Colored(Theme.Gold),
        _ => "",
    };

    void ShowTurn(BattlePhase phase)
    {
        if (phase is 战前部署 or GameOver) turn.Show(phase == 战前部署 ? "战前部署" : "鸣金收兵", Theme.Ochre);
        else turn.Show(HuiHeFlow.Whose(Battle._Turn), Battle._Turn.BannerColor());
    }

    /// <summary>The start control stands in the place of those of the turns.</summary>
    void ShowStart(bool isDeploying)
    {
        start.Active = isDeploying;
        auto.Active = !isDeploying;
        skip.Active = !isDeploying;
        jieShuHuiHe.Active = !isDeploying;
    }

    void SetAuto(bool isAuto)
    {
        autoNode.Active = isAuto;
        normal_unautonode.Active = !isAuto;
    }

    void EnableJieShu(bool interactable) => jieShuHuiHe.Enabled = interactable;

    void ShowHideDaiMing(bool isShow) => daiMing.Active = isShow;

    void ShowNormal()
    {
        armyNode.Active = false;
        normalNode.Active = true;
        normal_unautonode.Value = Hint(scene._battlePhase);
    }

    void ShowArmy(Army army)
    {
        armyNode.Active = true;
        normalNode.Active = false;
        touXiang.Path = army.Attribute.f_wujiang1?.TouXiang();
        armyName.Value = $"{army.armyName}<size=36> 军</size>";
        zhenxingName.Value = M_G_ZhenXing.Of(army.ZhenXing).Described();
        figures.Value = $"士兵 {army.ShiBing}　士气 {army.ShiQi}";
        skills.Value = string.Join(" ", army.skills);
    }

    void ShowGround()
    {
        groundNode.Opacity = pointedAt is null ? 0 : 1;
        if (pointedAt is not { } cell) return;
        var terrain = Battle.Grid.Footing(cell);
        dixing.Value = $"{TerrainName(terrain)} <size={Theme.Small}>{OrderAt(cell)}</size>";
        footing.Value = Effect(terrain, Battle.Grid.CellToArmy(cell) ?? scene.currentArmy);
    }

    /// <summary>What a click on the cell would make the picked army do.</summary>
    string OrderAt(BattleCell cell) => (scene._battlePhase, scene.currentArmy, scene.tempPos) switch
    {
        (自军移动, { } army, _) when cell == army.Cell => "点击原地列阵",
        (自军攻击, _, { } from) when cell == from => "点击待命",
        (自军攻击, { } army, { } from) => Battle.Grid.AttackOn(cell, from, army) is { } attack ? $"点击{attack.attackType}" : "点击撤回",
        _ => "",
    };
}
