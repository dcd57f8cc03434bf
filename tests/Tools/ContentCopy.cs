namespace Fenggu.Tools.Tests;

/// <summary>The content's files in a folder where a test may change them.</summary>
static class ContentCopy
{
    public static void Into(string folder)
    {
        foreach (var file in Assets.List(""))
        {
            var copy = Path.Combine(folder, file);
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(Assets.PathOf(file), copy);
        }
    }
}
