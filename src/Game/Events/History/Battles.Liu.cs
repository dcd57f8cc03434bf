namespace Fenggu.Game;

// The battles that the player fights for the house of 刘备.
public sealed class LSE_02_ChiBi_Liu() : BattleEvent("赤壁之战_刘", winRow: Ends, lossRow: Ends)
{
    public override BattleOrder LineUp => new(BattleGroundType.野水战, BattleShengLiTiaoJian.全歼, PlayerAttacks: false)
    {
        Enemies =
        [
            new("曹操", 20000, "骑兵", 2, 8, Morale: 0, Burns: true), new("于禁", 20000, "骑兵", 0, 8, Morale: 0, Burns: true),
            new("毛玠", 20000, "骑兵", 1, 8, Morale: 0, Burns: true), new("程昱", 20000, "骑兵", 3, 8, Morale: 0, Burns: true),
            new("曹仁", 20000, "骑兵", 4, 8, Morale: 0, Burns: true),
        ],
        Friends =
        [
            new("黄盖", 6000, "弓兵", 2, 7), new("程普", 6000, "弓兵", 0, 4), new("周瑜", 6000, "弓兵", 1, 4),
            new("鲁肃", 6000, "弓兵", 3, 4),
        ],
        Player = new("ZhuJue", 6400, "弓兵", 4, 4),
    };
}

public sealed class LSE_03_NanJun_Liu() : BattleEvent("南郡之战_刘", winRow: 9, lossRow: 9)
{
    public override BattleOrder LineUp => new(BattleGroundType.单桥, BattleShengLiTiaoJian.攻陷, PlayerAttacks: true)
    {
        Enemies =
        [
            new("曹仁", 5000, "骑兵", 2, 3), new("陈矫", 500, "骑兵", 2, 8), new("牛金", 3000, "骑兵", 2, 2),
            new("曹洪", 3000, "骑兵", 1, 3), new("曹纯", 3000, "骑兵", 3, 3),
        ],
        Walls = [new("主城", 400, 2, 8)],
        Friends =
        [
            new("周瑜", 12000, "骑兵", 2, 1), new("程普", 10000, "骑兵", 1, 2), new("甘宁", 8000, "骑兵", 3, 2),
            new("赵云", 5000, "骑兵", 1, 8),
        ],
        Player = new("ZhuJue", 9000, "步兵", 2, 4),
    };
}

public sealed class LSE_04_JingNan_Liu() : BattleEvent("平定荆南_刘", winRow: Ends, lossRow: Ends)
{
    public override BattleOrder LineUp => new(BattleGroundType.双桥, BattleShengLiTiaoJian.攻陷, PlayerAttacks: true)
    {
        Enemies =
        [
            new("金旋", 8000, "步兵", 3, 8), new("刘度", 8000, "步兵", 1, 6), new("韩玄", 8000, "步兵", 3, 7),
            new("赵范", 8000, "步兵", 1, 5),
        ],
        Walls = [new("主城", 300, 3, 8), new("支城", 200, 1, 6)],
        Friends =
        [
            new("诸葛亮", 5000, "步兵", 2, 0), new("关羽", 3000, "步兵", 3, 2), new("张飞", 3000, "步兵", 0, 2),
            new("赵云", 3000, "步兵", 1, 2),
        ],
        Player = new("ZhuJue", 3000, "步兵", 4, 2),
    };
}

public sealed class LSE_08_RuShu_Liu() : BattleEvent("刘备入蜀_刘", winRow: 9, lossRow: 10)
{
    public override BattleOrder LineUp => new(BattleGroundType.双桥, BattleShengLiTiaoJian.攻陷, PlayerAttacks: true)
    {
        Enemies =
        [
            new("刘循", 10000, "弓兵", 3, 8), new("张任", 5000, "弓兵", 2, 5), new("刘璝", 5000, "弓兵", 2, 6),
            new("吴懿", 5000, "弓兵", 2, 8), new("邓贤", 5000, "弓兵", 4, 8),
        ],
        Walls = [new("主城", 400, 3, 8)],
        Friends =
        [
            new("刘备", 10000, "步兵", 3, 2), new("庞统", 3000, "步兵", 1, 3), new("魏延", 5000, "步兵", 3, 3),
            new("黄忠", 5000, "弓兵", 4, 4),
        ],
        Player = new("ZhuJue", 5000, "步兵", 0, 3),
    };

    /// <summary>The city alone is no triumph: 庞统 must come through 落凤坡.</summary>
    public override bool IsTriumph(M_S_MapPoint field) =>
        M_S_Army.By_zhanchang(field).Find(army => army.f_wujiang1?.f_name == "庞统") is { } army && army.f_dead < army.f_binngli;
}

