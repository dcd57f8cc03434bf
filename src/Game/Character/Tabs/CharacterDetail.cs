namespace Fenggu.Game;

/// <summary>The abilities tab: a person's sub-abilities and formations.</summary>
public sealed class CharacterDetail : Stack
{
    public CharacterDetail(M_S_WuJiang person, bool isChild) => Show(person, isChild);

    public void Show(M_S_WuJiang person, bool isChild)
    {
        DestroyChildren();
        Add(new SubAbilityTable(ability => person.Figure(ability, isChild), formation => formation.Init(person, isChild)));
    }
}
