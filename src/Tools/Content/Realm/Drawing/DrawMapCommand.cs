namespace Fenggu.Tools;

/// <summary>Draws the layout of the world map anew. The layout is committed, so that a change to it can be reviewed.</summary>
public sealed class DrawMapCommand : IDevCommand
{
    public string Name => "draw-map";

    public string Usage => "[--picture FILE.png]  draw content/realm/world.txt from the geography, the cities and the roads";

    public int Run(Arguments arguments)
    {
        var build = ContentBuild.Run();
        var draft = new MapDraft(Geography.Shipped, M_G_City.All);
        var blocked = Road.ReadAll(build).Where(road => !draft.Lay(road)).ToList();
        foreach (var road in blocked) Console.WriteLine($"{road.Place} no way from {road.From.f_name} to {road.To.f_name}");
        var slips = build.Errors.Where(error => error.Place is { File: Road.File, Line: > 0 }).ToList();
        foreach (var slip in slips) Console.WriteLine(slip);
        var layout = draft.Finish();
        if (arguments.Text("picture") is { } file) new MapSketch(Geography.Shipped, WorldLayout.Parse(layout)).Save(file);
        if (blocked.Count + slips.Count > 0) return 1;
        File.WriteAllText(Assets.PathOf(WorldLayout.File), layout);
        return 0;
    }
}
