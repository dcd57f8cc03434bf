namespace Fenggu.Game;

/// <summary>The coins of a stratagem: dull until they are thrown, then bright or broken.</summary>
sealed class CoinRow : HBox
{
    static readonly Color Unthrown = Color.Bytes(150, 150, 150);

    readonly float size;

    public CoinRow(float size) : base(gap: size / 12)
    {
        this.size = size;
        Justify = Align.Center;
    }

    public void Show(XianCeJudge judge)
    {
        DestroyChildren();
        var face = PictureFolder.Coins.PathOf(judge.coinType);
        Add(Enumerable.Range(0, judge.coinsQty).Select(_ => new Picture(face, size, size) { Tint = Unthrown }));
    }

    public void Reveal(int index, bool isWon)
    {
        var coin = (Picture)Children[index];
        coin.Tint = Color.White;
        if (!isWon) coin.Path = PictureFolder.Coins.PathOf("失败");
        coin.Scale = 1.4f;
        coin.ScaleTo(1, 0.2f);
    }
}
