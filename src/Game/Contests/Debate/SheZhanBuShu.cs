namespace Fenggu.Game;

/// <summary>舌战布署: both speakers side by side, and the line-up of arguments that the player buys with stamina.</summary>
[Help("舌战")]
public sealed class SheZhanBuShu : Window
{
    static readonly string[] Abilities = ["天文", "地理", "经史", "术数", "诗词", "韵律"];

    readonly DebateMatch match;
    readonly CompareRow counts = new("论点", DebateMatch.MostArguments);
    readonly Text outlook = new("", 42) { Align = Align.Center };
    readonly HBox slots = new(Theme.Gap) { Height = 220, Align = Align.Stretch };
    readonly StatBar TiLiBar = new("可押体力", color: Theme.Jade) { Width = 640 };
    readonly SheZhanSkillWindow skillwindow = new();

    public SheZhanBuShu(DebateMatch match) : base(width: 2360)
    {
        this.match = match;
        Title = "舌战";
        CanGoBack = false;
        var figures = new VBox { counts }.Grown();
        figures.Add(Abilities.Select(name => CompareRow.OfAbility(name, match.Player, match.Enemy, match.IsRetry)));
        Body.Gap = 18;
        Body.Add(
            new HBox(Theme.Gap)
            {
                Align = Align.Start,
                Children =
                {
                    Card(SheZhanManager.PlayerWuJiang, match.Player, isPlayer: true), figures,
                    Card(SheZhanManager.EnemyWuJiang, match.Enemy, isPlayer: false),
                },
            },
            outlook, slots, new HBox(48) { TiLiBar, skillwindow.Grown() });
        Buttons.Add("开始", SheZhanStart).Silent = true;
        TiLiBar.Show(match.Budget);
    }

    public override void Refresh()
    {
        var held = match.LineUp.Arguments;
        counts.SetNengLi(held.Count, match.EnemyCount);
        outlook.Value = Outlook.Of(match);
        TiLiBar.Figure.Value = $"{match.Budget}%";
        TiLiBar.Bar.FillTo(match.Budget / 100f, 0.2f);
        slots.DestroyChildren();
        foreach (var (place, argument) in held.Index())
            slots.Add(new SheZhanBuShuLunDian(argument, ShowLunDianDesc, place > 0 && place == held.Count - 1 ? CheXiaoLunDian : null));
        for (var place = held.Count; place < DebateMatch.MostArguments; place++) slots.Add(Vacancy(isNext: place == held.Count));
        ShowLunDianDesc(held[^1]);
    }

    public void AddLunDian()
    {
        match.Add();
        Refresh();
    }

    public void CheXiaoLunDian()
    {
        match.Withdraw();
        Refresh();
    }

    public void ShowLunDianDesc(ILunDian lunDian) => skillwindow.Show(lunDian);

    public void SheZhanStart()
    {
        if (!IsDestroyed) SheZhanManager.StartBattle(match.Decide());
    }

    Node Vacancy(bool isNext)
    {
        var place = new Well { Justify = Align.Center, Width = SheZhanBuShuLunDian.SlotWidth };
        if (!isNext) return place;
        var ink = match.CanAdd ? Theme.Faded : Theme.Vermilion;
        place.Add(
            new GameButton("追加论点", AddLunDian, Skins.Light) { Enabled = match.CanAdd },
            new Text($"押上体力 {DebateMatch.ArgumentCost}", Theme.Small, ink) { Align = Align.Center });
        return place;
    }

    ContenderCard Card(M_S_WuJiang person, CharacterNengLi speaker, bool isPlayer) => new(
        person, isPlayer, $"文才 {speaker.f_r_wencai.total}{CompareRow.BonusMark(isPlayer && match.IsRetry)}",
        speaker.f_cankaowenji is not { } book ? "-" : speaker.f_wujiang == person ? book.f_showname : "《古文集》",
        [.. new LineUp(speaker).Learned.Select(argument => (argument.LunDianName, argument.rare))]);
}

/// <summary>An argument in the line-up. Only the last can be withdrawn.</summary>
sealed class SheZhanBuShuLunDian : Button
{
    public const float SlotWidth = 420;

    public SheZhanBuShuLunDian(ILunDian argument, Action<ILunDian> describe, Action? withdraw) : base(() => describe(argument))
    {
        Width = SlotWidth;
        Skin = Skins.Card;
        Padding = (26, 18);
        var foot = new HBox { new Chip($"{argument.rare}", argument.rare.DarkColor()), new Spacer() }.Sized(height: 68);
        if (withdraw != null) foot.Add(GameButton.Small("撤销", withdraw));
        var name = new Text(argument.LunDianName, 64, argument.rare.NameColor()) { Face = FontFace.Brush, LineSpacing = 1.05f };
        Add(new VBox { name, new Text($"理论值 {argument.HP}", Theme.Small, Theme.Faded), foot });
    }
}

/// <summary>What the argument that was clicked last does.</summary>
sealed class SheZhanSkillWindow : HBox
{
    readonly Text nameLabel = new("", Theme.Body) { Wrap = false }, descLabel = new("", 36) { Grow = 1, Wrap = false, ShrinkToFit = true };

    public SheZhanSkillWindow() : base(Theme.Gap) => Add(nameLabel, descLabel);

    public void Show(ILunDian lunDian)
    {
        nameLabel.Value = lunDian.LunDianName.DarkRareColorText(lunDian.rare);
        descLabel.Value = lunDian.Desc;
    }
}
