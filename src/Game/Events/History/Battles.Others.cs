namespace Fenggu.Game;

// The battles that the player fights for 袁绍 or the house of 孙.
public sealed class LSE_39_BaiYi_Sun() : BattleEvent("白衣渡江_孙", winRow: 10, lossRow: 10)
{
    public override BattleOrder LineUp => new(BattleGroundType.要塞2, BattleShengLiTiaoJian.全歼, PlayerAttacks: true)
    {
        Enemies =
        [
            new("关羽", 3500, "步兵", 2, 5), new("关平", 2500, "步兵", 2, 6), new("周仓", 2500, "步兵", 3, 8),
            new("王甫", 2000, "弓兵", 3, 7), new("赵累", 2000, "弓兵", 2, 4),
        ],
        Walls = [new("主城", 400, 3, 8)],
        Friends =
        [
            new("孙权", 10000, "弓兵", 2, 1), new("潘璋", 5000, "步兵", 3, 5), new("朱然", 5000, "步兵", 0, 7),
            new("吕蒙", 8000, "步兵", 1, 1),
        ],
        Player = new("ZhuJue", 8000, "步兵", 2, 2),
    };
}

public sealed class LSE_43_YiLing_Sun() : BattleEvent("夷陵之战_孙", winRow: 11, lossRow: 11)
{
    public override BattleOrder LineUp => new(BattleGroundType.双桥, BattleShengLiTiaoJian.全歼, PlayerAttacks: false)
    {
        Enemies =
        [
            new("刘备", 20000, "步兵", 2, 2, Morale: 0, Burns: true), new("冯习", 10000, "步兵", 1, 3, Morale: 0, Burns: true),
            new("马良", 10000, "步兵", 3, 2, Morale: 0, Burns: true), new("吴班", 10000, "步兵", 4, 2, Morale: 0, Burns: true),
            new("黄权", 10000, "弓兵", 0, 5, Morale: 50),
        ],
        Walls = [new("主城", 400, 3, 8), new("支城", 300, 1, 6)],
        Friends =
        [
            new("陆逊", 10000, "弓兵", 3, 8), new("朱然", 5000, "弓兵", 1, 6), new("徐盛", 5000, "弓兵", 3, 4),
            new("丁奉", 5000, "步兵", 4, 4),
        ],
        Player = new("ZhuJue", 5000, "弓兵", 1, 5),
    };
}

public sealed class LSE_54_JieQiao_Yuan() : BattleEvent("界桥之战_袁", winRow: 7, lossRow: 7)
{
    public override BattleOrder LineUp => new(BattleGroundType.野一般, BattleShengLiTiaoJian.全歼, PlayerAttacks: false)
    {
        Enemies =
        [
            new("公孙瓒", 10000, "步兵", 2, 6), new("严纲", 10000, "步兵", 2, 5), new("田楷", 10000, "步兵", 2, 7),
            new("公孙范", 5000, "白马义从", 1, 6), new("邹丹", 5000, "白马义从", 3, 6),
        ],
        Friends =
        [
            new("袁绍", 15000, "大戟士", 2, 1), new("麴义", 5000, "连弩兵", 2, 3), new("颜良", 10000, "大戟士", 1, 1),
            new("文丑", 10000, "大戟士", 3, 1),
        ],
        Player = new("ZhuJue", 5000, "大戟士", 2, 2),
    };
}

public sealed class LSE_69_SunCeChuZheng_Sun() : BattleEvent("孙策出征_孙", winRow: 10, lossRow: 10)
{
    public override BattleOrder LineUp => new(BattleGroundType.双桥, BattleShengLiTiaoJian.攻陷, PlayerAttacks: true)
    {
        Enemies =
        [
            new("刘繇", 8000, "弓兵", 3, 8), new("严白虎", 8000, "步兵", 2, 6), new("王朗", 8000, "弓兵", 1, 6),
            new("笮融", 6000, "步兵", 2, 8), new("太史慈", 5000, "骑兵", 3, 3),
        ],
        Walls = [new("主城", 300, 3, 8), new("支城", 200, 1, 6)],
        Friends =
        [
            new("孙策", 10000, "步兵", 3, 1), new("周瑜", 10000, "弓兵", 2, 1), new("程普", 5000, "步兵", 3, 4),
            new("黄盖", 5000, "步兵", 3, 2),
        ],
        Player = new("ZhuJue", 6000, "步兵", 1, 2),
    };
}
