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

    /// <summary>A copy whose links lead to the rows that have the same ids in the tables now.</summary>
    public static object? Relink(object? cell) => cell switch
    {
        Row row => row.Owner.Find(row.Id),
        List<Row> rows => rows.Select(row => row.Owner.Find(row.Id)).OfType<Row>().ToList(),
        _ => Copy(cell),
    };
}
