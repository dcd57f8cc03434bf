namespace Fenggu.Game;

/// <summary>The new general is presented, with all the gifts that were hidden in the child.</summary>
public sealed class YuanFuFinishWindow : Window
{
    public YuanFuFinishWindow() : base(Wide)
    {
        Title = "长大成人";
        Buttons.Add("确定", Close);
    }

    public void Init(M_S_WuJiang person)
    {
        var ratings = new RatingBars { Grow = 1 };
        foreach (var kind in Enum.GetValues<MissionAttr>())
            ratings.Show(kind, AbilityFigure.Plain(person.Rating(kind)), SkillSprite.GetColor(kind));
        var rank = $"{person.f_rare}".Colored(person.f_rare.NameColor());
        var facts = new Well
        {
            new Grid(2, Theme.Gap) { new Field("评价", rank), new Field("官职", person.OfficeText()) },
            new Field("性格", string.Join(" · ", person.f_xingges)),
            new Field("所学", $"技能 {person.Skills().Count} 门 · 阵形 {person.KnownFormations().Count} 种"),
        };
        var stage = new Celebration(760) { new Picture(person.BanShen(), 610, 732).Anchored(Anchor.Bottom) }.Sized(860, 760);
        var news = $"{Option.I.f_nian}年，{Life.MingCi(person.FullName())}元服，加入{Life.MingCi(person.f_shili.ShiLiShowName())}势力。";
        Body.Add(
            new HBox(32) { Align = Align.Stretch, Children = { stage, new VBox(20) { ratings, facts }.Grown() } },
            new Text(news, Theme.Large) { Align = Align.Center });
        SE.OK2.Play();
    }
}
