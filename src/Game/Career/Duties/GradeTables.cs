namespace Fenggu.Game;

/// <summary>What each grade, 九品 to 一品, may draw as a reward. A value that stands twice in a line is twice as likely.</summary>
static class GradeTables
{
    static readonly Rare[][] _ShuJiRareDictionary = Table<Rare>("0", "01", "01", "12", "123", "23", "234", "34", "4");

    static readonly Rare[][] _CaiLiaoRareDictionary = Table<Rare>("0", "01", "012", "012", "0123", "0123", "01234", "01234", "01234");

    static readonly Rare[][] _TuZhiRareDictionary = Table<Rare>("", "1", "112", "122", "1223", "12233", "122334", "123344", "1233444");

    static readonly MissionAttr[][] _ShuJiAttreDictionary =
        Table<MissionAttr>("4440", "44404401", "4444400123", "4400000123", "4440001123", "4400123", "4400123", "40123", "40123");

    static readonly int[][] _TongJiRareDictionary =
        Table<int>("", "", "0000000111", "0000111111", "0111111222", "1111222222", "1222222233", "2222233333", "2223333333");

    public static IReadOnlyList<Rare> BookRarities(GuanJie grade) => Line(_ShuJiRareDictionary, grade);

    public static IReadOnlyList<Rare> MaterialRarities(GuanJie grade) => Line(_CaiLiaoRareDictionary, grade);

    public static IReadOnlyList<Rare> BlueprintRarities(GuanJie grade) => Line(_TuZhiRareDictionary, grade);

    /// <summary>One entry for each of the year's wanted men: how dangerous he is, 0 to 3.</summary>
    public static IReadOnlyList<int> CriminalLevels(GuanJie grade) => Line(_TongJiRareDictionary, grade);

    public static M_S_LessonII? DrawBook(GuanJie grade)
    {
        var rarity = RandomA.One(BookRarities(grade));
        var subject = RandomA.One(Line(_ShuJiAttreDictionary, grade));
        return RandomA.Pick(M_S_LessonII.FindEntities(book => book.f_rare == rarity && book.f_type == subject));
    }

    public static M_S_ShengChanTuZhi? DrawBlueprint(GuanJie grade) =>
        BlueprintRarities(grade) is [_, ..] rarities ? RandomA.Pick(DutyPrizes.Blueprints(RandomA.One(rarities))) : null;

    static T[] Line<T>(T[][] table, GuanJie grade) => table[Math.Min((int)grade, (int)GuanJie.一品)];

    /// <summary>A line a grade, a digit a value.</summary>
    static T[][] Table<T>(params string[] lines) => [.. lines.Select(line => line.Select(digit => (T)(object)(digit - '0')).ToArray())];
}
