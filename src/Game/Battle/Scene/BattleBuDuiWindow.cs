namespace Fenggu.Game;

/// <summary>部队: an army as it stands in the battle.</summary>
public sealed class BattleBuDuiWindow() : Window(Wide)
{
    public void init(Army armyObject)
    {
        Title = armyObject.armyName;
        var facts = ArmyFacts.Of(armyObject.Attribute) with
        {
            Formation = armyObject.ZhenXing,
            Soldiers = armyObject.ShiBing,
            Morale = Mathf.RoundToInt(armyObject.ShiQi),
        };
        Body.Add(new ArmySheet(facts, armyObject.WuJiangList, showsQuantities: false));
    }
}
