namespace Fenggu.Game;

/// <summary>A class of foal on a card.</summary>
public sealed class YangMaOption : Button
{
    static readonly Color[] Coats = [Color.Bytes(165, 83, 58), Color.Bytes(234, 192, 143), Color.White];
    static readonly RidingPose[] Poses = [RidingPose.Rest, RidingPose.Stride1, RidingPose.Stride2];

    public YangMaOption(MaJuTypeDetail detail, Action clicked) : base(clicked)
    {
        Detail = detail;
        AccessibleName = $"{detail.type}";
        Padding = (40, 30);
        var price = !detail.IsUnlock ? "扩建马舍后解锁" : detail.Refusal == null ? $"粮食 {detail.value}" : $"粮食 {detail.value}（不足）";
        var body = Add(new VBox(8)
        {
            new Picture((FigurePicture.Foal with { Pose = Poses[(int)detail.type] }).Path, height: 260)
            {
                Tint = Coats[(int)detail.type], Opacity = detail.Refusal == null ? 1 : 0.55f,
            },
            new Text($"{detail.type}", 56) { Face = FontFace.Brush, Align = Align.Center },
            new Text(price, 38, detail.Refusal == null ? Theme.Ink : Theme.Vermilion) { Align = Align.Center },
            new Divider(),
        });
        foreach (var (grade, percent) in MaJuTypeDetail.Grades.Zip(detail.Odds))
            body.Add(new StatBar($"{grade}", color: grade.DarkColor())).Show(percent, detail.Odds.Max(), $"{percent}%");
    }

    public MaJuTypeDetail Detail { get; }
}
