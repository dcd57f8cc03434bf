namespace Fenggu.Tools.Tests;

public sealed class EventChecksTests
{
    const string Sound = """
        篇 进封魏公 212-215
        健在 荀彧
        结果 武将死亡 荀彧
        == 曹 曹操家
        景 殿堂
        荀彧：君子爱人以德。
        - [说服荀彧] 劝
        - 不劝
        @败
        旁白：空盒。
        完
        @胜
        旁白：{姓名}劝住了【令君】。
        胜免 武将死亡 荀彧
        == 其
        景 殿堂
        传令兵：报！
        """;

    [Fact]
    public void A_sound_episode_passes_and_a_victory_spares_only_in_its_own_variant()
    {
        Assert.Empty(ErrorsOf(Sound));
        Assert.Equal([SpecialFinishType.非特殊达成, SpecialFinishType.普通], M_S_GameEventResult.All.Select(result => result.f_finish_type));
    }

    [Theory]
    [InlineData("健在 荀彧", "健在 曹操", 6, "may be dead")]
    [InlineData("传令兵：", "传今兵：", 17, "did you mean 「传令兵」")]
    [InlineData("{姓名}", "{名姓}", 13, "variable")]
    [InlineData("【令君】", "【令君", 13, "no partner")]
    [InlineData("[说服荀彧] ", "", 4, "offers no answer [说服荀彧]")]
    [InlineData("@胜", "@赢", 4, "lacks 「@胜」")]
    [InlineData("完", "", 4, "runs on")]
    [InlineData("完", "转 败", 10, "leads back")]
    [InlineData("完", "转 何处", 10, "place「何处」")]
    [InlineData("报！", "报！\n完\n传令兵：又报！", 19, "no way leads")]
    [InlineData("== 其", "== 孙 孙权家", 4, "lacks its variant")]
    [InlineData("== 其", "== 孙 孙权家", 4, "0 variants")]
    [InlineData("曹操家", "华雄家", 4, "no family")]
    [InlineData("结果 武将死亡 荀彧", "结果 城市废墟 许昌", 3, "whoever holds it")]
    [InlineData("结果 武将死亡 荀彧", "结果 城市废墟 许倡", 3, "did you mean 「许昌」")]
    [InlineData("健在 荀彧", "必须 武将状态 荀彧 = TRUE", 2, "compares with")]
    [InlineData("报！", "报！董昭、【荀攸】的首级在此！", 17, "add 「结果 武将死亡 荀攸」")]
    [InlineData("报！", "报！荀攸听说董昭已死！", 17, "add 「结果 武将死亡 董昭」")]
    public void A_mistake_is_reported_at_its_line(string right, string wrong, int line, string message) =>
        Assert.Contains(ErrorsOf(Sound.Replace(right, wrong)), error => error.Place.Line == line && error.Text.Contains(message));

    static List<ContentError> ErrorsOf(string text)
    {
        Headless.Start(seed: 1);
        Table[] tables = [M_S_GameEvent.Table, M_S_GameEventDetail.Table, M_S_GameEventTiaoJian.Table, M_S_GameEventResult.Table];
        foreach (var row in tables.SelectMany(table => table.Rows).Reverse().ToList()) row.Delete();
        var build = new ContentBuild(Assets.Root);
        EventStep.Compile(build, "test.event", text);
        IContentCheck[] checks = [new CheckEventLines(), new CheckEventNames(), new CheckEpisodes(), new CheckDeaths()];
        foreach (var check in checks) check.Check(build);
        return [.. build.Errors.Where(error => error.Place.File == "test.event")];
    }
}
