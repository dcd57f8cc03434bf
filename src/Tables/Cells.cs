namespace Fenggu.Tables;

/// <summary>Operations on stored values of any kind (see <see cref="Row.GetCell"/>).</summary>
static class Cells
{
    public static object? Copy(object? cell) => cell switch
    {
        List<string> list => new List<string>(list),
        List<int> list => new List<int>(list),
        List<float> list => new List<float>(list),
        List<bool> list => new List<bool>(list),
        List<Vector2> list => new List<Vector2>(list),
        List<Row> list => new List<Row>(list),
        _ => cell,
    };

    /// <summary>Whether a cell in play still holds what was shipped. Links count by id; one to a deleted row is none.</summary>
    public static bool Equal(object? cell, object? shipped) => cell switch
    {
        Row { IsDeleted: true } => shipped is null,
        List<string> list => list.SequenceEqual((List<string>)shipped!),
        List<int> list => list.SequenceEqual((List<int>)shipped!),
        List<float> list => list.SequenceEqual((List<float>)shipped!),
        List<bool> list => list.SequenceEqual((List<bool>)shipped!),
        List<Vector2> list => list.SequenceEqual((List<Vector2>)shipped!),
        List<Row> list => list.Where(row => !row.IsDeleted).SequenceEqual((List<Row>)shipped!),
        _ => Equals(cell, shipped),
    };

    /// <summary>A copy whose links lead to the rows that have the same ids in the tables now.</summary>
    public static object? Relink(object? cell) => cell switch
    {
        Row row => row.Owner.Find(row.Id),
        List<Row> rows => rows.Select(row => row.Owner.Find(row.Id)).OfType<Row>().ToList(),
        _ => Copy(cell),
    };
}
