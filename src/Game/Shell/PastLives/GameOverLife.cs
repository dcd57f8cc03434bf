namespace Fenggu.Game;

/// <summary>Lets a chronicle roll slowly by, until its end or until the reader scrolls it himself.</summary>
public sealed class GameOverLife(ScrollView chronicle)
{
    const float UnitsPerSecond = 100;

    Job? rolling;

    public void Roll()
    {
        var began = Stage.Current.Time;
        var rolledTo = 0f;
        rolling?.Stop();
        rolling = chronicle.EveryFrame(() =>
        {
            if (chronicle.Size == default) return;
            var due = (float)(Stage.Current.Time - began) * UnitsPerSecond;
            if (chronicle.IsGliding || chronicle.Offset != rolledTo || rolledTo >= chronicle.MaxOffset) rolling!.Stop();
            else
            {
                rolledTo = Math.Min(due, chronicle.MaxOffset);
                chronicle.Offset = rolledTo;
            }
        });
    }
}
