namespace Fenggu.Game;

/// <summary>A title and a text on a scroll. An illness that has just begun is spoken of before the game goes on.</summary>
sealed class ScrollBanner(string title, string text)
    : ResultScroll(title, new Text(text, 44) { Align = Align.Center, LineSpacing = 1.6f, MinHeight = 200 })
{
    protected override void GoOn()
    {
        if (Option.Exists) Readiness.AnnounceIllness(Then);
        else base.GoOn();
    }
}
