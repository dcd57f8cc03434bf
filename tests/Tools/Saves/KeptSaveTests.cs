namespace Fenggu.Tools.Tests;

public sealed class KeptSaveTests : IDisposable
{
    static readonly string RichLife = Path.Combine(Assets.Root, "../tests/Tools/Saves/rich-life.save");

    readonly DirectoryInfo scratch = Directory.CreateTempSubdirectory("fenggu-test-");

    public void Dispose() => scratch.Delete(recursive: true);

    [Fact]
    public void A_rich_life_of_an_earlier_build_loads_without_a_lost_link()
    {
        Headless.Start(seed: 1);
        Assert.Empty(Catalogue.Database.LoadImage(File.ReadAllBytes(RichLife)));
        Assert.Empty(WorldFaults.Find());
        Assert.True(ZhuJue.I.IsGovernorOrRuler());
        Assert.NotEmpty(JiaZu.Children);
        Assert.NotEmpty(ZhuJue.I.GetBuQus());
    }

    /// <summary>A renamed one reads as a new one, and what it held is lost. One given up on purpose may be excepted here.</summary>
    [Fact]
    public void No_table_or_column_of_the_kept_life_has_been_renamed()
    {
        List<string> dropped = [];
        void Listen(LogLevel level, string text)
        {
            if (text.Contains(" is gone, and its ")) dropped.Add(text);
        }
        Headless.Start(seed: 1);
        Log.Written += Listen;
        Catalogue.Database.LoadImage(File.ReadAllBytes(RichLife));
        Log.Written -= Listen;
        Assert.Empty(dropped);
    }

    [Fact]
    public void The_kept_life_has_the_lessons_of_this_build_though_their_steps_have_been_renumbered()
    {
        static List<string> Steps() =>
            [.. M_S_TutorDetail.All.Select(step => $"{step.f_type} {step.f_index} {step.f_key} {step.f_event_name} {step.f_dialogue}")];
        Headless.Start(seed: 1);
        var shipped = Steps();
        Catalogue.Database.LoadImage(File.ReadAllBytes(RichLife));
        Assert.Equal(shipped, Steps());
    }

    [Fact]
    public void The_kept_life_can_be_played_on_for_a_year()
    {
        using var robot = new Robot(1, new Album(scratch.FullName), new() { IsDiligent = true, SavedLife = RichLife });
        Assert.Null(robot.Play(years: 1));
        Assert.True(Assert.Single(robot.Story.Years).Missions > 0);
    }

    [Fact]
    public void A_listed_name_that_the_content_has_lost_is_an_error()
    {
        Headless.Start(seed: 1);
        File.WriteAllText(Path.Combine(scratch.FullName, ShippedNames.FileName), ShippedNames.Extended(""));
        M_G_CaiLiao.Require("松木").f_name = "油松";
        var build = new ContentBuild(scratch.FullName);
        new CheckShippedNames().Check(build);
        M_G_CaiLiao.Require("油松").f_name = "松木";
        Assert.Contains("M_G_CaiLiao「松木」 is gone", $"{Assert.Single(build.Errors)}");
    }
}
