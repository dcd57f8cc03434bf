namespace Fenggu.Graphics.Portraits;

/// <summary>Where a hand is and how it is turned; a mirrored one has its fingers to the left.</summary>
sealed record Hand(Gesture Gesture, float X, float Y, float Degrees, bool IsMirrored = false)
{
    public Vector2 Place(Vector2 point) => new Vector2(X, Y) + Vector2.Transform(point with { X = IsMirrored ? -point.X : point.X },
        System.Numerics.Matrix3x2.CreateRotation(float.DegreesToRadians(Degrees)));
}

/// <summary>Where the sitter's prop is gripped. A pole may slide down through the hand.</summary>
sealed record Held(float X, float Y, float Degrees, float Slide = 0, bool IsMirrored = false);

/// <summary>Both hands and what they hold. A far hand in a wide sleeve may hang unseen.</summary>
sealed record Posture(Hand Near, Hand? Far, params Held[] Things);

/// <summary>The posture of each stance, in the measures of the picture.</summary>
sealed class Postures(Look look, Physique physique)
{
    public Posture Chosen => look.Stance switch
    {
        Stance.横持 => Across,
        Stance.肩扛 => Shouldered,
        Stance.捋须 => StrokingBeard,
        Stance.抱臂 => Folded,
        Stance.抱拳 => Saluting,
        Stance.拄剑 => LeaningOnSword,
        Stance.指点 => Speaking,
        Stance.展卷 => Reading,
        _ => Standing,
    };

    bool IsArmed => look.HoldsPole || look.HoldsSidearm;

    Gesture Holding => look.IsWoman && !look.IsArmoured || look.Prop is Prop.羽扇 or Prop.竹笛 ? Gesture.Pinch : Gesture.Grip;

    float Outside => Math.Min(physique.FarElbow.X + 96, 262);

    Hand OnBelt => new(Gesture.Loose, physique.NearElbow.X + 112, 474, 16);

    Hand? FarAtRest => look.HasWideFarSleeve ? null : new(Gesture.Grip, physique.FarElbow.X - 122, 534, -34, IsMirrored: true);

    Hand Upright => new(Gesture.Clutch, Outside, 318, 0);

    Held UprightThing => new(Outside, 318, look.HoldsSidearm ? 2 : 0, Slide: 96);

    Posture Standing => look.Prop switch
    {
        Prop.双剑 or Prop.双戟 => Shouldered with { Far = Upright, Things = [.. Shouldered.Things, UprightThing] },
        _ when IsArmed => new(OnBelt, Upright, UprightThing),
        Prop.垂手 or Prop.拱手 => new(OnBelt, FarAtRest),
        Prop.佩剑 => new(new(Gesture.Grip, 4, 440, -16), FarAtRest, new Held(4, 440, -26)),
        Prop.瑶琴 => new(new(Gesture.Loose, -92, 476, -4), new(Gesture.Loose, 176, 330, 30, IsMirrored: true), new Held(66, 400, 24)),
        Prop.玉玺 => new(new(Gesture.Offering, -64, 424, -4), FarAtRest, new Held(30, 408, 0)),
        Prop.酒爵 => new(new(Holding, 6, 346, -12), FarAtRest, new Held(6, 346, 0)),
        _ => new(new(Holding, 10, 404, 6), FarAtRest, new Held(10, 404, 28)),
    };

    Posture Across => new(new(Gesture.Grip, -6, 506, 22), new(Gesture.Grip, 83, 314, 30, IsMirrored: true), new Held(83, 314, 25, 70));

    Posture Shouldered
    {
        get
        {
            var x = -58 * physique.Breadth;
            return new(new(Gesture.Grip, x, 368, -22), FarAtRest, new Held(x, 368, look.HoldsPole ? -23 : -30, 50, IsMirrored: true));
        }
    }

    Posture StrokingBeard
    {
        get
        {
            Hand hand = new(Gesture.Cupping, -48, look.Beard == Beard.长髯 ? 300 : 256, -32);
            return IsArmed ? new(hand, Upright, UprightThing)
                : look.Prop is Prop.垂手 or Prop.拱手 ? new(hand, FarAtRest)
                : new(hand, new(Holding, 72, 462, -4, IsMirrored: true), new Held(72, 462, look.Prop == Prop.佩剑 ? -16 : 14));
        }
    }

    Posture Folded => new(new(Gesture.Cupping, physique.FarElbow.X - 104, 404, -26),
        new(Gesture.Hidden, physique.NearElbow.X + 66, 372, 0, IsMirrored: true),
        look.HoldsPole ? [new Held(142, 380, 11, 40)] : look.Prop == Prop.佩剑 ? [new Held(128, 250, 14)] : []);

    Posture Saluting => new(new(Gesture.Cupping, -56, 346, -24), new(Gesture.Grip, 40, 336, 24, IsMirrored: true));

    Posture LeaningOnSword =>
        new(new(Gesture.Cupping, -62, 352, -8), new(Gesture.Grip, 22, 428, 4, IsMirrored: true), new Held(22, 452, 0));

    Posture Speaking => Standing with
    {
        Far = look.Motif % 2 == 0 || look.Prop == Prop.佩剑 ? new(Gesture.Pointing, Outside - 30, 350, -48)
            : new(Gesture.Offering, Outside - 44, 384, -30),
    };

    Posture Reading => new(new(Holding, -100, 384, -14), new(Holding, 72, 352, 32, IsMirrored: true), new Held(-14, 356, -5));
}
