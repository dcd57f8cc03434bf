using static Fenggu.Game.ArmyType;

namespace Fenggu.Game.Tests;

/// <summary>What the battle's screen tells, and what it offers.</summary>
public class BattleScreenTests : BattleSceneTest
{
    static Army Own => Scene.Battle._Armies[0];

    static Army Foe => Scene.Battle._Armies[2];

    ArmyFigures FiguresOf(Army army) => User.Find<FieldView>()[army];

    ArmyInfo PlateOf(Army army) => FiguresOf(army).Info;

    IEnumerable<Army> PlatesShown() => Scene.Battle._Armies.Where(army => PlateOf(army).IsShown);

    static string Words(Node node) => string.Join(' ', node.ActiveDescendants().OfType<Text>().Select(text => text.Value));

    static IEnumerable<string?> Portraits(Node node) => node.ActiveDescendants().OfType<PortraitFrame>().Select(frame => frame.Path);

    string LitSkills() =>
        string.Join(' ', User.All<SkillSprite>().Where(chip => chip.Label.Color == Theme.Cream).Select(chip => chip.Caption));

    static float Filled(Node node) => node.ActiveDescendants().OfType<ProgressBar>().Single().Value;

    void Reads(params string[] parts) => Assert.All(parts, part => Assert.Contains(part, string.Join('\n', User.Texts())));

    void PointAt(int x, int y) => User.Hover(User.All<CellButton>().Single(button => button.Cell == new BattleCell(x, y)));

    public override void Dispose()
    {
        Audio.Device = null;
        base.Dispose();
    }

