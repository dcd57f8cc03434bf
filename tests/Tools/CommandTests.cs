namespace Fenggu.Tools.Tests;

public class CommandTests
{
    [Theory]
    [InlineData("sound 无此曲 --out unheard")]
    [InlineData("lessons 体力 无此课 --out unseen")]
    [InlineData("scenes title 无此页 --out unseen")]
    [InlineData("events 界桥之战 无此事")]
    [InlineData("govern --as emperor --seeds 0")]
    [InlineData("simulate 赤壁之战 --years 1")]
    [InlineData("simulate --sead 7 --years 1")]
    public void A_word_that_a_command_does_not_know_is_refused(string line)
    {
        var words = line.Split(' ');
        var command = Discover.All<IDevCommand>().Single(command => command.Name == words[0]);
        Assert.Throws<UsageException>(() => command.Run(Arguments.For(command, words[1..])));
    }
}
