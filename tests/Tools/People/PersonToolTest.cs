namespace Fenggu.Tools.Tests;

/// <summary>The shipped content without persons, pooled names and scenarios, for the tools to fill. Keeps what they log.</summary>
public abstract class PersonToolTest : IDisposable
{
    protected PersonToolTest()
    {
        Headless.StartWithStage(1);
        Table[] made =
        [
            M_G_WuJiang.Table, M_G_NengLi.Table, M_G_WuJiangSkill.Table, M_G_Ming.Table, M_G_Zi.Table, M_JB_JuBen.Table, M_JB_ShiLi.Table,
            M_JB_ShiLiGuanXi.Table, M_JB_City.Table, M_JB_WuJiang.Table, M_JB_BuQu.Table, M_JB_BaoWu.Table,
        ];
        foreach (var row in made.SelectMany(table => table.Rows).Reverse().ToList()) row.Delete();
        Log.Written += Note;
    }

    protected List<string> Logged { get; } = [];

    public virtual void Dispose()
    {
        Log.Written -= Note;
        Catalogue.Database.Empty();
    }

    protected static T Add<T>(string name, Action<T>? fill = null) where T : Row<T>, IRowClass
    {
        var row = Row<T>.NewEntity();
        row.f_name = name;
        fill?.Invoke(row);
        return row;
    }

    protected static M_G_WuJiang Person(string name, int rating = 60) => Add<M_G_WuJiang>(name, person =>
    {
        person.f_type = NPCType.武将;
        person.f_xing = name[..1];
        person.f_ming = name[1..];
        person.f_chusheng = 160;
        foreach (var ability in M_G_Attribute.Ratings) person.Set(ability.f_dbname, rating);
    });

    void Note(LogLevel level, string text) => Logged.Add(text);
}
