namespace Fenggu.Game;

/// <summary>What an event's result changes.</summary>
public enum GameEventResultType
{
    武将死亡, 势力灭亡, 城市势力, 武将势力, 城市兵力减少, 城市士气减少, 国号, 势力关系,
    势力投降, 替换君主, 武将城市, 主角贡献, 建立势力, 城市废墟, 变更据点,
}
