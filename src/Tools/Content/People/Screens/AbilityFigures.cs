namespace Fenggu.Tools;

/// <summary>One rating of a historical person as a heading, and its six sub-abilities below.</summary>
sealed class AbilityFigures : Section
{
    readonly MissionAttr kind;
    readonly Text rating = new("", Theme.Large, Theme.Vermilion) { Wrap = false };
    readonly Dictionary<M_G_Attribute, Field> subs;

    public AbilityFigures(MissionAttr kind, int columns = 2) : base($"{kind}")
    {
        this.kind = kind;
        subs = M_G_Attribute.Subs(kind).ToDictionary(sub => sub, sub => new Field(sub.f_showname, ""));
        Head.Add(rating);
        var grid = Add(new Grid(columns, 8));
        foreach (var field in subs.Values) grid.Add(field);
    }

    public void Show(M_G_WuJiang person, M_G_NengLi abilities)
    {
        rating.Value = $"{M_G_Attribute.Main(kind).In(person)}";
        foreach (var (sub, field) in subs) field.Value = $"{sub.In(abilities)}";
    }
}
