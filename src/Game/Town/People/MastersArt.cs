namespace Fenggu.Game;

/// <summary>What one of the two wandering masters does for the player, once a year: it raises a figure of his life towards 100.</summary>
/// <param name="Gain">Both ends included.</param>
/// <param name="Told">How the result begins.</param>
public sealed record MastersArt(
    string Master, string Title, string Art, int Price, string Column, (int Min, int Max) Gain, string Figure, string Told)
{
    public static readonly MastersArt Acupuncture = new("华佗", "神医", "针灸", 1000, "tipo", (28, 32), "健康", "你健康提升了");
    public static readonly MastersArt Prayer = new("左慈", "仙人", "祈禳", 2000, "mingshu", (25, 49), "命数", "你的命数提升了");

    public bool IsUsed => M_S_WuJiang.Require(Master).f_isknow;

    public int Level => Option.I.Get<int>(Column);

    /// <param name="who">How the chronicle's entry begins.</param>
    public void Perform(string who)
    {
        var gain = Math.Min(100 - Level, RandomA.Range(Gain.Min, Gain.Max + 1));
        SE.Coin.Play();
        ZhuJue.f_gold -= Price;
        Option.I.Set(Column, Level + gain);
        M_S_WuJiang.Require(Master).f_isknow = true;
        Life.Add($"{who}见到了{Title}{Life.MingCi(Master)}，并请{Master}帮他进行了{Art}，提升了{Figure}。");
        DB.Save();
        GameResult.ShowProgress($"{Art}中...", () =>
        {
            SE.OK2.Play();
            GameResult.ShowResult($"{Art}完成", $"{Told}{gain.Colored(Ink.Name)}");
        });
    }
}
