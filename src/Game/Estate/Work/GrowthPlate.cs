namespace Fenggu.Game;

/// <summary>A rating on lacquer, whose experience runs up, and over into new points.</summary>
public sealed class GrowthPlate : VBox
{
    public const float Seconds = 1.5f;

    readonly RatingGain gain;
    readonly Text figure = new("", 60, Theme.Cream) { Wrap = false, Grow = 1, Align = Align.End };
    readonly ProgressBar bar = Lacquer.Bar(Theme.Gold, 24);

    public GrowthPlate(RatingGain gain) : base(gap: 14)
    {
        this.gain = gain;
        Add(new Lacquer(14) { new HBox { Lacquer.Caption($"{gain.Kind}", 60), figure }, bar }.Padded((48, 32, 48, 44)),
            new Text($"{gain.Kind}经验增加了{$"<b>{gain.Experience}</b>".Colored(Ink.Name)}。") { Align = Align.Center });
        Show(0);
    }

    public static string Rise(int before, int after, string color) =>
        after == before ? $"{before}" : $"{before} <size=36>>></size> <color={color}>{after}</color>";

    protected override void OnStart() => Animate(0, gain.Experience, Seconds, now => Show(Mathf.RoundToInt(now)));

    void Show(int experience)
    {
        bar.Value = (gain.ExperienceBefore + experience) % RatingGain.PerPoint / (float)RatingGain.PerPoint;
        figure.Value = Rise(gain.Before, gain.RatingWith(experience), "#72FF60");
    }
}
