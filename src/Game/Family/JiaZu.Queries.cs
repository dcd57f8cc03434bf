namespace Fenggu.Game;

/// <summary>家族: the player's household.</summary>
public static partial class JiaZu
{
    /// <summary>配偶: the spouse's family row; null while the player is unmarried.</summary>
    public static M_S_JiaZu? PeiOuJZ => M_S_JiaZu.FindEntity(member => member.f_ispeiou);

    public static M_S_WuJiang? PeiOu => PeiOuJZ?.f_chengyuan;

    public static M_G_TeChang? PeiOuTeChang => PeiOuJZ?.f_techang;

    public static bool hasTeChang(string name) => PeiOuTeChang?.f_name == name;

    public static bool isChild(M_S_WuJiang person) => person.f_fuqin == ZhuJue.I.f_name || person.f_muqin == ZhuJue.I.f_name;

    /// <summary>同族: whether they have a father or a mother in common.</summary>
    public static bool isTongZu(M_S_WuJiang a, M_S_WuJiang b) =>
        a.f_fuqin != "" && a.f_fuqin == b.f_fuqin || a.f_muqin != "" && a.f_muqin == b.f_muqin;
}
