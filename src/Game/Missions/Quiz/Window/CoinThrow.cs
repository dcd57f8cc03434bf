namespace Fenggu.Game;

/// <summary>Shows the coins of an ability check falling one by one. A click, Space or Enter lets the rest fall at once.</summary>
sealed class CoinThrow : Stack
{
    const float CoinSeconds = 0.75f, SpinSeconds = 0.4f, HurriedSeconds = 0.4f, Spins = 3;

    static readonly Color Unturned = Color.Bytes(150, 150, 150);

    readonly MissionIIPlus.QAJudgeInfo info;
    readonly List<Picture> coins;
    readonly Text verdict = new("　", 72, Theme.Gold) { Face = FontFace.Brush, Align = Align.Center, LetterSpacing = 10 };
    readonly Action then;
    bool isHurried;

    public CoinThrow(MissionIIPlus.QAJudgeInfo info, string deed, Action then)
    {
        this.info = info;
        this.then = then;
        Modal = true;
        Background = Theme.Veil;
        AccessibleName = "掷币";
        Clicked = Hurry;
        BindKey(Key.Space, Hurry);
        BindKey(Key.Enter, Hurry);
        coins = info.results.ConvertAll(_ => new Picture(Side(info, true), 180, 180) { Tint = Unturned, Pivot = Anchor.Center });
        Add(new VBox(28)
        {
            Anchor = Anchor.Center, Background = Art.DarkPanel, Width = 1440, Padding = (72, 56),
            Children =
            {
                new Text(deed, Theme.Large, Theme.Cream) { Align = Align.Center },
                new Text($"{info.attrName}　每枚 {info.onePrecent}%", Theme.Body, Theme.Gold) { Align = Align.Center },
                new HBox(28) { Justify = Align.Center, Children = { coins } },
                new HBox(72) { Justify = Align.Center, Children = { Goal("成功", info.successQty), Goal("大成功", info.bigSuccessQty) } },
                verdict,
                new Text("点击可略过", Theme.Small, Theme.Cream.WithAlpha(0.6f)) { Align = Align.Center },
            },
        });
    }

    public static string Side(MissionIIPlus.QAJudgeInfo info, bool isGood) => PictureFolder.Coins.PathOf(isGood ? $"{info.attr}" : "失败");

    public static string Verdict(MissionIIPlus.QAJudgeInfo info) =>
        info.bigSuccessQty > 0 && info.Hits >= info.bigSuccessQty ? "大成功" : info.Hits >= info.successQty ? "成功" : "失败";

    protected override void OnWake() => RunRoutine(Falling());

    IEnumerable<Wait> Falling()
    {
        foreach (var (index, coin) in coins.Index())
        {
            yield return Animate(SpinSeconds, part =>
            {
                coin.ScaleXY = new(Math.Max(0.05f, Math.Abs(MathF.Cos(part * Spins * MathF.PI))), 1);
                coin.Position = new(0, -50 * MathF.Sin(part * MathF.PI));
            }).Eased(Ease.Linear);
            Land(index);
            (info.results[index] ? SE.Coin : SE.Click).Play();
            yield return CoinSeconds - SpinSeconds;
        }
        Finish();
    }

    HBox Goal(string outcome, int needed) => new(8)
    {
        Active = needed > 0,
        Children =
        {
            new Text($"{outcome}需", 36, Theme.Cream) { Wrap = false },
            Enumerable.Range(0, needed).Select(_ => new Picture(Side(info, true), 52, 52)),
        },
    };

    void Land(int index)
    {
        var coin = coins[index];
        coin.Path = Side(info, info.results[index]);
        coin.Tint = Color.White;
        coin.Scale = 1;
        coin.Position = default;
        if (index == coins.Count - 1) verdict.Value = Verdict(info);
    }

    void Hurry()
    {
        if (isHurried) return;
        isHurried = true;
        StopJobs();
        for (var index = 0; index < coins.Count; index++) Land(index);
        SE.Coin.Play();
        After(HurriedSeconds, Finish);
    }

    void Finish()
    {
        Destroy();
        then();
    }
}
