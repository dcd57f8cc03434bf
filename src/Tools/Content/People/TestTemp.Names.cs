namespace Fenggu.Tools;

// 姓名: splits the historical names and fills the name pools from the rosters.
static partial class TestTemp
{
    /// <summary>
    /// Gives every general his surname, given name and courtesy name. A digit that tells namesakes apart is no part of them.
    /// </summary>
    public static void createXingMing()
    {
        foreach (var person in M_G_WuJiang.FindEntities(person => person.f_type != NPCType.NPC))
        {
            SplitName(person, WithoutDigits(person.f_name));
            if (M_T_WuJiang11.GetEntity(person.f_name) is { } row) person.f_zi = row.f_biaozi;
            else Log.Warning("No11:" + person.f_name);
        }
    }

    /// <summary>Pools the men's given names of one character.</summary>
    public static void createMing()
    {
        var men = M_T_WuJiang11.All.Concat<Row>(M_T_WuJiang13.FindEntities(row => row.f_sex == Sex.男));
        foreach (var name in men.Select(row => WithoutDigits(row.f_name)).Where(name => name.Length is 2 or 3))
            if (NamePools.HasSurname(name[..^1]) && NamePools.AddGivenName(name[^1..], Sex.男))
                Log.Info(name[^1..]);
    }

    /// <summary>Pools the characters of the men's courtesy names.</summary>
    public static void createZi()
    {
        foreach (var row in M_T_WuJiang11.All) NamePools.AddCourtesyName(row.f_biaozi, Sex.男);
    }

    static void SplitName(M_G_WuJiang person, string name)
    {
        if (name.Length < 2)
        {
            Log.Warning("/" + name);
            return;
        }
        var cut = name.Length == 2 ? 1 : 2;
        if (NamePools.HasSurname(name[..cut])) NamePools.AddGivenName(name[cut..], person.f_sex);
        else if (NamePools.HasSurname(name[..1])) cut = 1;
        else Log.Warning($"{name[..1]}/{name}");
        person.f_xing = name[..cut];
        person.f_ming = name[cut..];
    }

    static string WithoutDigits(string key) => key.TrimEnd("0123456789".ToCharArray());
}
