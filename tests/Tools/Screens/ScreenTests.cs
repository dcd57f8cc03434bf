using Fenggu.Graphics;

namespace Fenggu.Tools.Tests;

/// <summary>Every sample is opened by one of four classes, which `./test` runs side by side.</summary>
public abstract class ScreenTest
{
    internal static readonly ScreenStudio Studio = new();

    protected static TheoryData<string> Quarter(int quarter) =>
        [.. ScreenStudio.Samples.Select(sample => sample.Name).Distinct().Where((_, index) => index % 4 == quarter)];

#pragma warning disable xUnit1015 // Each quarter has its own.
    [Theory, MemberData("Names")]
    public void A_screen_opens_draws_and_closes_without_a_flaw(string name)
    {
        Assert.True(Fonts.HasChinese, "no Chinese font is installed: run scripts/setup.sh");
        using var shot = Studio.Shoot(ScreenStudio.Samples.Single(sample => sample.Name == name), 960, 540);
        Assert.True(shot.Flaws.Count == 0, string.Join('\n', shot.Flaws));
    }
}

public sealed class ScreenATests : ScreenTest
{
    public static TheoryData<string> Names => Quarter(0);
}

public sealed class ScreenBTests : ScreenTest
{
    public static TheoryData<string> Names => Quarter(1);
}

public sealed class ScreenCTests : ScreenTest
{
    public static TheoryData<string> Names => Quarter(2);
}

public sealed class ScreenDTests : ScreenTest
{
    public static TheoryData<string> Names => Quarter(3);
}

public sealed class ScreenTests
{
    [Fact]
    public void Every_window_and_page_has_a_sample()
    {
        var shown = new HashSet<Type>();
        foreach (var sample in ScreenStudio.Samples)
        {
            var driver = Headless.StartWithStage(seed: 1);
            sample.Open();
            driver.Advance(sample.Seconds);
            shown.UnionWith(driver.All<Screen>().Select(screen => screen.GetType()));
        }
        Stage.Reset();
        var screens = typeof(Screen).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(Screen)) && type.IsSealed);
        Assert.Equal("", string.Join(' ', screens.Except(shown).Select(type => type.Name)));
    }

    [Theory]
    [InlineData("throws"), InlineData("cut off"), InlineData("outside"), InlineData("spills"), InlineData("no font"), InlineData("no size")]
    [InlineData("nobody paints")]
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
            _ => throw new InvalidOperationException("throws"),
        };

        using var shot = ScreenTest.Studio.Shoot(new Sample(flaw, 0, Broken), 320, 180);
        Assert.Contains(flaw, Assert.Single(shot.Flaws));
    }
}