    [Theory]
    [InlineData(MapPointType.战场, "", "开始战斗")]
    [InlineData(MapPointType.历史事件, "", "自动 跳过 结束回合")]
    [InlineData(MapPointType.历史事件, "B_2_1", "详情 待命 自动 跳过 结束回合")]
    [InlineData(MapPointType.历史事件, "B_2_1 B_2_2", "详情 待命 自动 跳过 结束回合")]
    [InlineData(MapPointType.历史事件, "B_2_4", "详情 自动 跳过 结束回合")]
    [InlineData(MapPointType.历史事件, "结束回合", "自动 跳过")]
    public void Each_moment_offers_the_orders_that_can_be_given_in_it(MapPointType kind, string clicks, string orders)
    {
        Enter(kind);
        Click(clicks.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        Assert.Equal(orders, string.Join(' ', User.Clickables().Where(offer => offer.Node is GameButton).Select(offer => offer.Caption)));
    }

    [Fact]
    public void The_bars_tell_the_aim_the_strengths_the_turn_and_what_to_do()
    {
        Enter(MapPointType.战场);
        Reads("演武", "目标：全歼敌军", "6000", "3000", "剩余：15回合", "战前部署", "点击我军，可更换阵形");
        Click("开始战斗");
        Reads("我军行动", "第1回合");
        User.Settle();
        Reads("尚有 2 支部队待令");
        Click("B_2_1", "待命");
        Reads("尚有 1 支部队待令");
        Click("结束回合");
        Reads("敌军行动", "「自动」由诸将自行调度");
        User.AdvanceUntil(() => Scene.Battle._Round == 2);
        Reads("剩余：14回合", "我军行动", "第2回合");
    }

    [Fact]
    public void A_banner_with_the_side_and_the_round_crosses_the_middle_and_the_enemy_marches_step_by_step()
    {
        Enter();
        User.Click("结束回合");
        User.Advance(0.5f);
        var words = User.Find<HuiHeFlow>().ActiveDescendants().OfType<Text>().ToList();
        Assert.Equal(["敌军行动", "第1回合"], words.Select(text => text.Value));
        Assert.All(words, text => Assert.InRange(text.Bounds.Center.X, 1200, 1360));
        Assert.True(words[1].Bounds.TopLeft.Y > words[0].Bounds.Center.Y);
        var start = FiguresOf(Foe).Position;
        User.AdvanceUntil(() => FiguresOf(Foe).Position != start);
        Assert.InRange(Vector2.Distance(FiguresOf(Foe).Position, start), 1, 100);
    }

    [Fact]
    public void A_blow_is_shown_in_the_armies_figures_and_on_every_plate()
    {
        Enter();
        Click("B_2_1", "B_2_3", "B_2_4");
        Reads($"-{Foe.DeadShiBing}");
        User.Settle();
        Assert.DoesNotContain(User.Texts(), text => text.StartsWith('-'));
        Reads($"{6000 - Own.DeadShiBing}", $"{3000 - Foe.DeadShiBing}");
        foreach (var army in new[] { Own, Foe })
        {
            Assert.Contains(PlateOf(army).ActiveDescendants().OfType<Text>(), text => text.Value == $"{army.ShiBing}");
            Assert.Equal(army.ShiQi / 100, Filled(PlateOf(army)), 0.01f);
        }
        var (ours, theirs) = Scene.Battle.Strength;
        Assert.Equal((float)ours / (ours + theirs), Filled(User.Find<BingLiDuiBi>()), 0.01f);
    }

    [Fact]
    public void The_bar_and_the_details_tell_of_an_army_as_it_stands_now()
    {
        Enter();
        Click("B_2_1", "B_2_3", "B_2_4");
        User.Settle();
        Click("B_2_4");
        Assert.True(Foe.ShiQi < 100);
        Reads("赵云 军", "方阵【平地型】", $"士兵 {Foe.ShiBing}　士气 {Foe.ShiQi}", "道路（平地）");
        var portrait = Foe.Attribute.f_wujiang1!.TouXiang();
        Assert.Equal([portrait], Portraits(User.Find<BattleUI>()));
        Assert.Equal([portrait], Portraits(PlateOf(Foe)));
        Assert.False(User.Sees("支部队待令"));
        Click("详情");
        Assert.Equal("赵云", User.Find<BattleBuDuiWindow>().Title);
        var sheet = Words(User.Find<ArmySheet>());
        Assert.Contains($"士兵 {Foe.ShiBing}", sheet);
        Assert.Contains($"士气 {Foe.ShiQi}", sheet);
    }

    [Fact]
    public void An_army_is_told_with_all_its_generals_and_the_skills_that_any_of_them_knows()
    {
        var row = Put(自军, 2, 1, skill: "奋战");
        row.f_wujiang2 = Taught("马谡", "合围");
        Put(敌军, 2, 9);
        User = BattleSamples.Enter(Field().Point);
        Click("B_2_1");
        Reads("奋战 合围");
        Click("详情");
        Reads("关羽", $"主将 · 军事 {row.f_wujiang1!.f_r_junshi}", "马谡", $"副将 · 军事 {row.f_wujiang2.f_r_junshi}", "步兵");
        Assert.Contains("— 副将", Words(User.Find<ArmySheet>()));
        Assert.Equal("奋战 合围", LitSkills());
        Assert.Equal([row.f_wujiang1.TouXiang(), row.f_wujiang2.TouXiang(), null], Portraits(User.Find<ArmySheet>()));
    }

    [Fact]
    public void Friend_and_foe_are_told_apart_by_green_blue_and_red()
    {
        static string Hue(Color colour) => colour.R > Math.Max(colour.G, colour.B) ? "red" : colour.B > colour.G ? "blue" : "green";
        ArmyType[] sides = [自军, 友军, 敌军];
        Assert.Equal(["green", "blue", "red"], sides.Select(side => Hue(side.BannerColor())));
        Assert.Equal(["green", "blue", "red"], sides.Select(side => Hue(side.GetTouXiangColor())));
    }

    [Fact]
    public void Cells_to_deploy_on_are_blue_those_to_march_to_yellow_and_those_to_strike_red()
    {
        string Hues() => string.Join(' ', User.All<BattleArea>().Select(mark => Hue(mark.Background.Fill)).Distinct().Order());
        static string Hue(Color colour) =>
            colour.B > colour.R ? "blue" : colour.G - colour.B < 0.02f ? "white" : colour.G > 0.8f * colour.R ? "yellow" : "red";
        Enter(MapPointType.战场);
        Assert.Equal("blue", Hues());
        Click("开始战斗");
        User.Settle();
        Click("B_2_1");
        Assert.Equal("white yellow", Hues());
        Click("B_2_3");
        Assert.Equal("red yellow", Hues());
    }

    [Theory]
    [InlineData(JiJie.春, "spring")]
    [InlineData(JiJie.冬, "winter")]
    public void The_field_is_painted_in_its_season(JiJie season, string painting)
    {
        Option.I.f_jijie = season;
        Enter();
        Assert.Contains(User.All<Picture>(), picture => picture.Path == $"Texture/BattleGround/{painting}_06");
    }

    [Theory]
    [InlineData(FightResult.Win, 1)]
    [InlineData(FightResult.Lost, 0)]
    public void Only_a_victory_counts_among_the_players_deeds(FightResult result, int victories)
    {
        static int Victories() => M_S_ChengJiu.FindEntity(row => row is { f_zhiye: ZhiYe.武官, f_type: "战斗" })!.f_currentvalue;
        Put(自军, 2, 1, result == FightResult.Win ? 3000 : 10);
        Put(敌军, 2, 4, result == FightResult.Win ? 10 : 3000);
        User = BattleSamples.Enter(Field().Point, BattleShengLiTiaoJian.全歼);
        var before = Victories();
        Click("跳过");
        Assert.Equal((result, victories), (BattleManager.Result, Victories() - before));
    }

    [Theory]
    [InlineData("B_2_2 B_2_4", true)]
    [InlineData("B_2_3 B_2_4", false)]
    public void Arrows_fly_only_from_afar(string clicks, bool flies)
    {
        Enter();
        Click("B_2_1", clicks.Split(' ')[0]);
        User.Click("B_2_4");
        User.Advance(0.06f);
        Assert.Equal(flies, User.All<Picture>().Any(picture => picture.Path == "Texture/Effect/Arrow"));
    }

    [Fact]
    public void Armies_look_where_they_march_and_at_whom_they_strike()
    {
        Enter();
        Assert.Equal((false, true), (FiguresOf(Own).FacesLeft, FiguresOf(Foe).FacesLeft));
        Click("B_2_1", "B_2_0");
        Assert.True(FiguresOf(Own).FacesLeft);
        User.Press(Key.Escape);
        Click("B_2_1", "B_3_1");
        Assert.True(FiguresOf(Own).FacesLeft);
        User.Press(Key.Escape);
        Click("B_2_1", "B_2_3", "B_2_4");
        Assert.Equal((false, true), (FiguresOf(Own).FacesLeft, FiguresOf(Foe).FacesLeft));
    }

    [Fact]
    public void Armies_that_await_orders_stand_in_the_light_under_a_seal_until_they_have_acted()
    {
        bool IsLit(Army army) => FiguresOf(army).ActiveDescendants().OfType<Picture>()
            .Single(picture => picture.Path!.Contains("/自军/")).Tint == Color.White;
        bool[] Seals() => [.. Scene.Battle._Armies.Select(army => PlateOf(army).ActiveDescendants().OfType<Seal>().Any())];
        Enter();
        Assert.Equal([true, true, false], Seals());
        Assert.True(IsLit(Own));
        Click("B_2_1", "待命");
        Assert.Equal([false, true, false], Seals());
        Assert.False(IsLit(Own));
        Click("结束回合");
        Assert.Equal([false, false, false], Seals());
    }

    [Theory]
    [InlineData("", 0, 3, "林地", "利于林地型阵形")]
    [InlineData("", 1, 3, "平地", "利于平地型阵形")]
    [InlineData("", 4, 2, "水", "全凭水战之能")]
    [InlineData("", 2, 8, "主城", "城墙替守军挡刀避箭")]
    [InlineData("B_2_1", 0, 3, "林地", "方阵在此攻守 -20%")]
    [InlineData("B_2_1", 1, 3, "平地", "方阵在此攻守 +25%")]
    [InlineData("B_2_1", 2, 1, "道路（平地） 点击原地列阵", "方阵在此攻守 +25%")]
    [InlineData("B_2_1 B_2_2", 2, 2, "道路（平地） 点击待命", "方阵在此攻守 +25%")]
    [InlineData("B_2_1 B_2_2", 2, 4, "道路（平地） 点击弓箭", "方阵在此攻守 +25%")]
    [InlineData("B_2_1 B_2_3", 2, 4, "道路（平地） 点击近战", "方阵在此攻守 +25%")]
    [InlineData("B_2_1 B_2_3", 1, 3, "平地 点击撤回", "方阵在此攻守 +25%")]
    public void The_cell_under_the_pointer_tells_its_ground_and_what_a_click_would_do(
        string clicks, int x, int y, string ground, string effect)
    {
        Enter();
        Click(clicks.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        PointAt(x, y);
        Reads(ground, effect);
    }

    [Fact]
    public void A_crag_tells_that_it_bars_the_way()
    {
        Field(BattleGroundType.双桥);
        Enter();
        PointAt(0, 9);
        Reads("山（无法进入）", "峭壁当道，须绕路而行");
        User.Hover(User.All<GameButton>().First());
        Assert.Equal(0, User.All<Text>().Single(text => text.Value.StartsWith("山（")).Ancestor<HBox>()!.Opacity);
    }

    [Fact]
    public void The_marks_tell_where_an_army_can_go_and_from_where_it_can_strike()
    {
        static IEnumerable<BattleCell> CellsUnder(IEnumerable<Node> marks) => marks
            .Select(mark => FieldLayout.CellUnder(mark.Bounds.Center)).Select(place => new BattleCell((int)place.X, (int)place.Y));
        Enter();
        Click("B_2_1");
        User.Settle();
        var reach = new Reach(Scene.Battle.Grid, Own).Cells.ToHashSet();
        Assert.Equal([.. reach, Own.Cell], CellsUnder(User.All<BattleArea>()).ToHashSet());
        var lozenges = User.All<BattleArea>().Where(mark => mark.ActiveDescendants().OfType<Picture>().Any());
        Assert.Equal(reach.Where(cell => cell.GetDistance(Foe.Cell) <= 2).ToHashSet(), CellsUnder(lozenges).ToHashSet());
        Click("B_2_3");
        User.Settle();
        var range = BattleCell.All.Where(cell => cell.GetDistance(new(2, 3)) <= 2);
        Assert.Equal(range.ToHashSet(), CellsUnder(User.All<BattleArea>()).ToHashSet());
    }

    [Fact]
    public void Before_the_battle_the_cells_to_deploy_on_are_marked()
    {
        Enter(MapPointType.战场);
        Assert.Equal(Scene.Battle.Grid.DeploymentCells().Count, User.All<BattleArea>().Count());
        Click("开始战斗");
        Assert.Empty(User.All<BattleArea>());
    }

    [Fact]
    public void The_players_side_stands_on_the_left_whichever_end_it_holds_and_allies_have_a_turn_of_their_own()
    {
        Put(自军, 2, 8).f_isattacker = false;
        Put(友军, 1, 8).f_isattacker = false;
        Put(敌军, 2, 0).f_isattacker = true;
        User = BattleSamples.Enter(Field().Point, BattleShengLiTiaoJian.坚守);
        Reads("坚持主城15回合");
        Assert.True(FiguresOf(Own).Position.X < FiguresOf(Foe).Position.X);
        Assert.True(User.All<Picture>().Single(picture => picture.Path?.StartsWith("Texture/BattleGround") == true).FlipX);
        User.ClickAt(FiguresOf(Own).Position);
        Reads("关羽 军");
        Click("结束回合");
        Reads("友军行动");
        Assert.Empty(User.All<Seal>());
    }

    [Fact]
    public void With_all_besiegers_dead_the_player_learns_how_to_end_it()
    {
        Put(自军, 2, 8).f_isattacker = false;
        Put(友军, 1, 8).f_isattacker = false;
        Put(敌军, 2, 0, soldiers: 0).f_isattacker = true;
        User = BattleSamples.Enter(Field().Point, BattleShengLiTiaoJian.坚守);
        Reads("敌军已尽，按「跳过」即可守到期满");
        Assert.DoesNotContain(Foe, PlatesShown());
        Assert.False(FiguresOf(Foe).Active);
    }

    [Fact]
    public void Ranks_thin_out_and_strike_only_as_long_as_the_blow_lasts()
    {
        string Ranks(Army army) => FiguresOf(army).ActiveDescendants().OfType<Picture>().Select(picture => picture.Path!)
            .Single(path => path.Contains($"步兵/{army.armyType}/"));
        Put(自军, 2, 1);
        Put(自军, 1, 0);
        Put(敌军, 2, 4, soldiers: 1600);
        User = BattleSamples.Enter(Field().Point);
        Assert.Contains("/敌军/4/", Ranks(Foe));
        Click("B_2_1", "B_2_3");
        User.Click("B_2_4");
        Assert.EndsWith("/Strike", Ranks(Own));
        Assert.EndsWith("/Strike", Ranks(Foe));
        User.Settle();
        Assert.DoesNotContain("/Strike", Ranks(Own));
        Assert.Contains("/敌军/3/", Ranks(Foe));
    }

    [Fact]
    public void A_battle_sounds_of_gongs_and_blades_and_of_how_it_ended()
    {
        Ear ear = new();
        string Heard(Action act)
        {
            ear.Forget();
            act();
            return ear.Heard;
        }
        Enter(MapPointType.战场);
        Assert.Equal(BGM.Battle, GameBGM._currentBGM);
        Audio.Device = ear;
        ear.Learn(SE.Luo, SE.BT_Melee, SE.Win, SE.Lost);
        Assert.Contains("Luo", Heard(() => Click("开始战斗")));
        User.Settle();
        Assert.Contains("BT_Melee", Heard(() => Click("B_2_1", "B_2_3", "B_2_4")));
        User.Settle();
        Assert.Contains("Win", Heard(() => Click("跳过")));
    }

    [Theory]
    [InlineData(new[] { BattleShengLiTiaoJian.攻陷, BattleShengLiTiaoJian.坚守 }, "攻陷主城或坚持主城15回合")]
    [InlineData(new[] { BattleShengLiTiaoJian.全歼, BattleShengLiTiaoJian.消灭目标 }, "全歼敌军或消灭主将")]
    public void Every_way_to_win_is_named(BattleShengLiTiaoJian[] victories, string goal) =>
        Assert.Equal(goal, BattleUI.GoalText([.. victories], 15));

    [Fact]
    public void An_army_that_falls_leaves_the_field()
    {
        Put(自军, 2, 1);
        Put(自军, 1, 0);
        Put(敌军, 2, 4, soldiers: 10);
        Put(敌军, 4, 9);
        User = BattleSamples.Enter(Field().Point);
        var fallen = FiguresOf(Foe);
        Assert.Contains(Foe, PlatesShown());
        Click("B_2_1", "B_2_3", "B_2_4");
        User.Settle();
        Assert.DoesNotContain(Foe, PlatesShown());
        Assert.All(fallen.Children, part => Assert.Equal(0, part.Opacity));
    }

    [Fact]
    public void An_army_takes_to_its_boats_on_the_water_and_leaves_them_on_land()
    {
        bool IsAfloat() => FiguresOf(Own).ActiveDescendants().OfType<Picture>().Any(picture => picture.Path!.EndsWith("Barge"));
        Put(自军, 4, 0, formation: ZhenXing.锥形阵, skill: "神速");
        Put(自军, 1, 0);
        Put(敌军, 2, 9);
        User = BattleSamples.Enter(Field(kind: MapPointType.历史事件).Point);
        Assert.False(IsAfloat());
        Click("B_4_0", "B_4_2");
        Assert.True(IsAfloat());
        User.Press(Key.Escape);
        Assert.False(IsAfloat());
        Click("B_4_0", "B_4_2", "待命", "结束回合");
        User.AdvanceUntil(() => Scene.Battle._Round == 2 && Scene._battlePhase == BattlePhase.自军选择);
        Click("B_4_2", "B_3_2");
        Assert.False(IsAfloat());
    }

    [Fact]
    public void Only_an_army_set_on_fire_burns_and_the_weary_show_it_from_the_start()
    {
        Put(自军, 2, 1).f_shiqi = 50;
        Put(自军, 1, 0);
        Put(敌军, 2, 9).f_special_param = "赤壁";
        User = BattleSamples.Enter(Field().Point);
        Assert.Equal([Foe], Scene.Battle._Armies.Where(army => FiguresOf(army).ActiveDescendants().OfType<UITextureAnim>().Any()));
        Assert.Equal(0.5f, Filled(PlateOf(Own)));
    }

    [Fact]
    public void An_army_is_painted_as_the_troops_that_it_has_most_of_under_its_leaders_name()
    {
        string Ranks(Army army) => string.Join(' ', FiguresOf(army).ActiveDescendants().OfType<Picture>().Select(picture => picture.Path));
        var row = Put(自军, 4, 2, soldiers: 900);
        row.f_buqus = [.. row.f_buqus, M_S_BuQu.Create(row.f_wujiang1!, M_G_BingZhong.Require("骑兵"), 1000)];
        Put(自军, 2, 1);
        Put(敌军, 2, 9);
        User = BattleSamples.Enter(Field().Point);
        Assert.Contains("Ranks/骑兵/自军/", Ranks(Own));
        Assert.Contains("Ranks/步兵/敌军/", Ranks(Foe));
        Assert.Contains("关", Words(FiguresOf(Own)));
    }

    [Fact]
    public void A_banner_bears_a_rare_surname_whole()
    {
        Player.f_xing = "𠮷";
        Field().AddArmy(自军, true, Player, ZhenXing.方阵, M_G_BingZhong.Require("步兵"), 1000, (2, 1));
        Put(敌军, 2, 9);
        User = BattleSamples.Enter(Field().Point);
        Assert.Equal("𠮷", Words(FiguresOf(Own)));
    }

    [Fact]
    public void Auto_glows_while_it_is_on()
    {
        Enter();
        bool Glows() => User.Find<AutoButton>().isAuto;
        Assert.False(Glows());
        Click("自动");
        Assert.True(Glows());
        User.Click("B_1_0");
        Assert.Equal(BattlePhase.锁定, Scene._battlePhase);
        Click("自动");
        Assert.False(Glows());
    }

    [Fact]
    public void A_wall_counts_down_and_is_called_fallen_only_when_it_is()
    {
        Put(自军, 2, 7);
        Put(敌军, 0, 9);
        var wall = Field().AddWall("主城", 300, (2, 8));
        Field().AddWall("支城", 0, (1, 5));
        User = BattleSamples.Enter(Field().Point);
        string Plates() => string.Join(' ', User.All<CityInfo>().Select(Words));
        Assert.Equal("支城 已陷落 主城 300", Plates());
        Click("B_2_7", "B_2_7", "B_2_8");
        User.Settle();
        Assert.Equal($"支城 已陷落 主城 {300 - wall.f_dead}", Plates());
    }

    [Fact]
    public void An_army_dropped_between_cells_settles_on_one()
    {
        Enter(MapPointType.战场);
        var cell = FieldLayout.CentreOf(new(2, 1));
        User.Drag(cell, FieldLayout.CentreOf(new(3, 2)) + new Vector2(30, 20));
        User.Settle();
        Reads("关羽 军");
        Assert.Equal(FieldLayout.CentreOf(new(3, 2)), FiguresOf(Own).Position);
        User.Drag(FieldLayout.CentreOf(new(3, 2)), FieldLayout.CentreOf(new(3, 7)));
        User.Settle();
        Assert.Equal(FieldLayout.CentreOf(new(3, 2)), FiguresOf(Own).Position);
    }

    [Fact]
    public void Only_formations_that_an_army_knows_can_be_given_to_it()
    {
        Player.NengLiRow()!.f_fangzhen = false;
        Player.NengLiRow()!.f_zhuixingzhen = true;
        M_S_Skill.Create(Player, M_G_Skill.Require("冲锋"), isLearned: true);
        Field(kind: MapPointType.战场).AddArmy(自军, true, Player, ZhenXing.锥形阵, M_G_BingZhong.All[0], 1000, (3, 0));
        User = BattleSamples.Enter(Field().Point);
        Click("B_3_0");
        Reads("更换阵形", "1000", "锥形阵【平地型】");
        Assert.Equal("攻击 8 守备 0 射击 0 破坏 1 机动 6", string.Join(' ', User.All<StatBar>().Select(Words)));
        Assert.Equal("冲锋", LitSkills());
        var cards = User.All<Card>().ToList();
        Assert.Equal(M_G_ZhenXing.All.Select(formation => formation.f_showname), cards.Select(card => card.AccessibleName));
        foreach (var card in cards)
        {
            var isKnown = card.AccessibleName == "锥形阵";
            Assert.Equal((isKnown, !isKnown), (card.Enabled, card.ActiveDescendants().OfType<Picture>().First().Grey));
            Assert.Equal(!isKnown, Words(card).Contains("未学会"));
            Assert.Equal(isKnown, card.ActiveDescendants().OfType<Picture>().Any(picture => picture.Path == Art.Check));
        }
    }

    [Theory]
    [InlineData(BattleShengLiTiaoJian.全歼, 10, 300, "战斗胜利", "鏖战1回合，敌军旗靡辙乱")]
    [InlineData(BattleShengLiTiaoJian.攻陷, 3000, 1, "战斗胜利", "城头已换我军旗号")]
    [InlineData(BattleShengLiTiaoJian.攻陷, 100, 90_000, "战斗失败", "15回合已尽，未竟全功")]
    [InlineData(BattleShengLiTiaoJian.攻陷, 90_000, 90_000, "战斗失败", "诸军尽溃")]
    public void The_outcome_tells_why_and_what_each_army_gave_and_took(
        BattleShengLiTiaoJian aim, int foes, int walls, string verdict, string words)
    {
        Put(自军, 2, 7, foes == 90_000 ? 100 : 3000);
        Put(友军, 2, 6, foes == 90_000 ? 100 : 3000);
        Put(敌军, 1, 7, foes);
        Field().AddWall("主城", walls, (2, 8));
        User = BattleSamples.Enter(Field().Point, aim);
        Click("跳过");
        User.Settle();
        Reads("演武", verdict, words);
        Assert.All(Scene.Battle._Armies.Take(3).Where(army => army.IsAlive),
            army => Assert.Equal(FieldLayout.CentreOf(new(army.Cell.X, army.Cell.Y)), FiguresOf(army).Position));
        var own = Scene.Battle._Armies[0];
        var ally = Scene.Battle._Armies[1];
        string[] table =
        [
            "部队 歼敌 折损 余部",
            $"{own.armyName} {own.TotalMakeDamage} {own.DeadShiBing} {own.ShiBing}",
            $"{ally.armyName} {ally.TotalMakeDamage} {ally.DeadShiBing} {ally.ShiBing}",
            $"全军 {own.TotalMakeDamage + ally.TotalMakeDamage} {own.DeadShiBing + ally.DeadShiBing} {own.ShiBing + ally.ShiBing}",
        ];
        var outcome = User.Find<BattleOutcome>();
        Assert.Equal("演武", outcome.Title);
        Assert.Equal(table, outcome.ActiveDescendants().OfType<Grid>().Select(Words));
        Assert.Equal(own.DeadShiBing + ally.DeadShiBing > 0, User.Sees("折损者未必阵亡"));
        Assert.Equal((1, verdict == "战斗失败"), (outcome.Opacity, outcome.ActiveDescendants().OfType<PortraitFrame>().Single().Picture.Grey));
    }
}
