namespace Fenggu.Game;

/// <summary>The ware that was clicked last, described in full; until then a word on what to do.</summary>
public sealed class WareDetail : Well
{
    readonly Text hint = new("", Theme.Body, Theme.Faded) { Grow = 1, Align = Align.Center, VerticalAlign = Align.Center };
    readonly ItemIcon icon = new(168);
    readonly Text name = new("", Theme.Large) { Wrap = false, ShrinkToFit = true, LineSpacing = 1.3f };
    readonly Text kind = new("", Theme.Small, Theme.Faded) { Wrap = false, LineSpacing = 1.3f };
    readonly Text price = new("", Theme.Body, Theme.Oxblood) { Wrap = false, LineSpacing = 1.3f };
    readonly Text stats = new("", 38, Theme.Oxblood) { Wrap = false, ShrinkToFit = true };
    readonly Text effects = new("", 36, Theme.Jade);
    readonly Text description = new("", 36) { Grow = 1, ShrinkToFit = true };
    readonly VBox facts;

    public WareDetail()
    {
        Width = 680;
        Padding = 36;
        var head = new HBox(Theme.Gap) { icon, new VBox { name, kind, price }.Grown() };
        facts = new VBox(16) { Grow = 1, Active = false, Children = { head, new Divider(), stats, effects, description } };
        Add(hint, facts);
    }

    public string Hint { get => hint.Value; set => hint.Value = value; }

    public void Show(Ware ware)
    {
        hint.Active = false;
        facts.Active = true;
        icon.Show(ware.Model);
        name.Value = ware.Name.DarkRareColorText(ware.Rare);
        kind.Value = ware.Kind;
        price.Value = $"{ware.Price}金";
        stats.Value = ware.Stats;
        stats.Active = ware.Stats != "";
        effects.Value = ware.Effects;
        effects.Active = ware.Effects != "";
        description.Value = ware.Description;
    }
}
