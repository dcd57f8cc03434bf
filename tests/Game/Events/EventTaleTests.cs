namespace Fenggu.Game.Tests;

/// <summary>Events as they are read, line by line.</summary>
public sealed class EventTaleTests : GameTest
{
    /// <summary>Begins the event on a stage, where its lines wait to be read.</summary>
    static DialogueInfo Begin(string name, string lord)
    {
        Headless.StartWithStage(seed: 1);
        QuickLife.Start(faction: lord);
        GameEventII.Begin(M_S_GameEvent.Require(name));
        return GameDialogue._info!;
    }

    static void ReadToQuestion()
    {
        while (GameDialogue.Running!.Choices.Count == 0) GameDialogue.Advance();
    }

    [Fact]
    public void Each_line_has_its_scene_and_its_speaker_on_his_side()
    {
        const string plain = "Texture/Interlude/3";
        const string armies = "Texture/Background/Duel";
        var tale = Begin("界桥之战_袁", lord: "袁绍");
        var talk = Session.State<Conversation>();
        List<(string, string?, bool)> seen = [];
        for (; seen.Count < 4; GameDialogue.Advance()) seen.Add((tale.Scenery!.Picture, talk.Speaker?.f_name, talk.SpeakerIsRight));
        Assert.Equal([(plain, null, false), (armies, "公孙瓒", true), (armies, "袁绍", false), (armies, "麴义", false)], seen);
        Assert.Equal($"{ZhuJue.I.f_xing}将军，你可愿往？", talk.Runner!.Line.Split('。')[^1]);
        Assert.Equal(["愿随先登，破他白马！", "末将愿留守中军"], talk.Runner.Choices.Select(choice => choice.Text));
        GameDialogue.Choose(1);
        Assert.StartsWith("自辰至午", talk.Runner!.Line);
        Assert.Null(talk.Speaker);
    }

    [Theory]
    [InlineData("反董诸侯开场", "反董诸侯", "西凉铁骑凌天子　关东义旗会诸侯", "青史")]
    [InlineData("算命", "算命", "祸福无门　吉凶有兆", "际遇")]
    public void A_tale_opens_with_its_title_its_couplet_and_its_seal(string name, string title, string couplet, string seal)
    {
        var frontispiece = Begin(name, lord: "袁绍").Scenery!;
        Assert.Equal((title, couplet, seal), (frontispiece.Title, frontispiece.Couplet, frontispiece.Seal));
    }

    [Fact]
    public void A_tale_knows_the_player_his_lord_his_home_and_his_purse()
    {
        var tale = (EventIICommon)Begin("界桥之战_袁", lord: "袁绍");
        var player = ZhuJue.I;
        Assert.Equal(
            $"{player.FullName()} {player.f_xing} 将军 袁绍 {ZhuJue.City!.ShowName()} {player.f_gold}",
            tale.GetText("[var=zhujuexingming] [var=zhujuexing] [var=zhujuechenghu] [var=junzhuxingming] [var=zhujuecity] [var=zhujuezijin]"));
        Assert.Equal((player.f_name, "袁绍"), (tale.WuJiangs[EventIICommon.PlayerRole], tale.WuJiangs[EventIICommon.LordRole]));
    }

    [Theory]
    [InlineData(0, "老夫为天下计")]
    [InlineData(1, "这才像话")]
    public void Each_answer_has_its_reply_and_then_the_tale_goes_on(int answer, string reply)
    {
        Begin("虎牢关之战_董", lord: "董卓");
        ReadToQuestion();
        GameDialogue.Choose(answer);
        Assert.StartsWith(reply, GameDialogue.Running!.Line);
        GameDialogue.Advance();
        Assert.StartsWith("西行路上", GameDialogue.Running!.Line);
    }

    [Theory]
    [InlineData(0, FightResult.Win, "你……是何人")]
    [InlineData(0, FightResult.Lost, "哈哈哈！关东果然无人")]
    [InlineData(1, FightResult.Win, "哈哈哈！关东果然无人")]
    public void Who_refuses_a_challenge_hears_what_the_beaten_hear(int answer, FightResult outcome, string tale)
    {
        Begin("虎牢关之战_盟", lord: "袁绍");
        ReadToQuestion();
        using var _ = SideTrip.StandIn(_ => outcome);
        GameDialogue.Choose(answer);
        Assert.StartsWith(tale, GameDialogue.Running!.Line);
    }

    [Theory]
    [InlineData(FightResult.Win, false, 300)]
    [InlineData(FightResult.Lost, true, 0)]
    public void Who_wins_a_man_over_with_words_saves_his_life(FightResult outcome, bool dies, int reward)
    {
        QuickLife.Start();
        GameEventII.Begin(M_S_GameEvent.Require("进封魏公_曹"));
        using var _ = SideTrip.StandIn(scene =>
        {
            Assert.Equal((Scenes.SheZhanTest, "荀彧"), (scene, SheZhanManager.EnemyWuJiang.f_name));
            return outcome;
        });
        GameDialogue.Choose(0);
        Assert.Equal((dies, reward), (M_S_WuJiang.Require("荀彧").f_isdead, ZhuJue.f_niangongxian));
    }
}
