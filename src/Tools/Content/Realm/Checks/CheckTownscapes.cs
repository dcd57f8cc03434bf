using Fenggu.Graphics;

namespace Fenggu.Tools;

/// <summary>Every city has a painting of its own.</summary>
sealed class CheckTownscapes : IContentCheck
{
    public void Check(ContentBuild build)
    {
        foreach (var city in M_G_City.All)
            build.Expect(city, PictureCatalogue.Shipped.Describe($"Texture/City/春_{city.f_name}") != null, "has no line in townscapes.csv");
    }
}
