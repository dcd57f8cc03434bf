namespace Fenggu.Game;

/// <summary>The painted map in its season, washed with the colours of the factions.</summary>
public sealed class MapGround : Picture
{
    public MapGround() : base(null, MapSheet.Area.Width, MapSheet.Area.Height)
    {
        Fit = Fit.Stretch;
        Lingers = true;
        Draft = MapPicture.Draft;
    }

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

    public static string PathFor(JiJie season) =>
        RealmWash.Over(new MapPicture($"{season}").Path, M_S_City.All.Select(city => (city.f_city, city.GetShiLi()?.Pigment())));

    public void Refresh() => Path = PathFor(Season);
}
