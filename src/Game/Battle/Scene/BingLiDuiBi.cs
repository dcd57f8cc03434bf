namespace Fenggu.Game;

/// <summary>兵力对比: the soldiers of the player's side against the enemy's.</summary>
public sealed class BingLiDuiBi : HBox
{
    readonly Counter WoFangBingLi, DiFangBingLi;
    readonly ProgressBar bar = new() { Height = 24, Grow = 1, Track = new(Color.Rgb(0xB8402F), 12), Fill = new(Color.Rgb(0x4C9C68), 12) };
    (int Ours, int Theirs) shown;

    public BingLiDuiBi((int Ours, int Theirs) strength) : base(gap: 18)
    {
        shown = strength;
        WoFangBingLi = new(strength.Ours, Theme.Body) { MinWidth = 124, Align = Align.End };
        DiFangBingLi = new(strength.Theirs, Theme.Body) { MinWidth = 124 };
        bar.Value = OwnShare;
        Add(Side("我"), WoFangBingLi, bar, DiFangBingLi, Side("敌"));
    }

    float OwnShare => shown.Ours + shown.Theirs == 0 ? 0.5f : (float)shown.Ours / (shown.Ours + shown.Theirs);

    public void onchange((int Ours, int Theirs) strength)
    {
        if (strength == shown) return;
        shown = strength;
        WoFangBingLi.CountTo(strength.Ours);
        DiFangBingLi.CountTo(strength.Theirs);
        bar.StopTweens();
        bar.FillTo(OwnShare, Counter.Seconds);
    }

    static Text Side(string word) => new(word, Theme.Large, Theme.Gold) { Face = FontFace.Brush, Wrap = false };
}
