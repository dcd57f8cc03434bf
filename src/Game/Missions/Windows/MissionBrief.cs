namespace Fenggu.Game;

/// <summary>What a mission asks, pays and takes: the heart of the board, the preview and the preparation.</summary>
public sealed class MissionBrief() : VBox(gap: 20)
{
    const float LabelWidth = 148;

    /// <summary>The goods it asks for, or the emblem of its level.</summary>
    public static string Emblem(M_S_MissionII mission) =>
        mission.Material()?.IconSprite() ?? mission.Blueprint()?.f_chanchu.FirstOrDefault()?.IconSprite() ?? MapIcons.Of(mission);

    /// <summary>Shows all that every window tells; a window adds its own lines with <see cref="Line"/>.</summary>
    public MissionInfo Show(M_S_MissionII mission)
    {
        var info = GameMissionII.GetMissionInfo(mission);
        DestroyChildren();
        var words = new VBox(8) { new Stars(mission.f_stars, mission.f_stars, 48).Aligned(Align.Start), new Text(mission.f_desc) };
        Add(new Well { new HBox(28) { new Picture(Emblem(mission), 140, 140), words.Grown() } });
        if (info.difficult is { } difficulty) Line("难度", $"{difficulty}".Colored(difficulty.GetColor()) + Tested(mission));
        var (least, most) = info.pay;
        var contribution = (least == most ? $"{most}" : $"{least}～{most}").Colored(Theme.Jade);
        Line("报酬", $"贡献 {contribution}　资金 {$"{MissionOffice.Gold(mission)}".Colored(Theme.Jade)}　书籍一卷");
        return info;
    }

    public void Line(string label, string value) => Add(new Field(label, value, LabelWidth));

    static string Tested(M_S_MissionII mission) =>
        mission.f_mission?.f_nengli is [_, ..] abilities ? $"　<size={Theme.Small}>{$"倚重{abilities}".Colored(Theme.Faded)}</size>" : "";
}
