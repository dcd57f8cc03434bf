/*
 * Registers pictures of the player, a horse and a foal, at rest and in stride. The constructor
 * hands AddPoses a function from pose to drawing; AddPoses calls it for the resting pose and again
 * for the stride poses, and Grounded puts a shadow beneath the result. AddPlayer first gives the
 * outfit a mount and a cape.
 */
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The player on the map, and the horses of his stable.</summary>
sealed class FigurePainter : IconPainter
{
    public FigurePainter()
    {
        AddPlayer("男", new(Blue, Hat.Topknot, Weapon.None) { HasLongRobe = true });
        AddPlayer("女", new(Rouge.Pale(0.25f), Hat.Chignon, Weapon.None) { HasLongRobe = true });
        AddPoses(FigurePicture.Horse, pose => new Horse(Coat.White, pose.Gait).Paint, Finish.Plain, new(-150, -204, 150, 12));
        AddPoses(FigurePicture.Foal, Foal, Finish.Plain, new(-118, -204, 118, 12));
    }

    protected override bool PaintsFrames => true;

    public static Motif Grounded(Motif figure) => (pen => pen.Glow(0, -1, 70, 9, Ink.WithAlpha(0.35f))) + figure;

    void AddPlayer(string sex, Outfit outfit)
    {
        var rider = outfit with { Mount = Coat.Chestnut, Cape = Brass };
        AddPoses(FigurePicture.Rider(sex), pose => new Figure(rider, pose).Paint, Finish.Haloed, new(-150, -240, 150, 12));
    }

    void AddPoses(FigurePicture figure, Func<Pose, Motif> draw, Finish finish, SKRect view)
    {
        AddPicture(figure.Path, Grounded(draw(Pose.Rest)), finish, view);
        // Zip pairs by position and stops at the shorter list, so a name without a pose, or the
        // reverse, gets no picture.
        foreach (var (stride, pose) in RidingPoses.Gallop.Zip(Pose.Stride))
            AddPicture((figure with { Pose = stride }).Path, Grounded(draw(pose)), finish, view);
    }

    // A foal is all legs: short in the body for its height.
    static Motif Foal(Pose pose) => pen =>
    {
        using (pen.Squeezed(0.78f)) new Horse(Coat.White with { IsDappled = false }, pose.Gait).Paint(pen);
    };
}
