namespace Fenggu.Graphics.Portraits;

using static Pigments;

/// <summary>Paints a <see cref="Posture"/>: both forearms, the hands, and what they hold.</summary>
sealed class Arms(Pen pen, Look look, Physique physique)
{
    const float ShortestForearm = 70;

    float HandSize => physique.Limb * (look.IsWoman ? 1.02f : 0.93f);

    public void PaintInFront()
    {
        if (look is { Stance: Stance.侍立, Prop: Prop.拱手 or Prop.笏板 })
        {
            using (pen.Warped(physique.Shape)) HandsInSleeves();
            return;
        }
        var (near, far, things) = new Postures(look, physique).Chosen;
        if (far != null && look.HasWideFarSleeve) SleeveOf(far, physique.FarElbow).PaintLining();
        if (look.HasWideSleeves) SleeveOf(near, physique.NearElbow).PaintLining();
        foreach (var thing in things) Paint(thing);
        if (far != null) Paint(far, physique.FarElbow, look.HasWideFarSleeve);
        Paint(near, physique.NearElbow, look.HasWideSleeves);
    }

    void Paint(Held thing)
    {
        using var place = pen.At(thing.X, thing.Y, thing.Degrees, thing.IsMirrored ? -1 : 1);
        if (look.HoldsPole) new Weapons(pen, look).Paint(thing.Slide);
        else if (look.HoldsSidearm) new Sidearms(pen, look).Paint();
        else
            using (pen.At(0, 0, 0, look.IsWoman ? 0.85f : 1)) new Props(pen, look).Paint();
    }

    void Paint(Hand hand, Vector2 elbow, bool isWide)
    {
        using (pen.Warped(point => hand.Place(point * HandSize))) new Hands(pen, look).Paint(hand.Gesture);
        if (isWide) SleeveOf(hand, elbow).PaintWide();
        else SleeveOf(hand, elbow).PaintTight();
    }

    // A hand close to its elbow pushes the elbow back.
    Sleeve SleeveOf(Hand hand, Vector2 elbow)
    {
        var joint = Hands.WristOf(hand.Gesture) * HandSize;
        var wrist = hand.Place(joint);
        var lack = Math.Max(0, ShortestForearm * physique.Limb - Vector2.Distance(elbow, wrist));
        return new(pen, look, elbow + hand.Place(joint - new Vector2(lack, 0)) - wrist, wrist, physique.Limb);
    }

    void HandsInSleeves()
    {
        if (look.Prop == Prop.笏板)
            using (pen.At(50, 430, 16)) new Props(pen, look).Paint();
        const string top = "40 400, 84 402, 120 424!, 156 436, 184 470";
        pen.Shade(-24, Ink.WithAlpha(0.35f), top);
        Robes.Cloth(pen, look, "40 400!, 84 402, 120 424!, 156 436, 184 470!, 214 560, 216 720!, 30 720!");
        pen.Fold(look.Robe, 24, "120 424, 134 520, 172 690", "184 468, 212 560, 216 720", "150 450, 170 520, 196 580");
        pen.Line(3, top);
        pen.Border("84 402, 94 480, 96 600, 116 720", 44, look.Trim.Deep(0.15f), look.Embroidery);
        Sleeve.Drape(pen, look, 40);
    }
}
