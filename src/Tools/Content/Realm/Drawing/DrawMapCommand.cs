namespace Fenggu.Tools;

/// <summary>Draws the layout of the world map anew. The layout is committed, so that a change to it can be reviewed.</summary>
sealed class DrawMapCommand : IDevCommand
{
    public string Name => "draw-map";

    public string Usage => "[--picture FILE.png]  draw content/realm/world.txt from the geography, the cities and the roads";

    public int Run(Arguments arguments)
    {
        var build = ContentBuild.Run();
        var land = build.Land();
        var roads = Road.ReadAll(build);
        string[] sources = [Geography.File, build.FileOf<M_G_City>(), Road.File];
        // What is wrong with a whole file may be that it no longer fits the old layout.
        var slips = build.Errors.Where(error => error.Place.Line > 0 && sources.Contains(error.Place.File)).ToList();
        foreach (var slip in slips) Console.WriteLine(slip);
        if (land == null || slips.Count > 0) return 1;

        var draft = new MapDraft(land, M_G_City.All);
        var blocked = roads.Where(road => !draft.Lay(road)).ToList();
        foreach (var road in blocked) Console.WriteLine($"{road.Place} no way from {road.From.f_name} to {road.To.f_name}");
        var layout = draft.Finish();
        if (arguments.Text("picture") is { } file) new MapSketch(land, WorldLayout.Parse(layout)).Save(file);
        if (blocked.Count > 0) return 1;
        File.WriteAllText(Assets.PathOf(WorldLayout.File), layout);
        return 0;
    }
}
