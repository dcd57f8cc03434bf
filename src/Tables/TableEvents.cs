namespace Fenggu.Tables;

/// <summary>Tells of rows that come and go, in any table.</summary>
public sealed class TableEvents
{
    internal static readonly TableEvents Hub = new();

    public event Action<Row>? Added, Deleting, Deleted;

    /// <summary>The saved tables were replaced by a load or a clear.</summary>
    public event Action? Loaded;

    internal void OnAdded(Row row) => Added?.Invoke(row);

    internal void OnDeleting(Row row) => Deleting?.Invoke(row);

    internal void OnDeleted(Row row) => Deleted?.Invoke(row);

    internal void OnLoaded() => Loaded?.Invoke();
}
