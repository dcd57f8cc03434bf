namespace Fenggu.Game.Tests;

public class TalkScriptTests
{
    static readonly TalkAttribute Offer = new("试") { Roles = "guest", Variables = "gold name", Keys = "buy extra?" };

    internal static TalkScript Script(string body) => TalkParser.Parse("试.yarn", $"title: 试\n---\n{body}\n===");

    [Theory]
    [InlineData("$gold >= 300 and not $poor", true)]
    [InlineData("$gold - 1 >= 300 || $poor", false)]
    [InlineData("true or false and false", true)]
    [InlineData("(true or false) && false", false)]
    [InlineData("$name == \"关 羽\"", true)]
    [InlineData("$empty", false)]
    [InlineData("$empty != \"\"", false)]
    [InlineData("$poor == false", true)]
    [InlineData("-1 < 0", true)]
    public void Conditions_compare_values_and_bind_and_before_or(string condition, bool expected)
    {
        var variables = new TalkVariables { ["gold"] = 300, ["poor"] = false, ["name"] = "关 羽", ["empty"] = "" };
        Assert.Equal(expected, TalkExpressionParser.Parse(condition).Holds(variables));
    }

    [Fact]
    public void Places_are_filled_also_inside_what_is_put_in()
    {
        var variables = new TalkVariables { ["dialogue"] = "[var=chenghu]请{留步}", ["chenghu"] = "将军", ["gold"] = 5 };
        Assert.Equal("将军请{留步}\n6", new TalkText("[var=dialogue]\\n{$gold + 1}").Fill(variables));
    }

    [Theory]
    [InlineData("gest: 好", 3, "role")]
    [InlineData("<<TX host L>>", 3, "role")]
    [InlineData("guest: 好\n-> 买 <<if $glod > 1>>\n-> 走", 4, "variable")]
    [InlineData("-> 买\n    -> 真买\n        guest: [var=nmae]", 5, "variable")]
    [InlineData("<<if $gold>>\n<<else>>\n<<DM sell>>\n<<endif>>", 5, "key")]
    [InlineData("<<jump 别处>>", 3, "node")]
    [InlineData("<<if $gold>>\nguest: 好", 3, "has no <<endif>>")]
    [InlineData("guest: 好\n<<endif>>", 4, "has no <<if>>")]
    [InlineData("<<if gold>>\n<<endif>>", 3, "is no value")]
    [InlineData("<<wait 3>>", 3, "is none of")]
    [InlineData("guest: {$name", 3, "brace")]
    [InlineData("guest: [em1]好[/em2][em2]", 3, "[em1] has no partner")]
    [InlineData("<<stop>>\nguest: 好", 4, "no way leads")]
    [InlineData("guest: 好\n-> 再来\n    <<DM buy>>\n<<jump 试>>", 3, "never ends")]
    public void The_walk_finds_the_mistake_and_its_line(string body, int line, string message)
    {
        var problem = Assert.Single(TalkWalker.Check(Script(body), Offer));
        Assert.Equal(line, problem.Line);
        Assert.Contains(message, problem.Message);
    }

    [Theory]
    [InlineData("-> 好\n    <<DM finish>>\n-> 不\n    <<DM finish>>", true)]
    [InlineData("<<DM finish>>\n<<jump 试>>", true)]
    [InlineData("-> 好\n    <<DM finish>>\n-> 不", false)]
    [InlineData("-> 好 <<if $gold>>\n    <<DM finish>>", false)]
    [InlineData("<<if $gold>>\n<<stop>>\n<<endif>>\n<<DM finish>>", false)]
    public void Every_way_must_hand_the_game_on(string body, bool isSound) =>
        Assert.Equal(isSound, TalkWalker.Check(Script(body), new("试") { Variables = "gold", Finish = "finish" }).Count == 0);
}
