using static Fenggu.Game.ArmyType;
using static Fenggu.Game.BattleShengLiTiaoJian;

namespace Fenggu.Samples;

/// <summary>The battle's screens with sample armies.</summary>
public static class BattleSamples
{
    /// <summary>Five armies a side before a city, the player's side attacking.</summary>
    public static M_S_MapPoint Field(BattleGroundType ground, MapPointType type = MapPointType.历史事件, int? soldiers = null)
    {
        if (!Option.Exists) QuickLife.Start();
        var field = TempField.Open("官渡之战", ground, type);
        string[] troops = ["重骑兵", "步兵", "重步兵", "弩兵", "白马义从"];
        int[] strengths = [3000, 1200, 9000, 5000, 2500];
        void Side(bool isAttacker, IEnumerable<M_S_WuJiang> leaders, Func<int, ArmyType> side, Func<int, int> row)
        {
            foreach (var (i, leader) in leaders.Index())
                field.AddArmy(side(i), isAttacker, leader, leader.KnownFormations()[0].f_zhenxing, M_G_BingZhong.Require(troops[i]),
                    soldiers ?? strengths[isAttacker ? i : (i + 1) % 5], (i, row(i)));
        }
        Side(true, [Person("夏侯惇"), Person("于禁"), ZhuJue.I, Person("曹仁"), Person("夏侯渊")], i => i < 2 ? 友军 : 自军, i => 1 + i % 2);
        Side(false, "颜良 文丑 袁绍 张郃 高览".Split(' ').Select(Person), _ => 敌军, i => i == 2 ? 8 : i is 1 or 3 ? 4 : 7);
        foreach (var tile in M_BattleTile.FindEntities(tile => tile.f_ground_type == ground))
            if (tile.f_tile_type is BattleGroundTileType.主城 or BattleGroundTileType.支城)
                field.AddWall($"{tile.f_tile_type}", 800, (tile.f_x, tile.f_y));
        return field.Point;
    }

    /// <summary>Opens the scene, and waits for the player's first move.</summary>
    public static Driver Enter(M_S_MapPoint field, BattleShengLiTiaoJian victory = 攻陷)
    {
        GameApp.Furnish(Stage.Current);
        SideTrip.Battle(field, 15, [victory], _ => { });
        var player = new Driver();
        player.Advance(1.2f);
        return player;
    }

    /// <summary>Declares a siege of the player's home city, or by it, whatever the factions think of each other.</summary>
    public static M_S_Battle? DeclareSiege(bool attacking)
    {
        if (ZhuJue.City is not { } home) return null;
        bool IsFoe(M_S_City city) => city.HasOwner() && city.f_shili != home.f_shili && city.f_status == CityStatus.平常;
        if (Sieges.OfPlayer() is null && home.Neighbours().Concat(M_S_City.All).FirstOrDefault(IsFoe) is { } foe)
            Sieges.Declare(attacking ? home : foe, attacking ? foe : home);
        return Sieges.OfPlayer();
    }

    /// <summary>A new life in the game scene, with a siege awaiting it at the year end.</summary>
    public static M_S_Battle Siege(Standing standing, bool attacking = true)
    {
        QuickLife.Start();
        HeadStart.Give(standing);
        // A head start may bring a call to court with it.
        using (SideTrip.StandIn(_ => FightResult.Win)) SampleGame.Play();
        foreach (var rolled in M_S_Battle.FindEntities(Sieges.IsOrdinary)) Sieges.CallOff(rolled.f_attack_city!);
        return DeclareSiege(attacking)!;
    }

    static M_S_WuJiang Person(string name) => M_S_WuJiang.Require(name);

    static Driver InSeason(JiJie season, BattleGroundType ground, MapPointType type = MapPointType.历史事件)
    {
        var field = Field(ground, type);
        Option.I.f_jijie = season;
        return Enter(field);
    }

    static Driver Then(this Driver player, params string[] clicks)
    {
        foreach (var caption in clicks)
        {
            player.Advance(0.4f);
            player.Click(caption);
        }
        player.Advance(0.6f);
        return player;
    }

