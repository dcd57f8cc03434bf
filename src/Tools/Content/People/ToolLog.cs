namespace Fenggu.Tools;

/// <summary>
/// The person and scenario tools log a fault in their data as a warning and go on. In the build every such line is an error.
/// </summary>
static class ToolLog
{
    public static void RunTools(this ContentBuild build, string file, params Action[] tools)
    {
        Log.Written += Note;
        try
        {
            foreach (var tool in tools) tool();
        }
        finally
        {
            Log.Written -= Note;
        }

        void Note(LogLevel level, string text)
        {
            if (level != LogLevel.Info) build.Error(file, text);
        }
    }

    /// <summary>Empties import sheets, so that they don't ship and the next run doesn't read them.</summary>
    public static void Discard(params Table[] sheets)
    {
        foreach (var row in sheets.SelectMany(sheet => sheet.Rows).Reverse().ToList()) row.Delete();
    }
}
