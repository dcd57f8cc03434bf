using System.Collections;

namespace Fenggu.Tools;

/// <summary>Notes the tables when a life is left for the title, and compares them when that life has been loaded again.</summary>
sealed class SaveWatch
{
    readonly Dictionary<string, Snapshot> left = [];
    GameController? watched;

    public int Compared { get; private set; }

    /// <summary>Call it after every frame: it must see a game scene before the player does anything in it.</summary>
    public void Observe()
    {
        if (GameController.instance is not { } scene || scene == watched) return;
        watched = scene;
        scene.WhenDestroyed(NoteLeaving);
        if (!left.Remove(Option.I.f_name, out var expected)) return;
        Compared++;
        if (expected.DifferenceTo(new()) is { } change) throw new FaultFound($"the save did not come back the same: {change}");
    }

    void NoteLeaving()
    {
        if (TestStart.StartAction is StartActionType.返回界面 or StartActionType.切换存档) left[Option.I.f_name] = new();
    }

    /// <summary>All saved cells, read without the code that writes a save.</summary>
    sealed class Snapshot
    {
        readonly List<(Row Row, Column Column, object? Value)> cells =
        [
            .. from table in Catalogue.Database.Tables
               where table.Family == Family.Saved
               from row in table.Rows
               from column in table.Columns
               select (row, column, Frozen(row.GetCell(column.Position))),
        ];

        public string? DifferenceTo(Snapshot later)
        {
            foreach (var (was, now) in cells.Zip(later.cells))
                if (was.Row != now.Row) return $"{now.Row} stands where {was.Row} stood";
                else if (!Equals(was.Value, now.Value) && !IsSharedMark(now.Row, now.Column, now.Value))
                    return $"{was.Column.Name} of {was.Row} was {was.Value} and is {now.Value}";
            return cells.Count == later.cells.Count ? null : $"it had {cells.Count} cells and has {later.cells.Count}";
        }

        /// <summary>A letter that was read or deleted in another life meanwhile is so in all.</summary>
        static bool IsSharedMark(Row row, Column column, object? value) => row is M_S_Mail && value is true && column.Name switch
        {
            "isread" => DB.LoadKeyToList(DBKey.MailReadList).Contains(row.f_name),
            "isdelete" => DB.LoadKeyToList(DBKey.MailDeleteList).Contains(row.f_name),
            _ => false,
        };

        static object? Frozen(object? cell) => cell is IList list ? string.Join(", ", list.Cast<object>().Select(Told)) : cell;

        static string Told(object item) => item is Row row ? $"{row} {row.Id}" : $"{item}";
    }
}
