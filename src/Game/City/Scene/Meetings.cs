namespace Fenggu.Game;

/// <summary>What comes of addressing a person in a facility.</summary>
public static class Meetings
{
    public static void Address(M_S_WuJiang person)
    {
        switch (person.f_npctype)
        {
            case NPCType.武将: GameDialogue.StartConversation(new D_WuJiang(person)); break;
            case NPCType.事件: GameQuest.IsQuestNPC(person); break;
            case NPCType.NPC: Serve(person); break;
        }
    }

    static void Serve(M_S_WuJiang townsman)
    {
        if (TalkOf(townsman) is { } talk) GameDialogue.StartConversation(talk);
        else if (SubjectOf(townsman) is { } subject) GameWindow.ShowTaiXueWindow().init(subject, townsman);
        GameTutor.Next(townsman.f_zhiye);
    }

    static DialogueInfo? TalkOf(M_S_WuJiang townsman) => townsman.f_zhiye switch
    {
        "跑堂" => new D_PaoTang(townsman),
        "商人" => new D_ShangRen(townsman),
        "米商" => new D_MiShang(townsman),
        "工匠" => new D_GongJiang(townsman),
        "医师" => new D_YiShi(townsman),
        "术士" => new D_ShuShi(townsman),
        "农夫" => new D_NongFu(townsman),
        "牧民" => new D_MuMin(townsman),
        "主簿" => new D_ZhuBu(townsman),
        "主记" => new D_ZhuJi(townsman),
        "长史" => new D_ZhangShi(townsman),
        "校尉" => new D_XiaoWei(townsman),
        "通缉" => new D_TongJi(townsman),
        _ => null,
    };

    static MissionAttr? SubjectOf(M_S_WuJiang teacher) => teacher.f_zhiye switch
    {
        "军事博士" => MissionAttr.军事,
        "内政博士" => MissionAttr.内政,
        "谋略博士" => MissionAttr.谋略,
        "文学博士" => MissionAttr.文才,
        "武学博士" => MissionAttr.武艺,
        _ => null,
    };
}
