using Fenggu.Graphics;

namespace Fenggu.Tools.Tests;

public sealed class ScreenTests
{
    static readonly ScreenStudio Studio = new();

    public static TheoryData<string> Names => [.. ScreenStudio.Samples.Select(sample => sample.Name).Distinct()];

    [Theory, MemberData(nameof(Names))]
    public void A_screen_opens_draws_and_closes_without_a_flaw(string name)
    {
        Assert.True(Fonts.HasChinese, "no Chinese font is installed: run scripts/setup.sh");
        using var shot = Studio.Shoot(ScreenStudio.Samples.Single(sample => sample.Name == name), 960, 540);
        Assert.True(shot.Flaws.Count == 0, string.Join('\n', shot.Flaws));
    }

    [Theory]
    [InlineData("throws"), InlineData("cut off"), InlineData("outside"), InlineData("spills"), InlineData("no font"), InlineData("no size")]
    [InlineData("isn't built"), InlineData("nobody paints")]
    public void A_broken_screen_is_found_out(string flaw)
    {
        Node Broken() => flaw switch
        {
            "cut off" => new Text("这一行字放不进它的框里") { Width = 100, Height = 50 },
            "outside" => new Text("确定").Sized(200).At(2500, 0),
            "spills" => new VBox { new Button("甲"), new Button("乙") }.Sized(height: 100),
            "no font" => new Text("\U0010FFF0"),
            "no size" => new VBox { new Picture("Texture/TouXiang/关羽") },
            "nobody paints" => new Picture("Texture/Item/骆驼", 100, 100),
            "isn't built" => new Stack().With(_ => UnbuiltScreen.Report("SomeWindow")),
            _ => throw new InvalidOperationException("throws"),
        };

        using var shot = Studio.Shoot(new Sample(flaw, 0, Broken), 320, 180);
        Assert.Contains(flaw, Assert.Single(shot.Flaws));
    }
}