public sealed class LSE_09_DingJunShan_Liu() : BattleEvent("定军山之战_刘", winRow: 8, lossRow: 8)
{
    public override BattleOrder LineUp => new(BattleGroundType.野一般, BattleShengLiTiaoJian.全歼, PlayerAttacks: true)
    {
        Enemies =
        [
            new("夏侯渊", 1000, "弓兵", 1, 4), new("张郃", 5000, "步兵", 3, 7), new("夏侯尚", 4000, "骑兵", 2, 8),
            new("曹休", 3000, "弓兵", 4, 6),
        ],
        Friends =
        [
            new("黄忠", 3000, "弓兵", 2, 3), new("法正", 2000, "步兵", 0, 3), new("赵云", 4000, "骑兵", 2, 7),
            new("刘封", 4000, "步兵", 3, 6),
        ],
        Player = new("ZhuJue", 4000, "弓兵", 3, 3),
    };
}

public sealed class LSE_10_FanCheng_Liu() : BattleEvent("樊城之战_刘", winRow: 13, lossRow: 13)
{
    public override BattleOrder LineUp => new(BattleGroundType.野水战, BattleShengLiTiaoJian.全歼, PlayerAttacks: true)
    {
        Enemies = [new("于禁", 20000, "弓兵", 2, 4, Morale: 0), new("庞德", 10000, "弓兵", 2, 6, Morale: 0)],
        Friends = [new("关羽", 15000, "步兵", 2, 1), new("关平", 5000, "步兵", 1, 2), new("周仓", 5000, "步兵", 3, 2)],
        Player = new("ZhuJue", 10000, "弓兵", 2, 2),
    };
}

public sealed class LSE_11_BaiYi_Liu() : BattleEvent("白衣渡江_刘", winRow: 12, lossRow: 13)
{
    public override BattleOrder LineUp => new(BattleGroundType.要塞2, BattleShengLiTiaoJian.坚守, PlayerAttacks: false)
    {
        Rounds = 15,
        FriendsSide = ArmyType.自军,
        Enemies =
        [
            new("吕蒙", 6000, "弓兵", 2, 1), new("潘璋", 3000, "骑兵", 3, 5), new("朱然", 3000, "弓兵", 0, 7),
            new("诸葛瑾", 5000, "弓兵", 1, 1), new("陆逊", 3000, "弓兵", 3, 1),
        ],
        Walls = [new("主城", 500, 3, 8)],
        Friends =
        [
            new("关羽", 3500, "步兵", 2, 5), new("关平", 2500, "步兵", 2, 6), new("周仓", 1000, "步兵", 3, 8),
            new("王甫", 1000, "弓兵", 3, 7),
        ],
        Player = new("ZhuJue", 2500, "骑兵", 2, 4),
    };
}

public sealed class LSE_17_QiQinQiZong_Liu() : BattleEvent("七擒七纵_刘", winRow: 9, lossRow: 9)
{
    public override BattleOrder LineUp => new(BattleGroundType.野密林, BattleShengLiTiaoJian.全歼, PlayerAttacks: true)
    {
        Enemies =
        [
            new("孟获", 20000, "南蛮兵", 2, 8), new("祝融", 15000, "南蛮兵", 1, 8), new("孟优", 10000, "南蛮兵", 3, 8),
            new("带来洞主", 10000, "南蛮兵", 3, 7), new("兀突骨", 15000, "藤甲兵", 1, 7),
        ],
        Friends =
        [
            new("诸葛亮", 20000, "弓兵", 2, 0), new("魏延", 15000, "步兵", 1, 1), new("赵云", 15000, "骑兵", 3, 1),
            new("王平", 12000, "弓兵", 1, 2),
        ],
        Player = new("ZhuJue", 15000, "弓兵", 3, 2),
    };
}

public sealed class LSE_74_LvBuBaiWang_Liu() : BattleEvent("吕布败亡_刘", winRow: 10, lossRow: 10)
{
    public override BattleOrder LineUp => new(BattleGroundType.平原, BattleShengLiTiaoJian.坚守, PlayerAttacks: false)
    {
        Enemies =
        [
            new("吕布", 10000, "骑兵", 1, 5, Morale: 0), new("陈宫", 6000, "弓兵", 2, 5, Morale: 0),
            new("张辽", 5000, "骑兵", 1, 6, Morale: 0), new("高顺", 6000, "步兵", 2, 6, Morale: 0),
            new("臧霸", 5000, "骑兵", 3, 6, Morale: 0),
        ],
        Walls = [new("主城", 500, 2, 8)],
        Friends =
        [
            new("刘备", 10000, "步兵", 2, 8), new("关羽", 3000, "步兵", 1, 8), new("夏侯惇", 10000, "骑兵", 3, 2),
            new("曹操", 20000, "步兵", 2, 2),
        ],
        Player = new("ZhuJue", 5000, "弓兵", 3, 8),
    };
}
