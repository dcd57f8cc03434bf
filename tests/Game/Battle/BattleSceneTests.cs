using static Fenggu.Game.ArmyType;
using static Fenggu.Game.BattlePhase;

namespace Fenggu.Game.Tests;

public class BattleSceneTests : BattleSceneTest
{
    void Drag(string from, string to)
    {
        Vector2 PlaceOf(string cell) => User.Clickables().Single(offer => offer.Caption == cell).Point;
        User.Drag(PlaceOf(from), PlaceOf(to));
        User.Advance(0.3f);
    }

    List<BattleCell> OwnCells() => [.. Scene.Battle._Armies.Where(army => army.armyType == 自军).Select(army => army.Cell)];

    [Fact]
    public void A_battle_can_be_fought_over_the_map_without_leaving_the_game_scene()
    {
        Enter();
        Assert.Null(GameSceneLayer.ShowBattle());
        SampleGame.Play();
        User.Settle();
        Assert.NotNull(GameSceneLayer.ShowBattle());
        User.Settle();
        Click("B_2_1", "B_2_3", "B_2_4");
        User.Settle();
        Assert.True(M_S_Army.All[2].f_dead > 0);
        Assert.IsType<GameController>(Stage.Current.Scene);
    }

    [Theory]
    [InlineData(自军, 1)]
    [InlineData(自军, -1)]
    [InlineData(敌军, 1)]
    [InlineData(敌军, -1)]
    public void A_walls_plate_leaves_the_name_on_the_banner_before_it_free(ArmyType side, int direction)
    {
        Put(自军, 2, 1);
        Put(敌军, 2, 4);
        var leader = Put(side, 3, 8).f_wujiang1!;
        Field().AddWall("主城", 1500, (2, 8));
        User = BattleSamples.Enter(Field().Point, BattleShengLiTiaoJian.全歼);
        var name = User.All<ArmyFigures>().SelectMany(figures => figures.ActiveDescendants()).OfType<Text>()
            .Single(text => text.Value == leader.f_xing);
        name.Ancestor<ArmyFigures>()!.SetDirection(new(direction, 0));
        User.Advance(0.1f);
        Assert.True(name.Bounds.Intersect(User.Find<CityInfo>().Bounds).IsEmpty);
    }

    [Theory]
    [InlineData("B_2_1", "点黄格行军", "")]
    [InlineData("B_2_1 B_2_1", "射程之内没有敌军", "")]
    [InlineData("B_2_1 B_2_2", "点「攻」或「射」", "射")]
    [InlineData("B_2_1 B_2_3", "点「攻」或「射」", "攻")]
    public void A_picked_army_says_what_it_can_do_until_it_is_put_back(string clicks, string prompt, string seal)
    {
        string Seals() => string.Concat(User.Find<CellMarkers>().Seals.ActiveDescendants().OfType<Text>().Select(word => word.Value));
        Enter();
        Click(clicks.Split(' '));
        User.Advance(1);
        Assert.True(User.Sees(prompt));
        Assert.Equal(seal, Seals());
        User.Press(Key.Escape);
        User.Advance(1);
        Assert.False(User.Sees(prompt));
        Assert.Empty(Seals());
    }

    [Fact]
    public void The_bar_names_the_ground_that_a_formation_really_suits()
    {
        Field(kind: MapPointType.历史事件);
        Put(自军, 2, 1);
        Put(敌军, 2, 4);
        M_S_Army.All[0].f_zhenxing = ZhenXing.圆阵;
        User = BattleSamples.Enter(Field().Point, BattleShengLiTiaoJian.全歼);
        Click("B_2_1");
        Assert.True(User.Sees("圆阵【均衡型】") && User.Sees("圆阵在此攻守如常"));
    }

    [Fact]
    public void Three_clicks_pick_move_and_strike()
    {
        Enter();
        Assert.True(User.Sees("剩余：15回合") && User.Sees("全歼敌军"));
        Click("B_2_1", "B_2_3", "B_2_4");
        User.Settle();
        Assert.Equal([new(2, 3), new(1, 0)], OwnCells());
        Assert.True(M_S_Army.All[2].f_dead > 0);
        Click("B_2_3");
        Assert.Equal(自军选择, Scene._battlePhase);
    }

    [Theory]
    [InlineData("B_4_9", 1)]
    [InlineData("Esc", 1)]
    [InlineData("结束回合", 2)]
    [InlineData("待命", 2)]
    [InlineData("B_2_2", 2)]
    public void A_move_stands_only_once_it_is_committed(string next, int row)
    {
        Enter();
        Click("B_2_1", "B_2_2");
        if (next == "Esc") User.Press(Key.Escape);
        else Click(next);
        Assert.Equal(new(2, row), OwnCells()[0]);
        Assert.Null(Scene.tempPos);
        Assert.Contains(FieldLayout.CentreOf(new(2, row)), User.All<ArmyFigures>().Select(block => block.Position));
    }

