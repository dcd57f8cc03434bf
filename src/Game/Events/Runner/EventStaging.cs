namespace Fenggu.Game;

/// <summary>
/// The look of an event, kept in its row's two lists: the numbers are the lines at which the picture changes, the texts those
/// pictures, and the text under the number 0 is the couplet beneath the title.
/// </summary>
public static class EventStaging
{
    public const int CoupletRow = 0;

    public static void Add(M_S_GameEvent row, int line, string text)
    {
        row.f_param_int = [.. row.f_param_int, line];
        row.f_param_str = [.. row.f_param_str, text];
    }

    /// <summary>The scenery that comes with a line; null where the last one stays.</summary>
    public static Scenery? At(M_S_GameEvent row, int line) =>
        Entry(row, line) is { } picture ? new(picture, row.f_event_id.Replace("开场", ""), Entry(row, CoupletRow) ?? "", SealOf(row)) : null;

    static string SealOf(M_S_GameEvent row) => row.f_gameeventtype == GameEventType.历史事件 ? "青史" : "际遇";

    static string? Entry(M_S_GameEvent row, int line) => row.f_param_str.ElementAtOrDefault(row.f_param_int.IndexOf(line));
}
