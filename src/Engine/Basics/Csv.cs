using System.Globalization;
using CsvHelper;
using CsvHelper.Configuration;

namespace Fenggu.Engine;

/// <summary>One record of a CSV file, with the line on which it begins.</summary>
public sealed record CsvRecord(int Line, string[] Cells, string[] Headers)
{
    /// <summary>Empty where the record is shorter than the header.</summary>
    public string this[string header] => Cells.ElementAtOrDefault(Array.IndexOf(Headers, header)) ?? "";
}

/// <summary>The one reader of CSV: UTF-8, a header, `#` comments, trimmed cells. What it can't be sure of is a fault, never a guess.</summary>
public sealed class Csv
{
    readonly List<CsvRecord> records = [];
    readonly List<(int Line, string Text)> faults = [];

    public Csv(byte[] file)
    {
        using var text = new StreamReader(new MemoryStream(file));
        var isBad = false;
        using var parser = new CsvParser(text, new CsvConfiguration(CultureInfo.InvariantCulture)
        {
            AllowComments = true,
            TrimOptions = TrimOptions.Trim,
            BadDataFound = _ => isBad = true,
        });
        for (; parser.Read(); isBad = false)
        {
            var cells = parser.Record!;
            var raw = parser.RawRecord;
            // The parser stands on the record's last line.
            var line = parser.RawRow - cells.Sum(cell => cell.Count('\n'));
            if (raw.Contains('\uFFFD'))
            {
                faults.Add((line, "is not UTF-8"));
                return;
            }
            if (isBad || raw.Count('"') % 2 == 1) faults.Add((line, "has a quote that is not closed, or stands inside a cell"));
            else if (cells is not [""]) Take(line, cells);
        }
    }

    public CsvRecord? Header { get; private set; }

    public IReadOnlyList<CsvRecord> Records => records;

    public IReadOnlyList<(int Line, string Text)> Faults => faults;

    /// <summary>The records of a file that the content check has passed.</summary>
    /// <exception cref="InvalidDataException">It has a fault after all.</exception>
    public static IReadOnlyList<CsvRecord> Read(string path)
    {
        var csv = new Csv(File.ReadAllBytes(path));
        return csv.Faults is [var (line, text), ..] ? throw new InvalidDataException($"{path}:{line} {text}") : csv.Records;
    }

    void Take(int line, string[] cells)
    {
        if (Header == null)
        {
            Header = new(line, cells, cells);
            foreach (var (header, _) in cells.CountBy(cell => cell).Where(count => count.Value > 1))
                faults.Add((line, $"has the header 「{header}」 twice"));
        }
        else if (cells.Length > Header.Cells.Length) faults.Add((line, $"has {cells.Length} cells under {Header.Cells.Length} headers"));
        else records.Add(new(line, cells, Header.Cells));
    }
}