    [Theory]
    [InlineData(500, 500, "敌军师老粮尽，拔营而去")]
    [InlineData(0, 500, "来犯之敌，片甲不回")]
    [InlineData(500, 0, "主城虽破，军心未散，敌军师老粮尽")]
    public void A_defence_that_held_tells_what_is_left_of_town_and_foe(int foes, int walls, string words)
    {
        foreach (var idle in new[] { Put(自军, 2, 6), Put(敌军, 2, 1, foes) }) idle.f_special_param = "赤壁";
        Field().AddWall("主城", walls, (2, 8));
        User = BattleSamples.Enter(Field().Point, BattleShengLiTiaoJian.坚守);
        User.Advance(1);
        Assert.True(User.Sees($"坚守15回合，{words}"));
    }

    [Fact]
    public void The_controls_neither_begin_nor_repeat_nor_double_a_battle()
    {
        void PressAll()
        {
            Scene.HuiHeJieShu();
            Scene.ZiDongClick();
            Scene.TiaoGuoClick();
        }
        Enter(MapPointType.战场);
        PressAll();
        Assert.Equal((战前部署, 0, false), (Scene._battlePhase, Scene.Battle._Round, BattleManager.IsAuto));
        Click("开始战斗");
        User.Settle();
        Click("B_2_1", "B_2_3", "B_2_4");
        Scene.HuiHeJieShu();
        Assert.Equal(自军, Scene.Battle._Turn);
        Click("跳过");
        User.Settle();
        PressAll();
        User.Settle();
        Assert.Equal((GameOver, 1), (Scene._battlePhase, User.All<BattleOutcome>().Count()));
    }

    [Theory, InlineData(0), InlineData(0.5f), InlineData(1.3f)]
    public void Skipped_at_any_moment_and_left_twice_a_battle_reports_once(float seconds)
    {
        Put(自军, 2, 1);
        Put(敌军, 2, 4);
        List<bool> reports = [];
        int Victories() => M_S_ChengJiu.FindEntity(row => row is { f_zhiye: ZhiYe.武官, f_type: "战斗" })!.f_currentvalue;
        var before = Victories();
        GameApp.Furnish(Stage.Current);
        SideTrip.Battle(Field().Point, 15, [BattleShengLiTiaoJian.全歼], outcome => reports.Add(outcome.IsWon));
        User = new();
        User.Advance(0.05f + seconds);
        Scene.TiaoGuoClick();
        User.Advance(2);
        Scene.TiaoGuoClick();
        User.Advance(1);
        Assert.Equal("离开", User.Clickables().Single().Caption);
        BattleManager.LeaveSheZhan();
        BattleManager.LeaveSheZhan();
        User.Advance(3);
        Assert.Equal([true], reports);
        Assert.Equal((1, null), (Victories() - before, BattleManager.instance));
    }

    [Theory]
    [InlineData("B_2_1 待命", 自军选择)]
    [InlineData("B_2_1 B_2_3 B_2_4", GameOver)]
    [InlineData("结束回合", GameOver)]
    [InlineData("跳过", GameOver)]
    public void Skipping_under_his_banner_leaves_the_player_his_turn_until_he_strikes_or_gives_it_up(string clicks, BattlePhase then)
    {
        Enter(MapPointType.战场);
        Click("开始战斗", "跳过");
        User.Settle();
        Assert.Equal((自军选择, 1), (Scene._battlePhase, Scene.Battle._Round));
        Assert.True(User.Sees("再按「跳过」"));
        Click(clicks.Split(' '));
        User.Advance(4);
        Assert.Equal(then, Scene._battlePhase);
    }

    [Fact]
    public void Skipping_under_the_enemys_banner_still_shows_his_first_action()
    {
        Enter();
        Click("结束回合", "跳过");
        User.Advance(1.5f);
        Assert.Equal((锁定, 敌军), (Scene._battlePhase, Scene.currentArmy?.armyType));
        User.Advance(3);
        Assert.Equal(GameOver, Scene._battlePhase);
    }

    [Fact]
    public void A_key_pressed_as_the_turn_begins_does_not_end_it_unseen()
    {
        Enter();
        User.Press(Key.Enter);
        User.AdvanceUntil(() => (Scene._battlePhase, Scene.Battle._Round) == (自军选择, 2));
        User.Press(Key.Enter, looks: false);
        Assert.Equal(自军选择, Scene._battlePhase);
        User.Advance(1);
        User.Press(Key.Enter, looks: false);
        Assert.Equal(锁定, Scene._battlePhase);
    }

    [Fact]
    public void Switching_auto_off_hands_the_next_army_back()
    {
        Enter();
        Click("自动", "自动");
        User.Settle();
        Assert.Equal((自军选择, new BattleCell(1, 0)), (Scene._battlePhase, Scene.Battle.Waiting!.Cell));
    }

