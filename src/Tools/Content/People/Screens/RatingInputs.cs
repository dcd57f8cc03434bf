namespace Fenggu.Tools;

/// <summary>A rating and its six sub-abilities to type in, with how the six stand to the rating.</summary>
sealed class RatingInputs : Section
{
    public RatingInputs(MissionAttr kind) : base($"{kind}", Theme.Gap)
    {
        Rating = new ShuZhiInput(M_G_Attribute.Main(kind));
        Subs = M_G_Attribute.Subs(kind).ConvertAll(sub => new ShuZhiInput(sub));
        var well = new Well(Theme.Gap);
        foreach (var sub in Subs) well.Add(sub);
        Add(Rating.Padded((32, 0)), well, Percent);
    }

    public ShuZhiInput Rating { get; }

    public IReadOnlyList<ShuZhiInput> Subs { get; }

    public Text Percent { get; } = new("", Theme.Small, Theme.Faded) { Align = Align.Center };

    public void Propose(int rating)
    {
        var values = AbilityDraw.Spread(AbilityDraw.RandomValue(rating));
        foreach (var (sub, value) in Subs.Zip(values)) sub.init(sub.Ability.f_type, value);
        JueSeShuZhiTest.SetPercent(rating, values.Sum(), Percent);
    }

    public void Changed(string value)
    {
        if (int.TryParse(value, out _)) JueSeShuZhiTest.SetPercent(Number(Rating), Subs.Sum(Number), Percent);

        static int Number(ShuZhiInput row) => int.TryParse(row.text, out var number) ? number : 0;
    }
}
