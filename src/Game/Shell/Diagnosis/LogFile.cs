using System.Text;

namespace Fenggu.Game;

/// <summary>
/// Writes every line of the log to a file that is begun anew with each start of the program. A full one is kept beside it, once.
/// </summary>
public sealed class LogFile : IDisposable
{
    public const string Name = "outLog.txt";

    const int FullAt = 2 << 20;

    readonly string outpath;

    public LogFile(string folder)
    {
        outpath = Path.Combine(folder, Name);
        Try(() =>
        {
            Directory.CreateDirectory(folder);
            File.WriteAllText(outpath, "", Encoding.UTF8);
        });
        Log.Written += Append;
    }

    public void Dispose() => Log.Written -= Append;

    // At once, so that the last words before a crash are on the disk.
    void Append(LogLevel level, string text) => Try(() =>
    {
        if (new FileInfo(outpath) is { Exists: true, Length: > FullAt }) File.Move(outpath, outpath + ".previous", overwrite: true);
        File.AppendAllText(outpath, text + "\n", Encoding.UTF8);
    });

    static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(error.Message);
        }
    }
}
