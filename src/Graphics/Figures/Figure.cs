using Fenggu.Graphics.Portraits;
using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>A small person who faces right, on foot or in the saddle. The ground is at 0; on foot he is about 185 high.</summary>
sealed class Figure(Outfit outfit, Pose pose)
{
    const float RiderScale = 0.86f;

    static readonly float[] Astride = [52, -12];
    static readonly Vector2 NearShoulder = new(-7, -48), FarShoulder = new(9, -48);

    bool IsMounted => outfit.Mount != null;

    bool Shoots => outfit.Weapon is Weapon.Bow or Weapon.Crossbow;

    public void Paint(Pen pen)
    {
        if (outfit.Mount is { } coat)
        {
            var horse = new Horse(coat, pose.Gait)
            {
                Trappings = outfit.Cape ?? outfit.Cloth, Barding = outfit.IsBarded ? outfit.Armour : null,
            };
            horse.Paint(pen, Put(FromTheHips, -2, -2, RiderScale));
        }
        else pen.Put(FromTheHips, 0, -6 - Math.Max(Leg(pose.NearLeg)[2].Y, Leg(pose.FarLeg)[2].Y));
    }

    /// <summary>With the origin between the hips, to be seated on anything.</summary>
    public void FromTheHips(Pen pen)
    {
        var (nearArm, farArm) = ArmJoints();
        Vector2[] near = Leg(IsMounted ? Astride : pose.NearLeg), far = IsMounted ? near : Leg(pose.FarLeg);
        using (pen.Placed(0, 0, 1, pose.Lean))
        {
            if (outfit.Cape is { } cape) Cape(pen, cape);
            if (Shoots) Quiver(pen);
            Arm(pen, farArm, outfit.Cloth.Deep(0.25f));
        }
        if (!IsMounted) Trouser(pen, far, Hemp.Deep(0.2f));
        Trouser(pen, near, Hemp.Pale(0.4f));
        Skirt(pen, near, far);
        using var lean = pen.Placed(0, 0, 1, pose.Lean);
        Trunk(pen);
        pen.Put(outfit.Head ?? (_ => Heads.Paint(pen, outfit)), 3, -74);
        if (outfit.Shield is { } face) pen.Put(Arms.Shield(face), farArm[2].X + 4, farArm[2].Y + 4, 0.42f);
        Wield(pen, nearArm[2], farArm[2]);
        Arm(pen, nearArm, outfit.Cloth);
        if (outfit.Armour is { } metal) Pauldron(pen, nearArm, metal);
    }

    static Vector2[] Leg(float[] angles) => Joints(Vector2.Zero, [36, 34], angles);

    (Vector2[] Near, Vector2[] Far) ArmJoints()
    {
        (float[] near, float[] far) = (outfit.Weapon, pose.Blow) switch
        {
            (Weapon.Bow, 0) => ([40, 110], [84, 92]),
            (Weapon.Bow, 1) => ([-86, 98], [88, 92]),
            (Weapon.Bow, 2) => ([-80, -140], [86, 90]),
            (Weapon.Bow, null) => (pose.NearArm, [34, 76]),
            (Weapon.Crossbow, not null) => ([10, 118], [58, 112]),
            (Weapon.Spear or Weapon.Halberd, 0) => ([-62, 10], [30, 70]),
            _ when IsMounted && pose.Blow == null => ((float[])[10, 64], (float[])[20, 56]),
            _ when outfit.Shield != null => (pose.NearArm, [36, 76]),
            _ => (pose.NearArm, pose.FarArm),
        };
        return (Joints(NearShoulder, [24, 23], near), Joints(FarShoulder, [24, 23], far));
    }

    static void Trouser(Pen pen, Vector2[] leg, Color cloth)
    {
        var calf = Vector2.Lerp(leg[1], leg[2], 0.35f);
        pen.Solid(cloth, Limb([leg[0], leg[1], calf], 13, 10, 8));
        var ankle = leg[2];
        pen.Solid(Soot.Pale(0.06f), Limb([calf, ankle], 7.5f, 6), ((Contour)"-7 -4!, 5 -5, 13 0, 18 -2!, 16 6!, -7 6!").Moved(ankle.X,
            ankle.Y));
    }

    void Skirt(Pen pen, Vector2[] near, Vector2[] far)
    {
        var length = outfit.HasLongRobe && !IsMounted ? 54 : 30;
        Vector2 back = new(Math.Min(near[1].X, far[1].X) - 15, length), front = new(Math.Max(near[1].X, far[1].X) + 13, length - 3);
        if (IsMounted)
        {
            back = new(-22, 22);
            front = new(30, 16);
        }
        var sag = (back + front) / 2 + new Vector2(0, 5);
        pen.Solid(outfit.Cloth, new Contour([new(-15, -14), new(16, -14), front, sag, back], [true, true, true, false, true]));
        pen.Wire(4, outfit.HasLongRobe ? Brass : outfit.Cloth.Deep(0.5f), new Contour([back, sag, front]).Moved(0, -2));
        pen.Line(2, Crease, new Contour([new(-5, -6), (back + sag) / 2]), new Contour([new(7, -6), (front + sag) / 2]));
        if (outfit.Armour is not { } metal) return;
        pen.Plates("-16 -10, 17 -10", new([back * new Vector2(0.9f, 0.6f), sag * 0.66f, front * new Vector2(0.85f, 0.6f)]), 2, 5, metal);
    }

