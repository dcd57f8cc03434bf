namespace Fenggu.Game;

/// <summary>The clouds over a city.</summary>
public sealed class CitySky : Sky
{
    public CitySky() => Add(new CityCloud(0).At(-160, -70), new CityCloud(1).At(1040, -130), new CityCloud(2).At(2060, 20));

    protected override void Drift(float steps)
    {
        foreach (var cloud in Children.OfType<CityCloud>()) cloud.Drift(steps);
    }
}