    static Driver Organising()
    {
        var siege = Siege(Standing.Ruler);
        GameWindow.ShowJunDuiBuShuWindow().Init(siege, ZhuJue.City!, ZhuJue.City!.GetWuJiangs());
        return new();
    }

    static Driver FirstArmy()
    {
        var player = Organising().Then("自动编制");
        player.Click(player.All<JunDuiBuShuOption>().First());
        return player;
    }

    [Sample("battle/deploy")]
    static void Deploy() => InSeason(JiJie.春, BattleGroundType.双桥, MapPointType.战场);

    [Sample("battle/move")]
    static void Move() => InSeason(JiJie.秋, BattleGroundType.单桥).Then("B_2_1");

    [Sample("battle/target")]
    static void Target() => InSeason(JiJie.夏, BattleGroundType.平原).Then("B_3_2", "B_3_3");

    [Sample("battle/strike", Seconds = 0.3f)]
    static void Strike() => InSeason(JiJie.冬, BattleGroundType.水战).Then("B_3_2", "B_3_2").Click("B_3_4");

    [Sample("battle/banner", Seconds = 0.5f)]
    static void Banner() => InSeason(JiJie.秋, BattleGroundType.野平原).Click("结束回合");

    [Sample("battle/defence")]
    static void Defence()
    {
        GameAutoBattle.CreateZhanChang(Siege(Standing.Governor, attacking: false));
        Enter(Sieges.OfPlayer()!.f_mappoint!, 坚守);
    }

    [Sample("battle/outcome")]
    static void Outcome()
    {
        var field = Field(BattleGroundType.野平原);
        foreach (var row in field.Armies(敌军)) row.f_shiqi = 10;
        Enter(field, 全歼).Then("跳过").Advance(1);
    }

    [Sample("battle/outcome-lost")]
    static void Defeat() => InSeason(JiJie.夏, BattleGroundType.平原).Then("跳过").Advance(1);

    [Sample("battle/army")]
    static void ArmyWindow() => InSeason(JiJie.夏, BattleGroundType.平原).Then("B_3_2", "详情");

    [Sample("battle/formation")]
    static void Formation() => InSeason(JiJie.夏, BattleGroundType.平原, MapPointType.战场).Then("B_3_2");

    [Sample("battle/siege-pending")]
    static void Pending()
    {
        Siege(Standing.Officer);
        GameWindow.ShowZhanDouInfoWindow();
    }

    [Sample("battle/siege-sides")]
    static void Sides()
    {
        var field = GameAutoBattle.CreateZhanChang(Siege(Standing.Officer));
        GameWindow.ShowZhanDouBuShuWindow().init(field);
    }

    [Sample("battle/siege-challenge")]
    static void Challenge()
    {
        Sides();
        new Driver().Then("出战").Advance(3);
    }

    [Sample("battle/siege-champion")]
    static void Champion()
    {
        Siege(Standing.Ruler);
        var chooser = GameWindow.ShowZhiShiWuJiangSelectWindow();
        chooser.ShowOpponent(Person("吕布"), isDanTiao: true);
        chooser.init(ZhuJue.City!.GetWuJiangs(), isDanTiao: true, _ => { });
    }

    [Sample("battle/organise-empty")]
    static void Empty() => Organising();

    [Sample("battle/organise")]
    static void Organised() => Organising().Then("自动编制");

    [Sample("battle/organise-army")]
    static void OneArmy() => FirstArmy().Then();

    [Sample("battle/organise-generals")]
    static void Generals() => FirstArmy().Then("更换武将");

    [Sample("battle/organise-units")]
    static void Units() => FirstArmy().Then("调配部曲");

    [Sample("battle/organise-quantity")]
    static void Quantity()
    {
        var player = FirstArmy().Then("调配部曲");
        player.Click(player.All<JunDuiBuQuOption>().First(unit => Driver.CaptionOf(unit).Contains('城')));
        player.Then("退回 →");
    }

    [Sample("battle/organise-formation")]
    static void Formations() => FirstArmy().Then("更换阵形");
}
