using Fenggu.Graphics;

namespace Fenggu.Tools;

/// <summary>Every city has a painting of its own.</summary>
sealed class CheckTownscapes : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var city in M_G_City.All)
        {
            var picture = new CityPicture("春", city.f_name);
            build.Expect(city, PictureCatalogue.Shipped.Describe(picture.Path) != null, "has no line in townscapes.csv");
        }
    }
}
