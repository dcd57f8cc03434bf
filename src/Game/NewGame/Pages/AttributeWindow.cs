namespace Fenggu.Game;

/// <summary>资质: the grades of the chosen role's sub-abilities, and the formations it knows.</summary>
[Help("武将")]
public sealed class AttributeWindow() : Window(Wide)
{
    public void init()
    {
        var role = StartGameInfo.Info.jueSe!;
        var ranges = Roles.Ranges(role);
        Title = $"{role.f_showname}的资质";
        AbilityFigure Grade(M_G_Attribute ability) => AbilityFigure.OfRange(ranges.Get<List<int>>(ability.f_dbname));
        Body.Add(new SubAbilityTable(Grade, badge => badge.Init(ranges)).Sized(height: 800));
    }
}
