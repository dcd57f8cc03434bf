namespace Fenggu.Game;

/// <summary>The scenes: the game, the title, and the side scenes of battle, duel, debate and the court meeting.</summary>
public enum Scenes { MainTest, TestStart, BattleTest, DanTiaoTest, SheZhanTest, HuiYi }
