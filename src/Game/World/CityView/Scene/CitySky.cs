namespace Fenggu.Game;

/// <summary>The clouds over a city.</summary>
public sealed class CitySky : Node
{
    public CitySky()
    {
        IgnoresPointer = true;
        Add(new CityCloud(0).At(-160, -70), new CityCloud(1).At(1040, -130), new CityCloud(2).At(2060, 20));
    }
}
