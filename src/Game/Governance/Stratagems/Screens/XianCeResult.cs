namespace Fenggu.Game;

/// <summary>The officers are at work, and the coins turn over one by one. Esc skips to the end.</summary>
public sealed class XianCeResult : Window
{
    public const float SecondsACoin = 0.75f;
    const float LastLook = 0.5f;

    readonly CoinRow coins = new(180);
    readonly Text JiLv = new("", Theme.Body, Theme.Faded) { Align = Align.Center };
    readonly Text tally = new("", Theme.Title, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center, Height = 90 };
    Action? then;

    public XianCeResult(M_S_XianCe proposal, List<M_S_WuJiang> officers) : base(Medium)
    {
        Title = proposal.f_xiance.f_caozuo;
        var cards = officers.Select(officer => new CityRenShiSprite(220, 260) { IgnoresPointer = true }.With(card => card.init(officer)));
        Body.Add(new HBox(32) { Justify = Align.Center, Children = { cards } }, JiLv, new Well { coins }, tally);
    }

    public void ShowResult(XianCeJudge judge, Action action)
    {
        then = action;
        JiLv.Value = $"每枚得手 {judge.onePercent}%　　三枚即成，五枚大成";
        coins.Show(judge);
        RunRoutine(Throw(judge.result));
    }

    public override void Close()
    {
        base.Close();
        then?.Invoke();
    }

    IEnumerable<Wait> Throw(List<bool> result)
    {
        foreach (var (index, isWon) in result.Index())
        {
            yield return SecondsACoin;
            var won = result.Take(index + 1).Count(coin => coin);
            coins.Reveal(index, isWon);
            (isWon ? SE.Coin : SE.Click).Play();
            tally.Value = won >= XianCeJudge.CoinsForSuccess ? $"得手 {won} 枚 · {XianCeJudge.Verdict(won)}" : $"得手 {won} 枚";
        }
        yield return LastLook;
        Close();
    }
}
