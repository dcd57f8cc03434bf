namespace Fenggu.Tools;

/// <summary>Everybody draws from dice of his own, so that a change to one person leaves all others alone.</summary>
/// <param name="column">What they are thrown for: abilities, traits or gift.</param>
sealed class PersonalDice(ContentBuild build, string column)
{
    readonly Dictionary<string, ulong> kept = build.Sheet("people/dice.csv").Where(line => line[column] != "")
        .ToDictionary(line => line["name"], line => ulong.Parse(line[column]));

    public void TakeThoseOf(string name) => Session.Begin(kept.TryGetValue(name, out var seed) ? seed : ContentBuild.SeedOf(name));

    public void ThrowForEverybody(Action<M_G_WuJiang> draw)
    {
        foreach (var person in M_G_WuJiang.All)
        {
            TakeThoseOf(person.f_name);
            draw(person);
        }
    }
}
