namespace Fenggu.Game;

/// <summary>The first picture of a contest: both stand large on their colours, with its name between them.</summary>
sealed class FaceOff : Stack
{
    const float Top = 300, Bottom = 1200, Slant = 130, SlideSeconds = 0.5f;

    public FaceOff(M_S_WuJiang champion, M_S_WuJiang opponent, string title)
    {
        Present(champion, isPlayer: true);
        Present(opponent, isPlayer: false);
        var name = Add(Sides.Brush(title, 250, Theme.Gold).At(Sides.Middle, (Top + Bottom) / 2, Anchor.Center));
        name.Vertical = true;
        name.Opacity = 0;
        name.FadeTo(1, 0.2f).Delayed(0.25f);
    }

    protected override void Draw(ICanvas canvas)
    {
        canvas.DrawBox(Stage.Canvas with { Height = Top }, Theme.Veil);
        canvas.DrawBox(Stage.Canvas with { Y = Bottom, Height = Stage.Canvas.Height - Bottom }, Theme.Veil);
        Vector2 above = new(Sides.Middle + Slant, Top), below = new(Sides.Middle - Slant, Bottom);
        foreach (var isPlayer in new[] { true, false })
        {
            var edge = Sides.X(isPlayer, Sides.Middle);
            canvas.DrawPolygon([new(edge, Top), above, below, new(edge, Bottom)], Color.Lerp(Sides.ColorOf(isPlayer), Theme.Ebony, 0.3f));
        }
        canvas.DrawLine([above, below], Theme.Gold, 5);
        canvas.DrawLine([new(0, Top), new(Stage.Canvas.Width, Top)], Theme.Gold, 6);
    }

    protected override void DrawOverChildren(ICanvas canvas) =>
        canvas.DrawLine([new(0, Bottom), new(Stage.Canvas.Width, Bottom)], Theme.Gold, 8);

    void Present(M_S_WuJiang person, bool isPlayer)
    {
        var figure = Add(new Picture(person.BanShen(facesLeft: !isPlayer), 850, 1020));
        figure.At(Sides.X(isPlayer, 1700), Bottom, Anchor.Bottom).MoveTo(new(Sides.X(isPlayer, 620), Bottom), SlideSeconds);
        Add(Sides.Brush(person.FullName(), 130).At(Sides.X(isPlayer, 1150), (Top + Bottom) / 2, Anchor.Center)).Vertical = true;
    }
}
