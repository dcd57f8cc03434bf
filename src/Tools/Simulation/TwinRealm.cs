namespace Fenggu.Tools;

/// <summary>Doubles a freshly built world: beside every city, faction and person stands a twin, in a second realm of their own.</summary>
sealed class TwinRealm
{
    static readonly string[] Tables =
    [
        nameof(M_G_City), nameof(M_CityPath), nameof(M_CityBestPath), nameof(M_G_JiaZu), nameof(M_G_WuJiang),
        nameof(M_S_City), nameof(M_S_CityJianZhu), nameof(M_S_CityBingZhong), nameof(M_S_CityBingZhongPeiZhi), nameof(M_S_CityPoint),
        nameof(M_S_ShiLi), nameof(M_S_ShiLiGuanXi), nameof(M_S_BuQu),
        nameof(M_S_WuJiang), nameof(M_S_NengLi), nameof(M_S_Skill), nameof(M_S_BaoWu), nameof(M_S_BaoWuDetail),
    ];

    readonly Dictionary<Row, Row> twins = [];
    readonly HashSet<string> names = [.. M_S_City.All.Concat<Row>(M_S_WuJiang.All).Select(row => row.f_name)];

    public static void Add() => new TwinRealm().Build();

    /// <summary>The twins stand in shipped tables too, which only a fresh load of the pack takes back.</summary>
    public static void Remove() => Catalogue.Database.LoadPack(File.ReadAllBytes(ContentPack.FilePath));

    void Build()
    {
        var player = ZhuJue.I;
        foreach (var table in Tables.Select(name => Catalogue.Database.Find(name)!))
            foreach (var row in table.Rows.ToList())
                twins[row] = table.Add();
        foreach (var (row, twin) in twins)
            foreach (var column in row.Owner.Columns)
                twin.SetCell(column.Position, Twin(row.GetCell(column.Position)));
        ((M_S_WuJiang)twins[player]).f_npctype = NPCType.武将;
    }

    object? Twin(object? cell) => cell switch
    {
        Row row => twins.GetValueOrDefault(row, row),
        string text => TwinName(text),
        List<string> texts => texts.ConvertAll(TwinName),
        List<int> numbers => numbers.ToList(),
        _ => cell,
    };

    string TwinName(string text) => names.Contains(text) ? text + "′" : text;
}
