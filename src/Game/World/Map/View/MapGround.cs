namespace Fenggu.Game;

/// <summary>The painted map in its season, washed with the colours of the factions.</summary>
public sealed class MapGround : Picture
{
    // Seen for the moment that the first painting takes.
    static readonly Color Parchment = Color.Rgb(0xD9CBA0);

    public MapGround() : base(null, MapSheet.Area.Width, MapSheet.Area.Height) =>
        (Fit, Lingers, Background) = (Fit.Stretch, true, Parchment);

    public JiJie Season
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    }

    public void Refresh() =>
        Path = RealmWash.Over($"Texture/Map/{Season}", M_S_City.All.Select(city => (city.f_city!, city.GetShiLi()?.f_color)));
}
