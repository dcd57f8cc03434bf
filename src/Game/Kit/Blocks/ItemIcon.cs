namespace Fenggu.Game;

/// <summary>An item or a material on the tile of its grade, with a count in the corner.</summary>
public sealed class ItemIcon : Stack
{
    const float TintStrength = 0.6f;

    readonly Text count = new("", Theme.Small, Theme.Cream)
    {
        Anchor = Anchor.BottomRight, Outline = Theme.Ebony, Wrap = false, ShrinkToFit = true, Margin = (12, 2),
    };

    public ItemIcon(float size = 144)
    {
        (Width, Height) = (size, size);
        Add(Tile, Icon.With(icon => icon.Margin = size * 0.06f), count);
    }

    public Picture Tile { get; } = new();

    public Picture Icon { get; } = new();

    public ItemIcon Show(string icon, Rare rare, Color? tint = null, int? quantity = null)
    {
        // At full strength a tint drowns the painting's own colours.
        Icon.Tint = Color.Lerp(Color.White, tint ?? Color.White, TintStrength);
        Tile.Path = rare.RareSprite();
        Icon.Path = icon;
        count.Value = $"{quantity}";
        return this;
    }

    public ItemIcon Show(M_G_BaoWu kind, int? quantity = null) => Show(kind.IconSprite(), kind.f_rare, kind.IconColor(), quantity);

    public ItemIcon Show(M_G_CaiLiao material, int? quantity = null) => Show(material.IconSprite(), material.f_rare, quantity: quantity);
}
