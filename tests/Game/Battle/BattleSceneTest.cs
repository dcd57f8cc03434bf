using static Fenggu.Game.ArmyType;

namespace Fenggu.Game.Tests;

/// <summary>A battle on its screen: two armies of the player's against one, which stands within a march and a blow.</summary>
public abstract class BattleSceneTest : FieldTest
{
    protected Driver User { get; set; } = null!;

    protected static BattleManager Scene => BattleManager.instance!;

    protected void Enter(MapPointType kind = MapPointType.历史事件)
    {
        Field(kind: kind);
        Put(自军, 2, 1);
        Put(自军, 1, 0);
        Put(敌军, 2, 4);
        User = BattleSamples.Enter(Field().Point, BattleShengLiTiaoJian.全歼);
    }

    protected void Click(params string[] captions)
    {
        foreach (var caption in captions)
        {
            User.Click(caption);
            User.Advance(0.3f);
        }
    }
}
