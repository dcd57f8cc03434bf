namespace Fenggu.Game;

/// <summary>What a drill has brought: the player's two ratings, his guests' beneath, and with luck a formation.</summary>
public sealed class DrillReport : VBox
{
    public DrillReport(Drill drill, Action closed) : base(gap: 20)
    {
        var names = drill.Guests.Select(Marked).Join("、");
        var ratings =
            new Grid(2, 48) { Children = { drill.Gains.GroupBy(gain => gain.Kind, (kind, gains) => Column(kind, [.. gains], names)) } };
        var company = new Text($"与{names}变得更加亲密了", 38) { Align = Align.Center };
        var foot = new HBox(Theme.Gap) { Justify = Align.End };
        if (drill.Learned is { } formation)
            foot.Add(new Picture(formation.IconSprite(), 120, 120),
                new Text($"学会了新的阵形<b><color=#318524>「{formation.f_showname}」</color></b>", 52).Grown());
        foot.Add(GameButton.Primary("确定", closed).With(button => button.Shortcut = Key.Enter));
        Add(ratings.Grown(), new Well { company }, foot);
    }

    static string Marked(M_S_WuJiang person) => $"<b>{person.FullName()}</b>".Colored(Ink.Name);

    static VBox Column(MissionAttr kind, List<RatingGain> gains, string names)
    {
        var column = new VBox(6)
        {
            new GrowthPlate(gains.Find(gain => gain.Person.IsPlayer())!), new Divider { Margin = (0, 8) },
            new Text($"{names}的{kind}经验增加了", 36),
        };
        column.Add(gains.Where(gain => !gain.Person.IsPlayer()).Select(NewResult));
        return column;
    }

    static HBox NewResult(RatingGain gain)
    {
        var words = gain.After > gain.Before ? $"变为了<b><color=#318524>{gain.After}</color></b>" : $"经验 +{gain.Experience}";
        var progress = (gain.ExperienceBefore + gain.Experience) % RatingGain.PerPoint / (float)RatingGain.PerPoint;
        return new(16)
        {
            new PortraitFrame(72, path: gain.Person.TouXiang()), new Text($"{Marked(gain.Person)}的{gain.Kind}{words}", 36).Grown(),
            new ProgressBar(progress) { Height = 16, Width = 260, Fill = Art.BarFill(Theme.Ochre) },
        };
    }
}
