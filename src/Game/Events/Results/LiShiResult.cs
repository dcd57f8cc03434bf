namespace Fenggu.Game;

/// <summary>历史: what an event of this year has changed, line by line.</summary>
sealed class LiShiResult(List<string> results) : ResultScroll($"{Option.I.f_nian} 年", new VBox { results.Select(Line) })
{
    static Text Line(string text, int index) =>
        new(text, 44) { Padding = (32, 12), Background = index % 2 == 1 ? Theme.Stripe : Color.Clear };
}
