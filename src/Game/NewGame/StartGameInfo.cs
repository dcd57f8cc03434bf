namespace Fenggu.Game;

/// <summary>The choices for the life that is being created, collected page by page on the title screen.</summary>
public sealed class StartGameInfo
{
    /// <summary>Not part of the session: the builder clears that, and reads the choices afterwards.</summary>
    public static StartGameInfo Info { get; set; } = new();

    public int slotid;
    /// <summary>剧本: the scenario.</summary>
    public M_JB_JuBen? juBen;
    /// <summary>角色: the role.</summary>
    public M_G_ZhuJue? jueSe;
    /// <summary>头像: the portrait.</summary>
    public M_G_ZhuJueTouXiangs? touXiang;
    public Sex sex;
    public string xing = "", ming = "", zi = "";
    /// <summary>职业: the profession.</summary>
    public ZhiYe zhiYe;
    /// <summary>势力: the faction to serve.</summary>
    public M_JB_ShiLi? shiLi;
    /// <summary>The five ratings, talents included.</summary>
    public int junshi, neizheng, moulue, wencai, wuyi;
    public bool hasTutor;

    public static void NewInfo(int slotid) => Info = new StartGameInfo { slotid = slotid };
}
