namespace Fenggu.Game;

/// <summary>The experience that learning brings in a main rating: more from a better source, less the higher one stands.</summary>
public static class ExperienceCurves
{
    const int Band = 10;
    const float Pace = 2.5f;

    static readonly int[][] ExperienceByGrade =
    [
        [65, 60, 55, 50, 45, 40, 30, 20, 10, 3, 1, 1, 1],
        [70, 65, 60, 55, 50, 45, 35, 25, 15, 5, 3, 1, 1],
        [75, 70, 65, 60, 55, 50, 40, 30, 20, 10, 5, 3, 1],
        [80, 75, 70, 65, 60, 55, 45, 35, 25, 15, 10, 5, 3],
        [85, 80, 75, 70, 65, 60, 50, 40, 30, 20, 15, 10, 5],
    ];

    static readonly (int Best, int[] Table)[] ExperienceByBest =
    [
        (100, [80, 75, 70, 65, 60, 55, 50, 40, 30, 20, 10, 5, 1]),
        (90, [75, 70, 65, 60, 55, 50, 40, 30, 20, 10, 5, 3, 1]),
        (75, [70, 65, 60, 55, 50, 40, 30, 20, 10, 5, 3, 2, 1]),
        (60, [65, 60, 55, 50, 40, 30, 20, 10, 5, 3, 3, 1, 1]),
        (int.MinValue, [60, 55, 50, 40, 30, 20, 10, 5, 3, 3, 1, 1, 1]),
    ];

    /// <param name="grade">Of the book or of the other person, 0 to 4.</param>
    public static int OfLesson(int grade, int rating, int times = 1) =>
        Mathf.FloorToInt(Worth(ExperienceByGrade.ElementAtOrDefault(grade) ?? ExperienceByGrade[0], rating) * times);

    /// <param name="best">The rating of the opponent, or of the best in the group.</param>
    public static int OfExercise(int rating, int best) =>
        Mathf.RoundToInt(Worth(ExperienceByBest.First(row => best >= row.Best).Table, rating));

    /// <summary>A table has an entry for every ten points and reads 1 beyond its end.</summary>
    static float Worth(int[] table, int rating)
    {
        int Entry(int band) => band < table.Length ? table[band] : 1;
        var from = Entry(rating / Band);
        var to = Entry(rating / Band + 1);
        return (from + rating % Band / (float)Band * (to - from)) * Pace;
    }
}
