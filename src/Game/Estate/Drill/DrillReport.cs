namespace Fenggu.Game;

/// <summary>What a drill has brought: the player's two ratings, his guests' beneath, and with luck a formation.</summary>
public sealed class DrillReport : VBox
{
    public DrillReport(Drill drill, Action closed) : base(gap: 20)
    {
        var names = drill.Guests.Select(Marked).Join("、");
        var ratings = new Grid(2, 48) { Children = { drill.Gains.GroupBy(gain => gain.Kind, (kind, gains) => Column(kind, [.. gains], names)) } };
        var company = new HBox(14) { Children = { drill.Guests.Select(guest => new PortraitFrame(110, path: guest.TouXiang())) } };
        company.Add(new Text($"与{names}变得更加亲密了", 38) { Grow = 1, Margin = (14, 0) });
        var foot = new HBox(Theme.Gap) { Justify = Align.End };
        if (drill.Learned is { } formation)
            foot.Add(new Picture(formation.IconSprite(), 120, 120),
                new Text($"学会了新的阵形<b><color=#318524>「{formation.f_showname}」</color></b>", 52).Grown());
        foot.Add(GameButton.Primary("确定", closed).With(button => button.Shortcut = Key.Enter));
        Add(ratings.Grown(), new Well { company }, foot);
    }

    static string Marked(M_S_WuJiang person) => $"<color=#0A73A6><b>{person.FullName()}</b></color>";

    static VBox Column(MissionAttr kind, List<RatingGain> gains, string names)
    {
        var column = new VBox(6)
        {
            new GrowthPlate(gains.Find(gain => gain.Person.IsPlayer())!), new Divider { Margin = (0, 8) }, new Text($"{names}的{kind}经验增加了", 36),
        };
        foreach (var gain in gains.Where(gain => !gain.Person.IsPlayer() && gain.After > gain.Before))
            column.Add(new Text($"{Marked(gain.Person)}的{kind}变为了<b><color=#318524>{gain.After}</color></b>", 36));
        return column;
    }
}
