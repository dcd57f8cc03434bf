namespace Fenggu.Tools;

/// <summary>
/// What the process holds for pictures, as the system counts it, over as many of them as an hour of play shows: six years of
/// maps and cities in every season at several zooms, and every portrait.
/// </summary>
sealed class PictureMemoryBenchmark : IBenchmark
{
    const int Years = 6, PersonsASeason = 24;

    public IEnumerable<Figure> Measure()
    {
        var stage = Headless.StartWithStage(seed: 1).Stage;
        QuickLife.Start();
        var renderer = new ScreenStudio().Renderer;
        void Show(string path, float width, float height)
        {
            var picture = stage.Layer(1).Add(new Picture(path, width, height).At(1280, 720, Anchor.Center));
            renderer.Snapshot(stage, 1920, 1080).Dispose();
            picture.Destroy();
        }

        Show(M_S_WuJiang.GetEntity(0).TouXiang(), 256, 256);
        var before = NativeMegabytes();
        var most = 0.0;
        for (var turn = 0; turn < 4 * Years; turn++)
        {
            var season = (JiJie)(turn % 4);
            M_S_City.GetEntity(turn / 4).f_shili = "";
            foreach (var zoom in (float[])[0.5f, 1, 1.6f]) Show(MapGround.PathFor(season), MapSheet.Area.Width * zoom, MapSheet.Area.Height * zoom);
            foreach (var zoom in (float[])[1, 2.8f])
                Show(new CityPicture($"{season}", M_G_City.GetEntity(turn % 3).f_name).Path, 2560 * zoom, 1200 * zoom);
            foreach (var person in M_S_WuJiang.All.Skip(turn * PersonsASeason).Take(PersonsASeason)) Show(person.BanShen(), 800, 960);
            most = Math.Max(most, NativeMegabytes() - before);
        }
        yield return new("picture_memory", most, "MB");
    }

    public static double NativeMegabytes()
    {
        GC.Collect();
        return (Environment.WorkingSet - GC.GetGCMemoryInfo().TotalCommittedBytes) / 1e6;
    }
}
