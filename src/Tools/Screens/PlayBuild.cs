using System.Diagnostics;

namespace Fenggu.Tools;

/// <summary>The precompiled game that `./play` starts.</summary>
static class PlayBuild
{
    /// <summary>Brings it up to date and gives its folder.</summary>
    public static string Make()
    {
        var root = Path.GetDirectoryName(Assets.Root)!;
        using var build = Process.Start("bash", [Path.Combine(root, "play"), "--build"]);
        build.WaitForExit();
        return build.ExitCode == 0 ? Path.Combine(root, "artifacts", "play") : throw new InvalidOperationException("./play --build failed");
    }
}
