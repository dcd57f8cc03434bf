using System.Text;

namespace Fenggu.Tables;

/// <summary>
/// A row's 128-bit identity. The high half tells the table; the low half counts the rows made in play, or, for a shipped row,
/// follows from its name, so that a save still fits after the next release.
/// </summary>
public readonly record struct RowId(ulong High, ulong Low)
{
    const ulong ShippedMark = 1UL << 63;

    public bool IsShipped => (High & ShippedMark) != 0;

    internal static RowId Fresh(Table table, ulong number) => new(table.Key & ~ShippedMark, number);

    internal static RowId Shipped(Table table, ulong low) => new(table.Key | ShippedMark, low);

    internal static RowId Shipped(Table table, string name, int namesakesBefore) => Shipped(table, Hash($"{name}\n{namesakesBefore}"));

    internal static ulong Hash(string text) => Hash(Encoding.UTF8.GetBytes(text));

    /// <summary>FNV-1a, the same in every run of the program.</summary>
    internal static ulong Hash(ReadOnlySpan<byte> bytes)
    {
        var hash = 14695981039346656037;
        foreach (var b in bytes) hash = (hash ^ b) * 1099511628211;
        return hash;
    }
}
