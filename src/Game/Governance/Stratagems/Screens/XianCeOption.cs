namespace Fenggu.Game;

/// <summary>One proposal: who makes it, what it costs and earns, what it asks of its officers, and who in the city has that.</summary>
public sealed class XianCeOption() : HBox(56)
{
    M_S_XianCe XianCe = null!;

    public void init(M_S_XianCe xianCe, int index, int max)
    {
        XianCe = xianCe;
        var template = xianCe.f_xiance;
        var heading = new HBox(28)
        {
            new Text(template.f_caozuo, 76, Theme.Oxblood) { Face = FontFace.Brush, Wrap = false, LetterSpacing = 6, LineSpacing = 1.2f },
            new Chip($"{template.f_type}", template.f_type >= XianCeType.计谋 ? Theme.Vermilion : Theme.Azure),
            new Spacer(),
            new Text($"{index + 1} / {max}", color: Theme.Faded) { Wrap = false },
        };
        var description = new Text(xianCe.f_desc, 46) { LineSpacing = 1.5f, Grow = 1 };
        var prospect = new Field("事成", XianCeManager.GetObject(template)?.Prospect(xianCe).Colored(Theme.Jade));
        var accept = GameButton.Primary("采纳", OnClick).With(button => button.Shortcut = Key.Enter);
        var terms = new HBox(48) { Align = Align.End, Children = { Terms(template).Grown(), Fittest(xianCe) } };

        Align = Align.Stretch;
        Add(new CityRenShiSprite(520, 650) { IgnoresPointer = true }.With(card => card.init(xianCe.f_tian_wujiang)),
            new VBox(20) { heading, new Divider(), description, prospect, terms, accept.Aligned(Align.Center) }.Grown());
        Lookup.LinkNames(this);
    }

    public void OnClick()
    {
        if (Domain.Home.f_zijin < XianCe.f_xiance.f_cost) GameResult.Say("城市资金不足", ResultType.BAD);
        else GameDialogue.StartConversation(new D_XianCe(XianCe));
    }

    static Well Terms(M_G_XianCe template)
    {
        var (basic, extra) = XianCeCommon.Reward();
        var facts = new VBox(8)
        {
            new Field("资金", $"-{template.f_cost}".Colored(template.f_cost > Domain.Home.f_zijin ? Theme.Vermilion : Theme.Ink)),
            new Field("贡献", $"成功 {basic} · 大成功 {basic + extra}"),
            new Field("能力", $"{template.CoinAbility().f_showname} · {template.ChanceAbility().f_showname}"),
            new Field("技能", string.Join("·", template.HelpfulSkills().Select(skill => skill.f_showname))),
        };
        return new Well { new HBox(36) { new Picture(PictureFolder.Coins.PathOf(template.f_attr1), 150, 150), facts.Grown() } };
    }

    static Section Fittest(M_S_XianCe xianCe)
    {
        var officers = XianCeWuJiangSelectWindow.ByFitness(xianCe).Take(XianCeJudge.MostOfficers).ToList();
        var alone = new XianCeJudge(xianCe, [.. officers.Take(1)]);
        var together = new XianCeJudge(xianCe, officers);
        var odds = new Text($"把握：独任{alone.SuccessPercent}% 合力{together.SuccessPercent}%", Theme.Small, Theme.Oxblood)
        {
            Wrap = false, ShrinkToFit = true,
        };
        var faces = officers.Select(officer => new VBox
        {
            new PortraitFrame(150, path: officer.TouXiang()),
            new Text(officer.FullName(), Theme.Small) { Align = Align.Center, Wrap = false, ShrinkToFit = true, Width = 150 },
        });
        return new Section("堪当此任") { new HBox(20) { faces }, odds }.Sized(width: 500);
    }
}
