namespace Fenggu.Game;

/// <summary>Chooses persons from a sortable list.</summary>
public class PersonChooserWindow : ChooserWindow<M_S_WuJiang>
{
    public PersonChooserWindow() : base(Wide, Tall) => Body.Add(List);

    public WuJiangScrollView List { get; } = new();

    /// <param name="columns">Names from <see cref="WuJiangScrollView"/>.</param>
    public void Ask(List<M_S_WuJiang> persons, IEnumerable<string> columns, Action<IReadOnlyList<M_S_WuJiang>> chosen, int most = 1)
    {
        Begin(persons, most, chosen);
        List.Init(persons, (index, person, row) => row.init(person, index, Pick));
        List.AddItems(columns);
        List.ShowScrollView();
    }

    protected override void Mark(M_S_WuJiang thing, bool isPicked) => thing.f_isselected = isPicked;
}
