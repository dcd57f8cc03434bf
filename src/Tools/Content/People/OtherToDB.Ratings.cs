using System.Globalization;

namespace Fenggu.Tools;

// The report of ratings by grade, and the ability ranges of the player's roles.
static partial class OtherToDB
{
    public static void CheckWuJiangShuXing()
    {
        foreach (var line in RatingLines()) Log.Info(line);
    }

    /// <summary>
    /// For each grade the mean of its persons' mean ratings, the highest and the lowest; only the heading for a grade nobody has.
    /// </summary>
    public static IEnumerable<string> RatingLines()
    {
        foreach (var grade in Enum.GetValues<WuJiang_Rare>())
        {
            yield return new string('-', 20);
            yield return grade.ToString();
            var persons = M_G_WuJiang.FindEntities(person => person.f_chusheng >= 1 && person.f_rare == grade);
            if (persons.Count == 0) continue;
            yield return "平均:" + Figure(persons.Sum(Mean) / persons.Count);
            yield return "最大:" + WithMean(persons.MaxBy(Mean)!);
            yield return "最小:" + WithMean(persons.MinBy(Mean)!);
        }

        static float Mean(M_G_WuJiang person) => M_G_Attribute.Ratings.Sum(rating => rating.In(person)) / 5f;
        static string WithMean(M_G_WuJiang person) => $"{person.f_name}:{Figure(Mean(person))}";
        static string Figure(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
    }

    public static void CreateZhuJue()
    {
        foreach (var ranges in M_G_ZhuJueNengLi.FindEntities(row => row.f_name == "墨家弟子")) RandomShuXing(ranges);
    }

    /// <summary>
    /// Takes the first number of each rating as its middle and draws all thirty-five ranges. A second run would lower them.
    /// </summary>
    public static void RandomShuXing(M_G_ZhuJueNengLi ranges)
    {
        foreach (var rating in M_G_Attribute.Ratings)
            foreach (var (sub, points) in M_G_Attribute.Subs(rating.f_type).Zip(AbilityDraw.Spread(RandomValue(Middle(rating)))))
                SetRange(sub, points);
        foreach (var rating in M_G_Attribute.Ratings) SetRange(rating, Middle(rating));

        int Middle(M_G_Attribute rating) => ranges.Get<List<int>>(rating.f_dbname).FirstOrDefault();
        void SetRange(M_G_Attribute ability, int middle) =>
            ranges.SetCell(ranges.Owner.Column(ability.f_dbname).Position, GetValueList(middle).ConvertAll(end => Math.Min(end, 100)));
    }

    public static int RandomValue(int shuxing) => AbilityDraw.RandomValue(shuxing);

    /// <summary>A range of 2 to 5 either side of a value, never below 1.</summary>
    public static List<int> GetValueList(int value)
    {
        var middle = Math.Max(1, value);
        var reach = Math.Min(middle - 1, Session.Dice.Range(2, 6));
        return [middle - reach, middle + reach];
    }
}
