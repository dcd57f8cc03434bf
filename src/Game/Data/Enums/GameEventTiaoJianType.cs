namespace Fenggu.Game;

/// <summary>What an event's condition tests.</summary>
public enum GameEventTiaoJianType
{
    时间 = 0, 主角势力 = 1, 城市势力 = 2, 武将势力 = 3, 回合数 = 4, 前置事件 = 5, 势力状态 = 6, 武将状态 = 7, 亲密武将 = 8,
    主角资金 = 9, 府邸设施等级 = 10, 主角职业 = 11, 主角身份 = 12, 主角官阶 = 13, 其他 = 14,
}
