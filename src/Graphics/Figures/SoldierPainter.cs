using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>
/// "Texture/Soldier/ARM/SIDE/FRAME": the four arms in 红, 蓝 and 绿; the frames are "Rest", "0" to "3", "Strike0" to "Strike2".
/// </summary>
sealed class SoldierPainter : IconPainter
{
    public SoldierPainter()
    {
        foreach (var (side, cloth) in new[] { ("红", Red), ("蓝", Blue), ("绿", Green) })
            foreach (var (branch, outfit) in Troops.Branches)
            {
                var uniform = outfit with { Cloth = cloth, Shield = outfit.Shield == null ? null : cloth };
                var frames = FigurePainter.Frames(pose => new Figure(uniform, pose).Paint);
                foreach (var (i, pose) in Pose.Strike.Index())
                    frames[$"Strike{i}"] = FigurePainter.Grounded(new Figure(uniform, pose).Paint);
                Add($"Soldier/{branch}/{side}", frames, Finish.Plain, new(-170, -280, 170, 12));
            }
    }

    protected override bool PaintsFrames => true;
}
