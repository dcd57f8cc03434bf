namespace Fenggu.Tools;

/// <summary>The sheet in which the authoring screens keep what was saved on them. The build prefers it to its own draws.</summary>
sealed class SettledPersons(string path)
{
    public const string Sheet = "people/settled.csv";

    public static SettledPersons Shipped => new(Assets.PathOf(Sheet));

    /// <summary>Writes a person's line as he stands in the tables, in place of his earlier one.</summary>
    public void Store(M_G_WuJiang person, M_G_NengLi abilities)
    {
        var line = string.Join(',',
            person.f_name,
            person.f_hsasave ? 1 : 0,
            string.Join('|', M_G_Attribute.All.Select(ability => ability.In(ability.f_ismain ? person : abilities))),
            string.Join('|', M_G_ZhenXing.All.Where(formation => abilities.Get<bool>(formation.f_dbname)).Select(known => known.f_name)),
            string.Join('|', M_G_WuJiangSkill.By_wujiang(person).Select(skill => skill.f_skillname)));
        var others = File.ReadAllLines(path).Where(old => !old.StartsWith(person.f_name + ',', StringComparison.Ordinal));
        File.WriteAllText(path + ".new", string.Join('\n', others.Append(line)) + '\n');
        File.Move(path + ".new", path, overwrite: true);
    }

    public static void Apply(ContentBuild build, SheetLine line)
    {
        if (line.Link<M_G_WuJiang>("name") is not { Abilities: { } abilities } person) return;
        person.f_hsasave = line.Flag("done");
        var values = line.List("values").ConvertAll(text => line.ParseInt("values", text));
        if (values.Count != M_G_Attribute.All.Count) build.Error(line, $"needs {M_G_Attribute.All.Count} values");
        foreach (var (ability, value) in M_G_Attribute.All.Zip(values))
            (ability.f_ismain ? (Row)person : abilities).Set(ability.f_dbname, value);
        PersonRows.SetFormations(abilities, [.. Rows<M_G_ZhenXing>("formations").Select(formation => formation.f_zhenxing)]);
        PersonRows.SetSkills(person, Rows<M_G_Skill>("skills"));

        IEnumerable<T> Rows<T>(string header) where T : Row<T>, IRowClass =>
            line.List(header).Select(name => build.Find<T>(line, header, name)).OfType<T>();
    }
}
