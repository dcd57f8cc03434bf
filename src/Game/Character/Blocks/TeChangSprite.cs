namespace Fenggu.Game;

/// <summary>特长: a speciality with its description, on the colour of its rarity.</summary>
public sealed class TeChangSprite : HBox
{
    readonly Text Label = Lacquer.Caption("").Sized(width: 190);
    readonly Text Desc = new("", Theme.Small, Theme.Cream) { Grow = 1, LineSpacing = 1.3f };

    public TeChangSprite() : base(gap: 20)
    {
        Padding = (24, 12);
        MinHeight = 116;
        Label.Align = Align.Center;
        Add(Label, Desc);
    }

    public static Color GetColor(TeChangRare rare) => rare switch
    {
        TeChangRare.蓝 => Color.Bytes(20, 47, 64),
        TeChangRare.紫 => Color.Bytes(50, 26, 58),
        TeChangRare.橙 => Color.Bytes(109, 77, 28),
        _ => Color.Bytes(106, 39, 29),
    };

    public TeChangSprite Init(M_G_TeChang? specialty)
    {
        Active = specialty != null;
        if (specialty == null) return this;
        Label.Value = specialty.f_showname;
        Desc.Value = specialty.f_desc;
        Background = Art.Tinted(Art.Chip, GetColor(specialty.f_rare));
        return this;
    }
}
