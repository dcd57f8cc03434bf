namespace Fenggu.Game;

// The battles that the player fights for the house of 曹操.
public sealed class LSE_29_TongGuan_Cao() : BattleEvent("潼关之战_曹", winRow: 12, lossRow: 12)
{
    public override BattleOrder LineUp => new(BattleGroundType.野一般, BattleShengLiTiaoJian.全歼, PlayerAttacks: true)
    {
        Enemies = [new("马超", 10000, "西凉骑兵", 2, 4), new("马岱", 6000, "西凉骑兵", 1, 5), new("庞德", 6000, "西凉骑兵", 3, 5)],
        Friends =
        [
            new("曹操", 15000, "步兵", 2, 1), new("许褚", 10000, "步兵", 2, 2), new("徐晃", 10000, "骑兵", 0, 4),
            new("曹洪", 10000, "骑兵", 4, 4),
        ],
        Player = new("ZhuJue", 10000, "步兵", 2, 7),
    };
}

public sealed class LSE_32_HeFei_Cao() : BattleEvent("合肥之战_曹", winRow: 10, lossRow: 10)
{
    public override BattleOrder LineUp => new(BattleGroundType.单桥, BattleShengLiTiaoJian.全歼, PlayerAttacks: false)
    {
        Enemies =
        [
            new("孙权", 10000, "弓兵", 2, 4, Morale: 0), new("陈武", 3000, "弓兵", 1, 4, Morale: 0),
            new("徐盛", 3000, "弓兵", 3, 4, Morale: 0), new("凌统", 300, "弓兵", 2, 5, Morale: 0),
            new("蒋钦", 3000, "弓兵", 2, 1, Morale: 0),
        ],
        Walls = [new("主城", 400, 2, 8), new("支城", 300, 2, 6)],
        Friends = [new("张辽", 800, "虎豹骑", 2, 6), new("乐进", 3000, "青州兵", 2, 8), new("李典", 3000, "青州兵", 2, 3)],
        Player = new("ZhuJue", 5000, "虎豹骑", 1, 5),
    };
}

public sealed class LSE_48_JieTing_Cao() : BattleEvent("街亭之战_曹", winRow: 11, lossRow: 11)
{
    public override BattleOrder LineUp => new(BattleGroundType.要塞2, BattleShengLiTiaoJian.攻陷, PlayerAttacks: true)
    {
        Enemies = [new("马谡", 10000, "弓兵", 2, 5), new("王平", 5000, "弓兵", 3, 8)],
        Walls = [new("主城", 300, 2, 5), new("支城", 150, 3, 8)],
        Friends =
        [
            new("张郃", 8000, "骑兵", 2, 1), new("申仪", 3000, "步兵", 1, 3), new("申耽", 3000, "步兵", 2, 3),
            new("郭淮", 5000, "骑兵", 3, 6),
        ],
        Player = new("ZhuJue", 7000, "步兵", 1, 7),
    };
}

public sealed class LSE_73_LvBuBaiWang_Cao() : BattleEvent("吕布败亡_曹", winRow: 10, lossRow: 10)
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
            new("刘备", 10000, "步兵", 2, 8), new("关羽", 3000, "步兵", 1, 8), new("张飞", 3000, "步兵", 3, 8),
            new("曹操", 20000, "步兵", 2, 2),
        ],
        Player = new("ZhuJue", 10000, "弓兵", 3, 2),
    };
}

public sealed class LSE_86_GuanDu_Cao() : BattleEvent("官渡之战_曹", winRow: 13, lossRow: 13)
{
    public override BattleOrder LineUp => new(BattleGroundType.双桥, BattleShengLiTiaoJian.全歼, PlayerAttacks: false)
    {
        Enemies =
        [
            new("袁绍", 20000, "步兵", 3, 8), new("淳于琼", 20000, "步兵", 1, 6), new("张郃", 5000, "骑兵", 3, 4),
            new("高览", 5000, "骑兵", 4, 4), new("吕威璜", 10000, "步兵", 2, 8),
        ],
        Friends =
        [
            new("曹操", 10000, "步兵", 1, 5), new("夏侯惇", 5000, "骑兵", 2, 1), new("曹仁", 5000, "步兵", 2, 2),
            new("曹洪", 5000, "骑兵", 3, 1),
        ],
        Player = new("ZhuJue", 7000, "弓兵", 0, 5),
    };
}
