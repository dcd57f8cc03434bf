namespace Fenggu.Tools;

/// <summary>Everybody draws from dice of his own, so that a change to one person leaves all others alone.</summary>
sealed class PersonalDice
{
    readonly Dictionary<string, ulong> kept = [];

    /// <param name="column">What they are thrown for: abilities, traits or gift.</param>
    public PersonalDice(ContentBuild build, string column)
    {
        foreach (var line in build.Sheet("people/dice.csv").Where(line => line[column] != ""))
            if (!ulong.TryParse(line[column], out var seed)) build.Error(line, $"{column}「{line[column]}」 is no whole number");
            else if (!kept.TryAdd(line["name"], seed)) build.Error(line, $"「{line["name"]}」 has {column} already");
    }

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
