using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>
/// "Texture/Figure/…", all facing right: the player as Rider/SEX, and a pale Horse and Foal to be tinted.
/// The frames are "Rest" and "0" to "3".
/// </summary>
sealed class FigurePainter : IconPainter
{
    public FigurePainter()
    {
        AddPlayer("男", new(Blue, Hat.Topknot, Weapon.None) { HasLongRobe = true });
        AddPlayer("女", new(Rouge.Pale(0.25f), Hat.Chignon, Weapon.None) { HasLongRobe = true });
        Add("Figure/Horse", Frames(pose => new Horse(Coat.White, pose.Gait).Paint), Finish.Plain, new(-150, -204, 150, 12));
        Add("Figure/Foal", Frames(Foal), Finish.Plain, new(-118, -204, 118, 12));
    }

    protected override bool PaintsFrames => true;

    public static Dictionary<string, Motif> Frames(Func<Pose, Motif> figure) =>
        Pose.Stride.Select((pose, i) => (Name: $"{i}", Pose: pose)).Prepend((Name: "Rest", Pose: Pose.Rest))
            .ToDictionary(frame => frame.Name, frame => Grounded(figure(frame.Pose)));

    public static Motif Grounded(Motif figure) => (pen => pen.Glow(0, -1, 70, 9, Ink.WithAlpha(0.35f))) + figure;

    void AddPlayer(string sex, Outfit outfit)
    {
        var rider = outfit with { Mount = Coat.Chestnut, Cape = Brass };
        Add($"Figure/Rider/{sex}", Frames(pose => new Figure(rider, pose).Paint), Finish.Haloed, new(-150, -240, 150, 12));
    }

    // A foal is all legs: short in the body for its height.
    static Motif Foal(Pose pose) => pen =>
    {
        using (pen.Squeezed(0.78f)) new Horse(Coat.White with { IsDappled = false }, pose.Gait).Paint(pen);
    };
}
