namespace Fenggu.Game;

/// <summary>旗: a faction's banner with its word, hanging from a crossbar.</summary>
public sealed class Banner : Stack
{
    const float Bar = 8;

    readonly Color colour;

    public Banner(string word, Color colour, float width)
    {
        this.colour = colour;
        (Width, Height) = (width, width * 1.3f);
        Add(new Text(word, width * (word.Length > 1 ? 0.42f : 0.62f), colour.Luminance > 0.5f ? Color.Black : Color.White)
        {
            Face = FontFace.Brush, Vertical = true, Wrap = false, LineSpacing = 1.05f, Anchor = Anchor.Center,
        });
    }

    /// <summary>It bears the name of the state, or else the first character of the ruler's.</summary>
    public static Banner Of(M_S_ShiLi faction, float width) => new(faction.Mark(), faction.Pigment(), width);

    protected override void Draw(ICanvas canvas)
    {
        var cloth = new Rect(Size.X * 0.06f, Bar, Size.X * 0.88f, Size.Y - Bar);
        canvas.DrawBox(cloth, colour, 3, Theme.Ebony, 2);
        canvas.DrawBox(cloth.Inset(Size.X * 0.06f), Color.Clear, 2, Theme.Gold, 2);
        canvas.DrawBox(new(0, 0, Size.X, Bar), Theme.Ochre, Bar / 2);
    }
}
