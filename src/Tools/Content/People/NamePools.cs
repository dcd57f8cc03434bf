namespace Fenggu.Tools;

/// <summary>Adds to the pools from which names are made up, each entry once.</summary>
static class NamePools
{
    public static bool HasSurname(string surname) => M_G_Xing.GetEntity(surname) != null;

    /// <summary>False when the pool has it already for that sex.</summary>
    public static bool AddGivenName(string given, Sex sex)
    {
        if (M_G_Ming.FindEntity(row => row.f_name == given && row.f_sex == sex) != null) return false;
        var added = M_G_Ming.NewEntity();
        added.f_name = given;
        added.f_sex = sex;
        return true;
    }

    /// <summary>Takes a name of two characters apart. A character that either sex has in that position isn't added again.</summary>
    public static void AddCourtesyName(string name, Sex sex)
    {
        if (name.Length != 2) return;
        AddCharacter(name[..1], isFront: true, sex);
        AddCharacter(name[1..], isFront: false, sex);
    }

    static void AddCharacter(string character, bool isFront, Sex sex)
    {
        if (M_G_Zi.FindEntity(row => row.f_name == character && row.f_isfront == isFront) != null) return;
        var added = M_G_Zi.NewEntity();
        added.f_name = character;
        added.f_isfront = isFront;
        added.f_sex = sex;
    }
}
