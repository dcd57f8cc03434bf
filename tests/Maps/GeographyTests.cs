namespace Fenggu.Maps.Tests;

public sealed class GeographyTests
{
    static readonly Geography Land = Geography.Parse("""
        # A lake, and a river that runs past it.
        lake 洞庭: 0,0 10,0
            10,10 0,10
        river 长江 2: 0,20 10,20 20,20
        """);

    [Theory]
    [InlineData(5, 5, "洞庭")]
    [InlineData(5, 15, null)]
    [InlineData(12, 20.9f, "长江")]
    [InlineData(12, 21.1f, null)]
    [InlineData(22, 20, null)]
    public void An_area_covers_its_inside_and_a_line_its_width(float x, float y, string? name) =>
        Assert.Equal(name, Land.Landforms.SingleOrDefault(landform => landform.Covers(new(x, y)))?.Name);

    [Theory]
    [InlineData("laek 洞庭: 1,1")]
    [InlineData("lake 洞庭 1,1")]
    [InlineData("lake 洞庭:")]
    [InlineData("lake 洞庭: 1,1 2")]
    public void A_slip_is_refused_with_its_line(string line) =>
        Assert.Equal(4, Assert.Throws<LandformException>(() => Geography.Parse("# Waters\nriver 河 1: 0,0\n  1,1\n" + line)).Line);
}
