namespace Fenggu.Tools.Tests;

public sealed class BattlefieldTests
{
    /// <summary>Every ground on which a city is besieged: a strong army takes the city, an equal one doesn't.</summary>
    [Theory]
    [InlineData(BattleGroundType.水战), InlineData(BattleGroundType.单桥), InlineData(BattleGroundType.双桥), InlineData(BattleGroundType.要塞1)]
    [InlineData(BattleGroundType.要塞2), InlineData(BattleGroundType.平原), InlineData(BattleGroundType.密林)]
    public void Three_to_one_often_storms_a_city_and_one_to_one_hardly_ever(BattleGroundType ground)
    {
        const int trials = 30, garrison = 2500;
        Headless.Start(seed: 1);
        QuickLife.Start();
        int Stormed(int besiegers) => Enumerable.Range(0, trials).Count(_ => IsStormed(ground, besiegers, garrison));
        var strong = Stormed(3 * garrison);
        var equal = Stormed(garrison);
        Assert.True(strong > trials / 3 && equal < trials / 10, $"stormed {strong} times by three to one, {equal} times by one to one");
    }

    static bool IsStormed(BattleGroundType ground, int besiegers, int garrison)
    {
        var field = TempField.Open("攻城", ground);
        var cells = M_BattleTile.FindEntities(cell => cell.f_ground_type == ground && cell.f_tile_type != BattleGroundTileType.障碍);
        var walls = cells.FindAll(cell => cell.f_tile_type is BattleGroundTileType.主城 or BattleGroundTileType.支城);
        var posts = cells.FindAll(cell => walls.Exists(wall => BattleCell.Of(wall).GetDistance(BattleCell.Of(cell)) < 2));
        foreach (var wall in walls) field.AddWall($"{wall.f_tile_type}", 800, (wall.f_x, wall.f_y));
        for (var column = 0; column < BattleCell.Columns; column++)
        {
            Deploy(field, ArmyType.自军, besiegers, RandomA.One(cells.FindAll(cell => cell.f_x == column && cell.f_y <= 2)));
            Deploy(field, ArmyType.敌军, garrison, RandomA.Take(posts));
        }
        var result = FieldBattle.FightOut(field.Point, 15, [BattleShengLiTiaoJian.攻陷]);
        TempField.Remove(field.Point);
        return result == FightResult.Win;
    }

    static void Deploy(TempField field, ArmyType side, int soldiers, M_BattleTile cell)
    {
        var general = RandomA.One(M_S_WuJiang.FindEntities(person => person.IsGeneralInPlay() && person.f_r_junshi > 60));
        field.AddArmy(side, side == ArmyType.自军, general, BattleEvent.RandomZhenXing(general),
            M_G_BingZhong.Basic((BingZhongType)RandomA.Range(0, 3))!, soldiers, (cell.f_x, cell.f_y));
    }
}
