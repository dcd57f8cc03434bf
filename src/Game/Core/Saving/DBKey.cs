namespace Fenggu.Game;

/// <summary>The values shared by all lives. They are stored by name: renaming a member loses what players have under it.</summary>
public enum DBKey
{
    SavePath, BGM, SE, CunDangs = 4, LiLianPoint, TianFu, JueSe, DS埋点, DS人生剧, MailReadList, MailDeleteList,
    VelmorStatus, IosRank, IosShowZhiYin, PlayerID, VersionCode, CunDangs2, HistoryList, HistoryTempList, BGMVolume, SEVolume,
}
