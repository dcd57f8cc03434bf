namespace Fenggu.Game;

/// <summary>头像: the player's portrait on the map, in a frame that points down at the rider.</summary>
public sealed class TouXiangSprite : Stack
{
    const float Side = 80, Rim = 6, Tip = 14;

    readonly PortraitFrame touxiang = new(Side - 2 * Rim) { Anchor = Anchor.Center, Picture = { Lingers = true } };

    public TouXiangSprite()
    {
        (Width, Height) = (Side, Side);
        Add(touxiang);
    }

    public void init(M_S_WuJiang player) => touxiang.Path = player.TouXiang();

    protected override void Draw(ICanvas canvas)
    {
        const float middle = Side / 2;
        canvas.DrawPolygon([new(middle - Tip, Side - 2), new(middle + Tip, Side - 2), new(middle, Side + Tip)], Theme.Vermilion);
        canvas.DrawBox(LocalBounds, Theme.Gold, 8, Theme.Vermilion, 4);
    }
}
