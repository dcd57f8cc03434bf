namespace Fenggu.Game;

/// <summary>排行榜: the year's three best, the first in the middle, and where the player stands among his fellows.</summary>
sealed class RankingBoard : Honour
{
    static readonly string[] Places = ["首功", "次功", "三功"];
    static readonly int[] LeftToRight = [1, 0, 2];

    public RankingBoard(HuiYiJiLu meeting, Action then) : base("功劳簿", "继续", 1800, then)
    {
        var places = LeftToRight.Where(place => place < meeting.paihangbang.Count)
            .Select(place => Entry(meeting.paihangbang[place], place, meeting.Rewards.ElementAtOrDefault(place) ?? ""));
        Body.Add(new HBox(80) { places }.With(row =>
        {
            row.Justify = Align.Center;
            row.Align = Align.End;
        }));
        var ranking = RewardMeeting.Ranking();
        if (!ranking.Contains(ZhuJue.I)) return;
        var earned = Stress(ZhuJue.f_niangongxian);
        var own = Stress(ranking.IndexOf(ZhuJue.I) + 1);
        Body.Add(new Well
        {
            Centred($"你今年的贡献为 {earned}，在 {ranking.Count} 人中名列第 {own}。", Theme.Body),
            Centred("名次不比多寡，只看各人达到了自己立功之数的几成。", Theme.Small, Theme.Faded),
        });
    }

    static string Stress(int figure) => $"{figure}".Colored(Theme.Vermilion);

    static Text Centred(string words, float size, Color? color = null) =>
        new(words, size, color) { Align = Align.Center, LineSpacing = 1.3f };

    static VBox Entry(M_S_WuJiang person, int place, string reward)
    {
        var portrait = place == 0 ? Glory(person, 460) : new PortraitFrame(380, 456, person.BanShen());
        portrait.Add(new Seal(Places[place], 130).Anchored(Anchor.TopLeft, 20, 20));
        var name = Centred(person.FullName(), 64, person.IsPlayer() ? Theme.Vermilion : Theme.Ink).With(text => text.Face = FontFace.Brush);
        return new(6) { portrait, name, Centred($"{person.f_guanjie} {person.f_guanzhi}", Theme.Small, Theme.Faded), Centred(reward, 38) };
    }
}
