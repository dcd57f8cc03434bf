namespace Fenggu.Game;

/// <summary>The clouds over the map.</summary>
public sealed class MapSky : Sky
{
    const int Clouds = 9;

    // Steps of the golden ratio spread the clouds evenly and without a pattern.
    const float Scatter = 0.618f;

    public MapSky()
    {
        Width = MapSheet.Area.Width;
        Height = MapSheet.Area.Height;
        Clip = true;
        Add(Enumerable.Range(0, Clouds).Select(Cloud));
    }

    protected override void Drift(float steps)
    {
        foreach (var cloud in Children.OfType<MapCloud>()) cloud.Drift(steps);
    }

    static MapCloud Cloud(int i) =>
        new(i % 3, MapCloud.EastEdge - MapCloud.Round * (i * Scatter % 1), MapSheet.Area.Height * (i + 0.5f) / Clouds);
}
