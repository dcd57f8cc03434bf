using System.Reflection;

namespace Fenggu.Tools;

/// <summary>The names of shipped rows that a save can hold, and the list of those that have been in players' hands.</summary>
static class ShippedNames
{
    public const string FileName = "shipped-names.txt";

    const string Heading = "# Saves know rows by these names, so none may go. `./dev names` adds the new ones; run it before a release.";

    /// <summary>Lines of scripts and recipes. They are named by their place, and play neither changes them nor points at them.</summary>
    static readonly Table[] Parts =
    [
        M_S_GameEventDetail.Table, M_S_GameEventResult.Table, M_S_GameEventTiaoJian.Table, M_S_LiShiEventDetail.Table,
        M_S_ZhuXianDetail.Table, M_S_ChengJiuReward.Table, M_S_ShengChanCaiLiao.Table,
    ];

    /// <summary>The saved tables, those that a saved column links to or names, and what a life was made from.</summary>
    static IEnumerable<Table> Tables => Catalogue.Database.Tables.Where(table => table.Family == Family.Saved)
        .SelectMany(table => table.Columns.Select(column => TargetOf(table, column)).Append(table)).OfType<Table>()
        .Concat([M_G_WuJiang.Table, M_JB_JuBen.Table, M_G_ZhuJue.Table]).Except(Parts);

    /// <summary>Each line is a table and a name, with a space between.</summary>
    public static IEnumerable<(int Line, string Table, string Name)> Listed(string text) =>
        from line in text.ReplaceLineEndings("\n").Split('\n').Index()
        let words = line.Item.Split(' ', 2)
        where words is [not "#", _]
        select (line.Index + 1, words[0], words[1]);

    /// <summary>The list with all that the tables now hold added to it.</summary>
    public static string Extended(string text)
    {
        var present = from table in Tables from row in table.Rows where row.f_name != "" select $"{table.Name} {row.f_name}";
        var lines = Listed(text).Select(entry => $"{entry.Table} {entry.Name}").Union(present).Order(StringComparer.Ordinal);
        return string.Join('\n', lines.Prepend(Heading)) + "\n";
    }

    static Table? TargetOf(Table table, Column column) => column.IsLink ? Catalogue.Database.TargetOf(column)
        : table.RowClass.GetProperty("f_" + column.Name)?.GetCustomAttribute<NamesAttribute>() is { } names
            ? Catalogue.Database.Find(names.RowClass.Name)
            : null;
}

/// <summary>No row that a player's save may refer to has been renamed or removed.</summary>
sealed class CheckShippedNames : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var (line, table, name) in ShippedNames.Listed(build.Text(ShippedNames.FileName)))
            if (Catalogue.Database.Find(table)?.Find(name) == null)
                build.Error(new Place(ShippedNames.FileName, line), $"{table}「{name}」 is gone, but saves refer to it: bring it back");
    }
}

/// <summary>`./dev names`: enters the content's new names in the list of those that must stay.</summary>
sealed class NamesCommand : IDevCommand
{
    public string Name => "names";

    public string Usage => $" adds the new names that saves can refer to to content/{ShippedNames.FileName}";

    public int Run(Arguments arguments)
    {
        Headless.Start(seed: 1);
        File.WriteAllText(Assets.PathOf(ShippedNames.FileName), ShippedNames.Extended(Assets.Text(ShippedNames.FileName)));
        return 0;
    }
}