    [Fact]
    public void Auto_switched_on_while_an_army_walks_takes_over_at_once()
    {
        Enter();
        Click("B_2_1");
        User.Click("B_2_3");
        User.Click("自动");
        User.AdvanceUntil(() => Scene.Battle._Round == 2);
        Assert.True(M_S_Army.All[2].f_dead > 0);
    }

    [Fact]
    public void Deploying_swaps_armies_and_keeps_them_in_the_first_rows()
    {
        Enter(MapPointType.战场);
        Drag("B_2_1", "B_1_0");
        Drag("B_2_1", "B_2_3");
        Drag("B_2_4", "B_3_2");
        Click("B_2_4");
        Assert.True(User.Sees("赵云 军"));
        Assert.Equal([new(1, 0), new(2, 1)], OwnCells());
        Assert.NotNull(Scene.Battle.Grid.CellToArmy(new(2, 4)));
        Assert.Null(GameWindow.Top);
        Click("开始战斗");
        User.Settle();
        Drag("B_2_1", "B_2_2");
        Assert.Equal([new(1, 0), new(2, 1)], OwnCells());
    }

    [Fact]
    public void A_formation_picked_in_deployment_holds_for_this_battle_and_becomes_the_players_habit()
    {
        Player.NengLiRow()!.f_zhuixingzhen = true;
        var row = Field(kind: MapPointType.战场).AddArmy(自军, true, Player, ZhenXing.方阵, M_G_BingZhong.All[0], 1000, (3, 0));
        User = BattleSamples.Enter(Field().Point);
        Click("B_3_0", "锥形阵");
        Assert.Equal(ZhenXing.方阵, Scene.Battle._Armies[0].ZhenXing);
        Assert.Equal(5, User.All<StatBar>().Count());
        User.Press(Key.Escape);
        Assert.Equal((ZhenXing.锥形阵, ZhenXing.方阵), (Scene.Battle._Armies[0].ZhenXing, row.f_zhenxing));
        Assert.Contains(User.Find<ArmyInfo>().ActiveDescendants().OfType<Text>(), text => text.Value == "锥");
        Assert.True(User.Sees("锥形阵【平地型】"));
        Click("详情");
        Assert.Contains(User.Find<ArmySheet>().Formation.ActiveDescendants().OfType<Text>(), text => text.Value == "锥形阵【平地型】");
        Assert.Equal(ZhenXing.锥形阵, Option.I.f_zhujuezhenxing);
    }

    [Fact]
    public void Generals_who_have_learned_no_formation_can_still_form_a_square()
    {
        var novice = Taught("马谡", null);
        novice.NengLiRow()!.Delete();
        Assert.Equal([ZhenXing.方阵], Enum.GetValues<ZhenXing>().Where(formation => FormationBoard.IsCanUse([novice], formation)));
    }

    [Fact]
    public void The_formation_of_an_army_that_he_does_not_lead_is_not_the_players_habit()
    {
        Field(kind: MapPointType.战场);
        Put(自军, 3, 0).f_wujiang1!.NengLiRow()!.f_yuanzhen = true;
        Player.NengLiRow()!.f_yuanzhen = true;
        Option.I.f_zhujuezhenxing = ZhenXing.方阵;
        User = BattleSamples.Enter(Field().Point);
        var defence = Scene.Battle._Armies[0].Def_Ground;
        Click("B_3_0", "圆阵", "确定");
        Assert.True(Scene.Battle._Armies[0].Def_Ground > defence);
        Assert.Equal((ZhenXing.圆阵, ZhenXing.方阵), (Scene.Battle._Armies[0].ZhenXing, Option.I.f_zhujuezhenxing));
    }

    [Fact]
    public void The_lessons_demonstration_ends_with_the_army_in_place()
    {
        Field(kind: MapPointType.事件);
        Put(自军, 3, 0);
        User = BattleSamples.Enter(Field().Point);
        bool IsPointedAt() => User.Find<ArmyInfo>().ActiveDescendants().OfType<Picture>().Any(picture => picture.Path == Art.Arrow);
        var hint = BattleManager.StartTiaoZhengTutor();
        User.Advance(0.5f);
        var from = FieldLayout.CentreOf(new(3, 0)).X;
        var to = FieldLayout.CentreOf(new(3, 2)).X;
        Assert.InRange(User.Find<ArmyFigures>().Position.X, from + 1, to - 1);
        User.Advance(2.5f);
        Assert.True(IsPointedAt());
        hint.Stop();
        BattleManager.EndTiaoZhengTutor();
        User.Settle();
        Assert.False(IsPointedAt());
        Assert.Equal([new(3, 2)], OwnCells());
    }

    [Theory]
    [InlineData(0, 3)]
    [InlineData(1500, 3)]
    [InlineData(1501, 4)]
    [InlineData(10_000, 10)]
    [InlineData(30_000, 10)]
    public void The_ranks_thin_out_with_the_soldiers(int soldiers, int side) => Assert.Equal(side, ArmyFigures.GetMatrix(soldiers));
}
