/*
 * Fills the icon folder with emblems for the arms and a portrait for each entry of Troops.Types.
 * Likeness picks a pose by weapon and mount and fits the figure to the square. Infantry, Cavalry
 * and Elephant are public because ability and building icons are composed from them too.
 */
using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The emblems of the four arms, and a soldier of each type of troops.</summary>
sealed class TroopPainter : IconPainter
{
    public static readonly Motif Infantry = Aslant(Arms.Sabre) + Put(Arms.Shield(Red), -6, 4, 0.86f),
        Cavalry = new Horse(Coat.Bay, Gait.Standing) { Trappings = Red }.Bust;

    public TroopPainter()
    {
        Add(PictureFolder.Icons, new()
        {
            ["兵种_步兵"] = Infantry,
            ["兵种_骑兵"] = Cavalry,
            ["兵种_弓兵"] = Arms.Archery,
            ["兵种_弓骑"] = Put(new Horse(Coat.White, Gait.Standing) { Trappings = Blue }.Bust, 4, -6, 0.92f)
                + Put(Arms.Archery, -34, 38, -0.64f),
            ["象兵"] = Elephant,
        });
        // These go to the same folder as the emblems above, so a troop name must not repeat an
        // emblem's key.
        Add(PictureFolder.Icons, Troops.Types().ToDictionary(type => type.Key, type => Likeness(type.Value)), Finish.Haloed);
    }

    /// <summary>A soldier at his most telling moment, filling the square.</summary>
    static Motif Likeness(Outfit outfit)
    {
        var aiming = Pose.Strike[1] with { Lean = 0 };
        // Order matters. Bows come first, so a mounted archer aims; the next case takes other
        // riders whatever they carry, so a horseman with a halberd rests. Sabres and axes on foot
        // are raised, and remaining weapons are held outside a strike.
        var pose = outfit switch
        {
            { Weapon: Weapon.Bow or Weapon.Crossbow } => aiming,
            { Mount: not null } => Pose.Rest,
            { Weapon: Weapon.Sabre or Weapon.Axe } => aiming with { Blow = 0, NearArm = [-58, -146], FarArm = [46, 84] },
            _ => aiming with { Blow = null, NearArm = [14, 64], FarArm = [56, 112] },
        };
        // Set after the choice, so that riders in the Rest pose get a prancing horse too.
        var figure = new Figure(outfit, pose with { Gait = Gait.Prancing });
        return outfit.Mount == null ? Put(figure.Paint, 2, 98, 1) : Put(figure.Paint, -2, 98, 0.8f);
    }

    public static void Elephant(Pen pen)
    {
        var hide = Ash.Pale(0.25f);
        // The far legs are darker and come first. The near legs and trunk belong to the body
        // outline that follows.
        pen.Solid(hide.Deep(0.3f), "-52 40!, -24 40!, -28 94!, -50 94!");
        pen.Solid(hide.Deep(0.3f), "18 40!, 44 40!, 46 94!, 22 94!");
        pen.Rod(3, hide, "-82 8, -93 30, -92 54");
        pen.Solid(hide, "-84 10, -56 -22, 10 -26, 44 -34, 72 -18, 80 20, 84 54, 94 60, 98 52!, 99 68, 82 72, 68 52, " +
            "56 30, 30 44, 22 56, 20 98!, -6 98!, -8 60!, -50 58!, -56 98!, -82 98!, -82 50");
        pen.Solid(Red, "-54 -22!, 6 -27!, 6 36!, -52 36!");
        pen.Border("-52 24, 6 24", 12, Brass, 1);
        pen.Solid(hide, "42 -22!, 18 -24, 8 0, 22 32, 40 18");
        pen.Solid(Paper, "56 20!, 76 32, 100 22!, 80 42, 52 32!");
        pen.Fill(Oval(58, -2, 3), Ink);
        pen.Line(2, Crease, "70 10, 78 8", "72 48, 82 46", "-2 78, 16 78", "-78 78, -60 78");
        pen.Put(new Figure(Troops.Tribesman with { Mount = Coat.Black, Weapon = Weapon.Spear }, Pose.Rest).FromTheHips, -22, -28, 0.6f);
    }
}
