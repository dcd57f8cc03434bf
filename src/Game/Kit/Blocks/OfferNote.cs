namespace Fenggu.Game;

/// <summary>The small line beneath every offer that speaks of an advert, which says what is true here.</summary>
public sealed class OfferNote : Text
{
    public const string Truth = "此处并无广告，只有一幅画、几句诗。";

    public OfferNote() : base(Truth, Theme.Small, Theme.Faded) => Align = Align.Center;
}
