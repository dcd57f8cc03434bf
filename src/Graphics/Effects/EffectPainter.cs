using static Fenggu.Graphics.Pigments;
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>What flies, flashes or burns for a moment.</summary>
sealed class EffectPainter : IconPainter
{
    public EffectPainter()
    {
        AddFrames(Effect.Strike, Strike);
        AddFrames(Effect.Slash, Slash);
        AddFrames(Effect.Fire, Fire);
        AddFrames(Effect.Dust, Dust);
        AddPicture(EffectPicture.Ray, Rays, Finish.Plain);
        AddPicture(EffectPicture.Arrow, Put(Arms.Arrow, 0, 0, 1, 90), Finish.Plain, new(-136, -24, 136, 24));
    }

    protected override bool PaintsFrames => true;

    void AddFrames(Effect effect, Action<Pen, float> paint)
    {
        for (var frame = 0; frame < EffectPicture.Frames; frame++)
        {
            var age = (float)frame / EffectPicture.Frames;
            AddPicture(new EffectPicture(effect, frame).Path, pen => paint(pen, age), Finish.Plain);
        }
    }

    static void Strike(Pen pen, float age)
    {
        if (age < 0.6f) pen.Put(Implements.Burst(Color.Rgb(0xF9A83A)), 0, 0, age == 0.25f ? 1 : 0.55f, age * 60);
        if (age == 0) return;
        pen.Wire(7 * (1 - age), Paper.WithAlpha(1 - age), Arc(0, 0, 36 + age * 76));
        pen.Around(11, _ =>
        {
            var from = 20 + age * pen.Chance.Range(56, 76);
            pen.Line(12 * (1.1f - age), Color.Rgb(0xF9A83A), Segment(0, from, 0, from + 24));
        });
    }

    static void Slash(Pen pen, float age)
    {
        float head = Math.Min(80, -70 + age * 340), tail = -170 + age * age * 300;
        var inner = Steps(0, 1, 37).Select(part => Toward(float.Lerp(tail, head, part)) * (92 - 36 * (1 - age) * float.SinPi(part * part)));
        pen.Fill(Contour.Between(Arc(0, 0, 92, tail, head), Polygon([.. inner])), Toward(tail) * 90, Toward(head) * 90,
            Water.WithAlpha(0.2f), Color.White);
        pen.Line(5, Color.White, Arc(0, 0, 92, tail, head));
    }

    static void Fire(Pen pen, float age)
    {
        pen.Glow(0, 30, 100, 72, Color.Rgb(0xF9A83A).WithAlpha(0.6f));
        pen.Put(Nature.Fire(age + 0.3f), -50, 46, 0.5f);
        pen.Put(Nature.Fire(age + 0.6f), 48, 42, -0.56f);
        pen.Put(Nature.Fire(age), 0, 10, 0.9f);
        for (var spark = 0; spark < 9; spark++)
            pen.Fill(Oval(pen.Chance.Within(76), -96 * ((age + spark / 9f) % 1), 2, 3.6f), Straw.Pale(0.4f));
    }

    static void Dust(Pen pen, float age)
    {
        for (var puff = 0; puff < 9; puff++)
        {
            var x = (puff * 4 % 9 - 4) * (9 + age * 10);
            var y = 68 - pen.Chance.Range(0.3f, 1) * (9 - puff) * (4 + age * 12);
            var radius = pen.Chance.Range(17, 24) + age * 10;
            var presence = 1 - age * age * 1.2f;
            pen.Fill(Oval(x, y, radius), new(x - 10, y - radius), new(x + 10, y + radius), Paper.WithAlpha(presence),
                Earth.WithAlpha(presence * 0.6f));
            pen.Line(3, Leather.WithAlpha(presence * 0.8f), Arc(x, y, radius, 160, 370), Arc(x + 3, y + 2, radius * 0.45f, 120, 380));
        }
    }

    static void Rays(Pen pen)
    {
        pen.Around(31, _ =>
        {
            var half = pen.Chance.Range(34, 50);
            pen.Glow(0, -half, pen.Chance.Range(1.5f, 6), half, Color.White.WithAlpha(pen.Chance.Range(0.25f, 0.55f)));
        });
        pen.Glow(0, 0, 72, 72, Color.White.WithAlpha(0.9f));
    }
}
