namespace Fenggu.Game;

/// <summary>资质: the grades of the chosen role's sub-abilities, and the formations it knows.</summary>
public sealed class AttributeWindow() : Window(Wide)
{
    public void init()
    {
        var role = StartGameInfo.Info.jueSe!;
        var ranges = Roles.Ranges(role);
        Title = $"{role.f_showname}的资质";
        var table = new SubAbilityTable(ability => AbilityFigure.OfRange(ranges.Get<List<int>>(ability.f_dbname)), badge => badge.Init(ranges));
        Body.Add(table.Sized(height: 800));
    }
}
