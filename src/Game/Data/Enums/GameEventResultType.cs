namespace Fenggu.Game;

/// <summary>What an event's result changes.</summary>
public enum GameEventResultType
{
    武将死亡 = 0, 势力灭亡 = 1, 城市势力 = 2, 武将势力 = 3, 城市兵力减少 = 4, 城市士气减少 = 5, 国号 = 6, 势力关系 = 7, 势力投降 = 8,
    替换君主 = 9, 武将城市 = 10, 主角贡献 = 11, 建立势力 = 12, 城市废墟 = 13, 变更据点 = 14,
}
