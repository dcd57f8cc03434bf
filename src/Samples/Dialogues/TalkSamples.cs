namespace Fenggu.Samples;

/// <summary>The conversation panel with a line of the player's, and with a guest and six choices.</summary>
static class TalkSamples
{
    const string Visit = """
        title: 拜访
        ---
        guest: {$chenghu}远来辛苦。如今[em2]董卓[/em2]乱政，天下汹汹，\n不知{$chenghu}此来，是论[em1]兵法[/em1]，还是论[em1]诗文[/em1]？
        -> 请教用兵之道
        -> 切磋武艺
        -> 坐而论道
        -> 赠以[em11]七星宝刀[/em11]
        -> 愿与明公共事
        -> 告辞 #back
        ===
        """;

    [Sample("kit/talk-ill", Seconds = 2)]
    static void Illness()
    {
        ChooserSamples.Begin();
        GameDialogue.StartConversation(new D_ShengBing());
    }

    [Sample("kit/talk-choices", Seconds = 2)]
    static void Choices()
    {
        ChooserSamples.Begin();
        var guest = M_S_WuJiang.FindEntity(person => person.FullName() == "曹操")!;
        GameDialogue.StartConversation(new DialogueInfo
        {
            Script = TalkParser.Parse(nameof(TalkSamples), Visit),
            WuJiangs = { ["guest"] = guest.f_name },
            variables = { ["chenghu"] = ZhuJue.I.GetChengHu() },
        });
    }
}
