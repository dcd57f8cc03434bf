namespace Fenggu.Game;

/// <summary>卷轴: a scroll that unrolls from its middle to show what lies on it.</summary>
public sealed class HandScroll : Stack
{
    const float RollerWidth = 56, Overhang = 34;

    readonly float fullWidth;
    readonly Node left = Roller(), right = Roller();
    readonly Stack sheet = new() { Anchor = Anchor.Center, Width = 0, Background = Art.ScrollSheet, Clip = true };

    public HandScroll(float width, Node content)
    {
        fullWidth = width;
        Anchor = Anchor.Center;
        Width = width + 2 * RollerWidth;
        content.Width = width - 200;
        content.Anchor = Anchor.Center;
        content.Margin = (0, 60);
        sheet.Margin = (0, Overhang);
        sheet.Add(new Stack { Background = Art.Hills, Anchor = Anchor.Bottom, Width = width, Height = width / 7, Margin = (0, 27) });
        sheet.Add(content);
        Add(sheet, left, right);
        Open(0);
    }

    /// <param name="share">From 0, rolled up, to 1.</param>
    public Tween UnrollTo(float share, float seconds)
    {
        StopTweens();
        return Animate(sheet.Width!.Value / fullWidth, share, seconds, Open);
    }

    static Stack Roller() => new() { Background = Art.Roller, Anchor = Anchor.LeftEdge, Width = RollerWidth };

    void Open(float share)
    {
        var rolled = fullWidth * (1 - share) / 2;
        sheet.Width = fullWidth * share;
        left.Position = new(rolled + 4, 0);
        right.Position = new(fullWidth + RollerWidth - rolled - 4, 0);
    }
}
