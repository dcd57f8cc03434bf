namespace Fenggu.Game;

/// <summary>The five commands of a city side by side, and what is still left to fill them with.</summary>
public sealed class JunDuiBuShuTab_JunDui : VBox
{
    public JunDuiBuShuTab_JunDui(ArmyRoster roster, Action<BuShuJunDui> open) : base(Theme.Gap)
    {
        var entry = roster.NewArmy();
        var idle = roster.GetCityBuQus().Sum(free => free.qty);
        var cards = new Grid(GameAutoBattle.ArmiesASide, 20) { roster._JunDuis.Select(army => new JunDuiBuShuOption(army, idle, open)) };
        if (!roster.IsFull) cards.Add(new JunDuiBuShuOption(entry, idle, open));
        while (cards.Children.Count < GameAutoBattle.ArmiesASide)
            cards.Add(new Well { Height = JunDuiBuShuOption.CardHeight, Opacity = 0.5f });
        var ours = roster._JunDuis.Sum(army => army.TotalBingLi);
        var theirs = roster.Foe;
        var figures = new Grid(6, 20)
        {
            new Field("出战兵力", ours), new Field("城中余兵", idle),
            new Field("待命武将", roster.GetWuJiang(entry).Count),
            new Field("敌军出战", $"{roster.FoeInField}".Colored(Theme.Vermilion)),
            new Field("敌城兵力", $"{theirs.Soldiers}".Colored(Theme.Vermilion)),
            new Field("敌城士气", $"{theirs.Morale}".Colored(Theme.Vermilion)),
        };
        Add(new Well { figures }, cards, new Text(Advice(roster), Theme.Small, Theme.Faded) { Align = Align.Center });
    }

    static string Advice(ArmyRoster roster) =>
        roster._JunDuis.Count == 0 ? "可逐军编制；也可先按「自动编制」，再点开各军调整。" : "点开一军，可换将、调兵、改阵。未编入军中的士兵不会出战。再按「自动编制」，各军一概重编。";
}

/// <summary>An organised army as a card, or the card that begins a new one.</summary>
public sealed class JunDuiBuShuOption : Button
{
    public const float CardHeight = 750;
    const int WorthAdding = 100;

    /// <param name="idle">The city's soldiers who serve in no army.</param>
    public JunDuiBuShuOption(BuShuJunDui army, int idle, Action<BuShuJunDui> open) : base(() => open(army))
    {
        Skin = Skins.Card;
        Height = CardHeight;
        Padding = 30;
        Add(army.IsNew ? AddNode() : MainNode(army, idle));
    }

    static Text Centred(string words, float size, Color color) => new(words, size, color) { Align = Align.Center };

    static string Room(BuShuJunDui army, int idle) =>
        Math.Min(army.zhihui - army.CityBingLi, idle) >= WorthAdding ? $"<size={Theme.Small}> 未满</size>".Colored(Theme.Vermilion) : "";

    static VBox AddNode() => new VBox(16)
    {
        Centred("＋", 120, Theme.Vermilion), Centred("新编一军", 52, Theme.Ink), Centred("点将、拨兵、列阵", Theme.Small, Theme.Faded),
    }.With(column => column.Justify = Align.Center);

    static VBox MainNode(BuShuJunDui army, int idle)
    {
        var formation = M_G_ZhenXing.Of(army.zhenXing);
        var deputies = army.wuJiangs.Skip(1).Select(general => general.FullName()).DefaultIfEmpty("—");
        return new VBox(10)
        {
            new PortraitFrame(280, 296, army.wuJiangs[0].TouXiang()).Aligned(Align.Center),
            Centred($"{army.wuJiangs[0].FullName()}<size={Theme.Small}> 军</size>", 52, Theme.Ink),
            Centred(formation.Described(), Theme.Small, Theme.Oxblood),
            new Divider(),
            new Field("士兵", army.TotalBingLi + Room(army, idle)), new Field("士气", army.ShiQi),
            new Field("副将", string.Join('\n', deputies)) { Align = Align.Start },
        };
    }
}
