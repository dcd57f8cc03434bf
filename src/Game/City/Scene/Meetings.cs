namespace Fenggu.Game;

/// <summary>The player addresses a person whom an event has put into a facility.</summary>
public delegate void QuestPersonHook(M_S_WuJiang person);

/// <summary>What comes of addressing a person in a facility. Whoever has nothing to offer yet says so in his own words.</summary>
public static class Meetings
{
    static readonly Dictionary<string, MissionAttr> Subjects = new()
    {
        ["军事博士"] = MissionAttr.军事, ["内政博士"] = MissionAttr.内政, ["谋略博士"] = MissionAttr.谋略,
        ["文学博士"] = MissionAttr.文才, ["武学博士"] = MissionAttr.武艺,
    };

    /// <summary>The conversation of each trade. It is held as soon as the game has a class of that name that takes the person.</summary>
    static readonly Dictionary<string, string> Talks = new()
    {
        ["商人"] = "D_ShangRen", ["跑堂"] = "D_PaoTang", ["术士"] = "D_ShuShi", ["医师"] = "D_YiShi", ["校尉"] = "D_XiaoWei",
        ["工匠"] = "D_GongJiang", ["牧民"] = "D_MuMin", ["主记"] = "D_ZhuJi", ["主簿"] = "D_ZhuBu", ["长史"] = "D_ZhangShi",
        ["米商"] = "D_MiShang", ["通缉"] = "D_TongJi", ["农夫"] = "D_NongFu",
    };

    public static void Address(M_S_WuJiang person)
    {
        if (person.f_npctype == NPCType.武将) GameDialogue.StartConversation(Talk("D_WuJiang", person) ?? new D_HanXuan(person));
        else if (person.f_npctype == NPCType.事件) Hooks.Top<QuestPersonHook>()?.Invoke(person);
        else if (person.f_npctype == NPCType.NPC)
        {
            Serve(person);
            Tutorial.Report(person.f_zhiye);
        }
    }

    static void Serve(M_S_WuJiang townsman)
    {
        if (Talks.TryGetValue(townsman.f_zhiye, out var talk))
            GameDialogue.StartConversation(Talk(talk, townsman) ?? new D_GaiRi(townsman));
        else if (Subjects.TryGetValue(townsman.f_zhiye, out var subject)) GameWindow.ShowTaiXueWindow().init(subject, townsman);
    }

    static DialogueInfo? Talk(string className, M_S_WuJiang person) =>
        Type.GetType($"{typeof(DialogueInfo).Namespace}.{className}") is { } type
            ? (DialogueInfo?)Activator.CreateInstance(type, person)
            : null;
}
