namespace Fenggu.Game;

/// <summary>What an event's condition tests.</summary>
public enum GameEventTiaoJianType
{
    时间, 主角势力, 城市势力, 武将势力, 回合数, 前置事件, 势力状态, 武将状态,
    亲密武将, 主角资金, 府邸设施等级, 主角职业, 主角身份, 主角官阶, 其他,
}
