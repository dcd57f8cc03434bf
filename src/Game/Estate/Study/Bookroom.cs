namespace Fenggu.Game;

/// <summary>书斋: which books can be read, with whom, and how many copies at a sitting.</summary>
public static class Bookroom
{
    public const string Name = "书斋", Pavilion = "兰亭";

    public static Rare MaxRare => Mansion.LevelOf(Name) is >= 1 and <= 5 and var level ? (Rare)(level - 1) : Rare.下品;

    public static bool AllowsTeacher => Mansion.LevelOf(Pavilion) >= 1;

    public static bool AllowsBatch => Mansion.LevelOf(Pavilion) >= 2;

    public static List<M_S_WuJiang> Teachers => M_S_WuJiang.By_shili(ZhuJue.I.f_shili).FindAll(CanTeach);

    public static bool CanRead(M_S_LessonII book) => book.f_rare <= MaxRare;

    /// <summary>What can be read comes first, and the better before the plainer.</summary>
    public static List<M_S_LessonII> Books(MissionAttr? subject) =>
    [
        .. M_S_LessonII.All.Where(book => book.f_qty > 0 && book.f_type == (subject ?? book.f_type))
            .OrderByDescending(CanRead).ThenByDescending(book => book.f_rare),
    ];

    public static List<M_G_Attribute> Subjects(this M_S_LessonII book) => book.f_attrs.ConvertAll(M_G_Attribute.Require);

    public static bool CanTeach(M_S_WuJiang person) => !person.IsPlayer() && person.isDengChang() && person.f_qinmi >= Closeness.Friend;

    public static int VolumesTaught(M_S_WuJiang teacher, M_S_LessonII book) => Math.Min(book.f_juanshu,
        teacher.GetNengLi().Get(book.f_type.RatingColumn()).value switch { > 100 => 4, > 80 => 3, > 60 => 2, _ => 1 });

    /// <summary>As many as leave the reader in health.</summary>
    public static int SuggestedCopies(M_S_LessonII book) => CopiesFor(book, ZhuJue.f_tili - ZhuJue.IllBelow);

    public static int CopiesFor(M_S_LessonII book, int stamina) =>
        Math.Max(1, Toil.Stamina(book.f_day) is > 0 and var each ? Math.Min(stamina / each, book.f_qty) : book.f_qty);
}