    void Trunk(Pen pen)
    {
        pen.Solid(outfit.Cloth, "-8 -60!, 10 -60!, 20 -48, 20 -30, 16 -8!, -15 -8!, -19 -32, -19 -50");
        if (outfit.Armour is { } metal) pen.Plates("-18 -50, 2 -48, 20 -50", "-15 -12, 17 -12", 4, 5, metal);
        else pen.Rod(3.4f, Paper, "-4 -58, 8 -44", "13 -58, 8 -42, -4 -26");
        if (outfit.Weapon == Weapon.None) pen.Put(Scabbard, -6, -4, 1, 62);
        pen.Rod(6, Leather, "-14 -11, 15 -11");
        pen.Bead(9, -11, 4, Brass);
        if (outfit.Armour != null) pen.Rod(6, outfit.Cape ?? outfit.Cloth, "-10 -57, 4 -52, 14 -56");
    }

    void Cape(Pen pen, Color color)
    {
        var wind = IsMounted ? 12 + pose.Gait.Wind * 34 : pose.Lean * 2;
        using var place = pen.Placed(-6, -56, 1, wind);
        pen.Solid(color, "10 -2!, -10 0, -22 30, -34 78!, -20 74, -8 84!, 4 74, 14 78!");
        pen.Line(2.4f, Crease, "-6 8, -14 40, -20 74", "0 14, -3 46, -8 82");
    }

    static void Scabbard(Pen pen)
    {
        pen.Rod(5, Wine, "0 -26, 0 56");
        pen.Rod(3, Brass, "-6 -12, 6 -12", "0 50, 0 57", "-2 -27, 2 -27");
    }

    static void Quiver(Pen pen)
    {
        foreach (var degrees in Steps(146, 166, 3)) pen.Put(Arms.Arrow, -19, -52, 0.26f, degrees);
        pen.Rod(13, Leather, "-23 -56, -12 -16");
    }

    void Arm(Pen pen, Vector2[] arm, Color cloth)
    {
        Vector2[] sleeve = [arm[0], arm[1], Vector2.Lerp(arm[1], arm[2], 0.8f)];
        pen.Solid(Complexion, Oval(arm[2].X, arm[2].Y, 5.6f));
        var cuff = outfit.HasLongRobe ? 12 : 5.5f;
        pen.Solid(cloth, Limb(sleeve[..2], 9, 8), Limb(sleeve[1..], 8, cuff));
    }

    static void Pauldron(Pen pen, Vector2[] arm, Color metal)
    {
        var along = arm[1] - arm[0];
        using (pen.Placed(arm[0].X, arm[0].Y, 1, float.RadiansToDegrees(MathF.Atan2(-along.X, along.Y))))
            pen.Plates("-9 -3, 0 -9, 9 -3", "-11 13, 0 16, 11 13", 2, 3, metal, scales: true);
    }

    void Wield(Pen pen, Vector2 hand, Vector2 farHand)
    {
        void Hold(Motif weapon, float scale, float grip, float degrees) =>
            pen.Put(outfit.Arm ?? Put(Put(weapon, 0, -grip), 0, 0, scale), hand.X, hand.Y, 1, degrees);
        var swing = pose.Blow switch { 0 => -42, 1 => 48, _ => 104 };
        var thrust = 84 - pose.Lean;
        switch (outfit.Weapon)
        {
            case Weapon.Sabre: Hold(Arms.Sabre, 0.38f, 80, pose.Blow == null ? 28 : swing); break;
            case Weapon.Axe: Hold(Arms.Axe, 0.42f, 50, pose.Blow == null ? 24 : swing); break;
            case Weapon.Spear: Hold(Arms.Lengthened(Arms.Spear, 130), 0.44f, 20, pose.Blow == null ? 30 : thrust); break;
            case Weapon.Halberd: Hold(Arms.Lengthened(Arms.Halberd, 110), 0.46f, 26, pose.Blow == null ? 30 : thrust); break;
            case Weapon.Crossbow: Hold(Arms.Crossbow, 0.42f, 60, pose.Blow == null ? 55 : 90 - pose.Lean); break;
            case Weapon.Bow:
                pen.Put(Put(Arms.Bow, -21, 0), farHand.X, farHand.Y, 0.44f, pose.Blow == null ? 24 : -pose.Lean);
                if (pose.Blow < 2) pen.Put(Arms.Arrow, farHand.X - 16, farHand.Y, 0.3f, 90);
                break;
        }
    }
}
