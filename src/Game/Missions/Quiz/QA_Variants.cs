namespace Fenggu.Game;

/// <summary>A chain that knows all companions from its start, the best duellist (单挑) first.</summary>
public sealed class QA_DT1 : QA_Common
{
    public QA_DT1(M_S_MissionII mission, M_G_MissionIIQA first) : base(mission, first) => NameAllCompanions(MissionAttr.武艺);
}

/// <summary>A chain that knows all companions from its start, the best debater (舌战) first.</summary>
public sealed class QA_SZ1 : QA_Common
{
    public QA_SZ1(M_S_MissionII mission, M_G_MissionIIQA first) : base(mission, first) => NameAllCompanions(MissionAttr.文才);
}

/// <summary>A chain with a duel against a real general.</summary>
public sealed class QA_DT2(M_S_MissionII mission, M_G_MissionIIQA first) : QA_Common(mission, first);

/// <summary>A chain with a debate against a real general.</summary>
public sealed class QA_SZ2(M_S_MissionII mission, M_G_MissionIIQA first) : QA_Common(mission, first);

/// <summary>A chain with a battle (战斗) against a stand-in.</summary>
public sealed class QA_ZD1(M_S_MissionII mission, M_G_MissionIIQA first) : QA_Common(mission, first);

/// <summary>A chain with a battle against a real general.</summary>
public sealed class QA_ZD2(M_S_MissionII mission, M_G_MissionIIQA first) : QA_Common(mission, first);
