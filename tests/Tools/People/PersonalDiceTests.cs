namespace Fenggu.Tools.Tests;

public sealed class PersonalDiceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        Catalogue.Database.Empty();
    }

    [Fact]
    public void A_new_person_changes_nobody_elses_abilities_traits_or_favourite_gift()
    {
        ContentCopy.Into(folder);
        ContentBuild.Run(folder);
        var before = M_G_WuJiang.All.Select(Draws).ToList();

        var file = Path.Combine(folder, MasterList.File);
        var lines = File.ReadAllLines(file).ToList();
        var first = lines.FindIndex(line => line.StartsWith("何进,"));
        lines.Insert(first, lines[first].Replace("何进,", "何苗,"));
        File.WriteAllLines(file, lines);
        ContentBuild.Run(folder);

        Assert.Equal(before, M_G_WuJiang.All.Where(person => person.f_name != "何苗").Select(Draws));
    }

    static string Draws(M_G_WuJiang person)
    {
        var abilities = M_G_Attribute.SubAbilities.Select(ability => ability.In(person.Abilities!));
        return $"{person.f_name}: {string.Join(' ', abilities)} {string.Join(' ', person.f_xingges)} {person.f_special_like}";
    }
}
