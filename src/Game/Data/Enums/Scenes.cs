namespace Fenggu.Game;

/// <summary>The scenes: the game, the title, and the side scenes of battle, duel, debate and the court meeting.</summary>
public enum Scenes { MainTest = 0, TestStart = 1, BattleTest = 2, DanTiaoTest = 3, SheZhanTest = 4, HuiYi = 5 }
