namespace Fenggu.Tools;

sealed class BuildContentCommand : IDevCommand
{
    public string Name => "build-content";

    public string Usage => "[--out FILE] [--lenient]  turns content/ into the pack; lenient: errors are only warnings";

    public int Run(Arguments arguments)
    {
        var file = Path.GetFullPath(arguments.Text("out") ?? ContentPack.FilePath);
        var lenient = arguments.Has("lenient");
        var build = ContentBuild.Run();
        foreach (var error in build.Errors) Console.WriteLine(lenient ? $"content: warning: {error}" : error);
        if (build.Errors.Count > 0 && !lenient) return 1;

        var pack = Catalogue.Database.MakePack();
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, pack);
        Console.WriteLine($"{Catalogue.Database.Tables.Sum(table => table.Rows.Count)} rows, {pack.Length / 1024} KiB");
        return 0;
    }
}

sealed class CheckCommand : IDevCommand
{
    public string Name => "check";

    public string Usage => $"[--report {string.Join('|', Discover.All<IContentReport>().Select(r => r.Name))}]  finds all errors of the content";

    public int Run(Arguments arguments)
    {
        var report = arguments.Text("report") is { } name
            ? Discover.All<IContentReport>().Find(known => known.Name == name) ?? throw new UsageException($"no report is called {name}")
            : null;
        var build = ContentBuild.Run();
        build.RunChecks();
        report?.Print(build, Console.Out);
        foreach (var error in build.Errors) Console.WriteLine(error);
        Console.WriteLine($"{build.Errors.Count} errors");
        return build.Errors.Count == 0 ? 0 : 1;
    }
}
