namespace Fenggu.Game;

/// <summary>One side in a set-up window: who he is, his rating, what he carries, and the best of what he has learned.</summary>
sealed class ContenderCard : VBox
{
    const int MostChips = 4;

    public ContenderCard(M_S_WuJiang person, bool isPlayer, string rating, string gear, List<(string Name, Rare Rare)> learned)
        : base(gap: 14)
    {
        Width = 640;
        var align = isPlayer ? Align.Start : Align.End;
        Node portrait = new PortraitFrame(270, 324, person.BanShen(facesLeft: !isPlayer));
        Node facts = new VBox(10)
        {
            new Text(person.FullName(), 72, Sides.ColorOf(isPlayer))
            {
                Face = FontFace.Brush, Align = align, Wrap = false, ShrinkToFit = true,
            },
            new Text(rating, 54) { Align = align, Wrap = false },
            new Text(gear, 38, Theme.Faded) { Align = align, Wrap = false, ShrinkToFit = true },
        }.Grown();
        Add(isPlayer ? new HBox(Theme.Gap) { portrait, facts } : new HBox(Theme.Gap) { facts, portrait });

        var chips = Add(new WrapBox(10) { Justify = align });
        var best = learned.OrderByDescending(skill => skill.Rare).Take(MostChips);
        chips.Add(best.Select(skill => new Chip(skill.Name, skill.Rare.DarkColor())));
        if (learned.Count > MostChips) chips.Add(new Chip($"共{learned.Count.ChnNumber()}种"));
        if (learned.Count == 0) chips.Add(new Chip("未习绝技"));
    }
}
