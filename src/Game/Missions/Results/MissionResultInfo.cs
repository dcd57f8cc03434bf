namespace Fenggu.Game;

/// <summary>What the result panel shows of a mission, stratagem or battle. 贡献 is contribution.</summary>
public sealed class MissionResultInfo(string title)
{
    public string Title = title;
    public string Desc = "";

    /// <summary>Base contribution.</summary>
    public int JiBenGongXian;
    public int PlusGongXian;
    public int SkillGongXian;
    /// <summary>Contribution of the helpers.</summary>
    public int XieLiGongXian;
    /// <summary>Contribution of skills in the older missions; counted, not shown.</summary>
    public int JiNengGongXian;
    /// <summary>Contribution for completing.</summary>
    public int WanChengGongXian;
    public int TotalGongXian;

    public int star;
    /// <summary>The rating that rose, if any.</summary>
    public MissionAttr? NengLiUp;
    /// <summary>The mission, which the panel keeps while it is not over.</summary>
    public M_S_Mission? Mission;
    public bool isFinish;
    public MissionState state;
    public MissionResultType resultType;
}
