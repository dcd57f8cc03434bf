namespace Fenggu.Game;

/// <summary>Who has the better of the debate: what is left of one side's arguments against the other's.</summary>
sealed class DebateScales : HBox
{
    readonly ProgressBar balance = new(0.5f)
    {
        Grow = 1, Height = 34,
        Fill = new Surface(Sides.ColorOf(isPlayer: true), 6),
        Track = new Surface(Sides.ColorOf(isPlayer: false), 6, Theme.Gold),
    };

    public DebateScales(M_S_WuJiang champion, M_S_WuJiang opponent) : base(gap: 36)
    {
        Background = Art.DarkPanel;
        Add(Sides.Brush(champion.FullName(), 64), balance, Sides.Brush(opponent.FullName(), 64));
        this.Sized(width: 1700).Padded((56, 30)).At(Sides.Middle, 24, Anchor.Top);
    }

    public void Weigh(List<SheZhanLunDian> arguments)
    {
        balance.StopTweens();
        float ours = arguments.Where(argument => argument.isPlayer).Sum(argument => argument.hp);
        balance.FillTo(ours / arguments.Sum(argument => argument.hp), 0.4f);
    }
}
