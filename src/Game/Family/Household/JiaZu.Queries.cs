namespace Fenggu.Game;

/// <summary>家族: the player's household.</summary>
public static partial class JiaZu
{
    public const int AdultAge = 16, MostRaisings = 3;
    const int OwnFaceFrom = 6;

    /// <summary>配偶: the spouse's family row; null while the player is unmarried.</summary>
    public static M_S_JiaZu? PeiOuJZ => M_S_JiaZu.FindEntity(member => member.f_ispeiou);

    public static M_S_WuJiang? PeiOu => PeiOuJZ?.f_chengyuan;

    public static M_G_TeChang? PeiOuTeChang => PeiOuJZ?.f_techang;

    /// <summary>The children in the order of their birth, the grown ones too.</summary>
    public static List<M_S_JiaZu> Children => M_S_JiaZu.FindEntities(member => !member.f_ispeiou);

    public static List<M_S_JiaZu> Minors => Children.FindAll(child => !child.f_is_chengnian);

    /// <summary>The minors who are old enough to be taught.</summary>
    public static List<M_S_JiaZu> Pupils => Minors.FindAll(child => child.f_chengyuan.f_old > 1);

    /// <summary>The minors who are old enough for the ceremony of coming of age.</summary>
    public static List<M_S_JiaZu> Youths => Minors.FindAll(child => child.f_chengyuan.f_old >= AdultAge);

    /// <summary>The grown children who are alive, whomever they serve.</summary>
    public static List<M_S_WuJiang> Heirs =>
        [.. Children.Where(child => child.f_is_chengnian).Select(child => child.f_chengyuan).Where(person => !person.f_isdead)];

    public static bool hasTeChang(string name) => PeiOuTeChang?.f_name == name;

    public static bool isChild(M_S_WuJiang person) => person.f_fuqin == ZhuJue.I.f_name || person.f_muqin == ZhuJue.I.f_name;

    /// <summary>同族: whether they have a father or a mother in common.</summary>
    public static bool isTongZu(M_S_WuJiang a, M_S_WuJiang b) =>
        a.f_fuqin != "" && a.f_fuqin == b.f_fuqin || a.f_muqin != "" && a.f_muqin == b.f_muqin;

    /// <summary>身份: the title of the n-th son or daughter.</summary>
    public static string GetShenFen(Sex sex, int n) => n switch { 1 => "长", 2 => "次", _ => n.ChnNumber() } + (sex == Sex.女 ? "女" : "子");

    public static int CountChildren(Sex sex) => Children.Count(child => child.f_chengyuan.f_sex == sex);

    /// <summary>The half-length picture of a member. Little ones look much alike; then their own face shows, and grows with them.</summary>
    public static string PictureOf(M_S_JiaZu member) => member is { f_ispeiou: false, f_is_chengnian: false }
        ? ChildPicture(member.f_chengyuan)
        : member.f_chengyuan.BanShen();

    public static string ChildPicture(M_S_WuJiang child)
    {
        var hasOwnFace = child.f_old >= OwnFaceFrom && child.f_touxiang != "";
        Likeness likeness = hasOwnFace ? new(child.f_touxiang, child.f_old) : new(child.f_sex == Sex.女 ? "小女孩" : "小男孩");
        return new PortraitPicture(PortraitView.HalfLength, likeness).Path;
    }
}
