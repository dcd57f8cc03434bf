namespace Fenggu.Game;

/// <summary>制定方针: the year's possible directions side by side, each with the officers who back it.</summary>
[Help("方针")]
public sealed class ZhiDingFangZhenPage : HallPage
{
    readonly HBox fangZhenButtons = new(28) { Grow = 1, Align = Align.Stretch, Justify = Align.Center };
    readonly Text note = new("", 36, Theme.Faded) { Wrap = false };

    public ZhiDingFangZhenPage()
    {
        Title = "制定方针";
        Header.Add(note);
        Body.Add(fangZhenButtons);
    }

    public void Init(M_S_City city)
    {
        YearsDirection.RandomFangZhen(city);
        note.Value = "方针一年一定，定后不可更改" + (YearsDirection.PayDue() is > 0 and var pay ? $"；可得贡献 {$"{pay}".Colored(Theme.Vermilion)}" : "");
        foreach (var direction in Enum.GetValues<FangZhen>())
            if (YearsDirection.Offer(city, direction) is { } offer) fangZhenButtons.Add(new FangZhenButton(offer));
        foreach (var (index, button) in fangZhenButtons.Children.Cast<Button>().Index()) button.Shortcut = Key.Digit1 + index;
        if (Sieges.OfPlayer() is { } siege && siege.f_defence_city == city) fangZhenButtons.Add(Threat(city, siege.f_attack_city!));
    }

    static Section Threat(M_S_City city, M_S_City attacker) => new Section("来犯之敌", gap: 24)
    {
        new Text($"{Life.Bad(attacker.ShowName())}已点起兵马，岁末便到城下，今年唯有固守。"),
        new SiegeScales().With(scales => scales.ShowDefence(city, attacker)),
        new Text(SiegeScales.Advice + "\n定下方针，便可用计削弱敌军。", Theme.Small, Theme.Faded),
    }.With(threat =>
    {
        threat.Width = 1100;
        threat.Margin = (40, 0, 0, 0);
    });
}
