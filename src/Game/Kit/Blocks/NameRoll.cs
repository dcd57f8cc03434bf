namespace Fenggu.Game;

/// <summary>Persons by name, one after the other. No name is torn at the end of a line.</summary>
public sealed class NameRoll : WrapBox
{
    const float Leading = 0.125f;

    public NameRoll(List<M_S_WuJiang> persons, float size = Theme.Body) => Add(persons.Select((person, index) =>
        new Text(person.FullName() + (index < persons.Count - 1 ? "、" : ""), size) { Wrap = false, Margin = (0, size * Leading) }));
}
