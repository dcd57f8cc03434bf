namespace Fenggu.Game;

/// <summary>The clouds over the map. The wind dies down a few seconds after the last input, so that an idle screen is not drawn again.</summary>
public sealed class MapSky : Node
{
    const int Clouds = 9;
    const float WindSeconds = 5, LullSeconds = 2;

    // Steps of the golden ratio spread the clouds evenly and without a pattern.
    const float Scatter = 0.618f;

    Job? wind;
    double stirredAt, blownAt;

    public MapSky() => Add(Enumerable.Range(0, Clouds).Select(i =>
        new MapCloud(i % 3, MapCloud.EastEdge - MapCloud.Round * (i * Scatter % 1), MapSheet.Area.Height * (i + 0.5f) / Clouds)
        {
            speed = 0.015f - 0.003f * (i % 4),
        }));

    static double Now => Stage.Current.Time;

    public void Stir()
    {
        stirredAt = Now;
        if (wind is { IsRunning: true }) return;
        blownAt = Now;
        wind = EveryFrame(Blow);
    }

    protected override void OnHidden() => wind?.Stop();

    void Blow()
    {
        var strength = Math.Clamp((float)(stirredAt + WindSeconds - Now) / LullSeconds, 0, 1);
        foreach (var cloud in Children.OfType<MapCloud>()) cloud.Drift(strength * (float)(Now - blownAt) / Stage.FixedStep);
        blownAt = Now;
        if (strength == 0) wind?.Stop();
    }
}
