namespace Fenggu.Tools;

/// <summary>
/// The historical persons are as strong as the curve says by which missions and duties judge a rating. Otherwise they would
/// outdo a player of the same rating, or fall short of him.
/// </summary>
sealed class CheckStrengths : IContentCheck, IContentReport
{
    const float Tolerance = 0.02f;

    public string Name => "ratings";

    public void Check(ContentBuild build)
    {
        foreach (var band in Bands().Where(band => Math.Abs(band.Strength / band.Reference - 1) > Tolerance))
            build.Error(MasterList.File, Describe(band));
    }

    public void Print(ContentBuild build, TextWriter output)
    {
        foreach (var line in Bands().Select(Describe).Concat(OtherToDB.RatingLines())) output.WriteLine(line);
    }

    static IEnumerable<Band> Bands() =>
        from person in M_G_WuJiang.All
        where person.Abilities != null
        from rating in M_G_Attribute.Ratings
        let value = rating.In(person)
        let subs = M_G_Attribute.Subs(rating.f_type).Average(sub => (float)sub.In(person.Abilities!))
        group (Strength: (subs / 100 + 0.5f) * value, Reference: Reference(value)) by Math.Min(value / 10, 9) * 10 into band
        orderby band.Key
        select new Band(band.Key, band.Count(), band.Average(one => one.Strength), band.Average(one => one.Reference));

    static float Reference(int rating) => ((rating / 400f + 0.45f) * rating / 100 + 0.5f) * rating;

    static string Describe(Band band) =>
        $"{band.Count} ratings from {band.From} have a strength of {band.Strength:0.0}, the curve {band.Reference:0.0}";

    sealed record Band(int From, int Count, float Strength, float Reference);
}
