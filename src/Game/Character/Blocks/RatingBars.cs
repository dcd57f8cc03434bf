namespace Fenggu.Game;

/// <summary>The five ratings as bars on lacquer.</summary>
public sealed class RatingBars : Lacquer
{
    static readonly Color Steel = Color.Bytes(144, 156, 181);
    readonly Dictionary<MissionAttr, (ProgressBar Bar, Text Figure)> lines = [];

    public RatingBars(float figureWidth = 90)
    {
        foreach (var kind in Enum.GetValues<MissionAttr>())
        {
            var figure = new Text("", Theme.Large) { Wrap = false, MinWidth = figureWidth };
            var emblem = new Picture(M_G_Attribute.Main(kind).IconSprite(), 64, 64);
            lines[kind] = (Bar(Steel), figure);
            Add(new HBox(28) { emblem, Caption($"{kind}"), lines[kind].Bar.Grown(), figure }.Grown());
        }
    }

    public void Show(MissionAttr kind, AbilityFigure rating, Color? barColor = null)
    {
        var (bar, figure) = lines[kind];
        figure.Value = rating.Text;
        figure.Color = rating.Color;
        bar.Value = rating.Amount / AbilityFigure.FullRating;
        bar.Fill = new(barColor ?? Steel, 3);
    }
}
