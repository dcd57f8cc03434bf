namespace Fenggu.Game;

/// <summary>The slot-list file.</summary>
public static class CunDang2Manager
{
    public static string FileName => DBKey.CunDangs2.ToKeyString();

    public static void Save(List<CunDang> slots) => DataFolder.Current.Write(FileOf(slots));

    /// <summary>Null when there is no file; throws an IOException when the file holds no slot list.</summary>
    public static List<CunDang>? Load() => DataFolder.Current.Read(FileName) is { } bytes ? GetSave(Records.Read<CunDangNew>(bytes)) : null;

    public static DataFile FileOf(List<CunDang> slots) => Records.File(FileName, CreateSave(slots));

    public static CunDangNew CreateSave(List<CunDang> slots) => new()
    {
        uid = slots.ConvertAll(slot => slot.uid),
        slotid = slots.ConvertAll(slot => slot.slotid),
        touxiang = slots.ConvertAll(slot => slot.touxiang),
        playername = slots.ConvertAll(slot => slot.playername),
        old = slots.ConvertAll(slot => slot.old),
        year = slots.ConvertAll(slot => slot.year),
        guanzhi = slots.ConvertAll(slot => slot.guanzhi),
        isplaying = slots.ConvertAll(slot => slot.isplaying),
        savepath = slots.ConvertAll(slot => slot.savepath),
    };

    public static List<CunDang> GetSave(CunDangNew stored) => [.. stored.savepath.Select((_, i) => new CunDang
    {
        uid = GetString(stored.uid, i),
        slotid = GetInt(stored.slotid, i),
        touxiang = GetString(stored.touxiang, i),
        playername = GetString(stored.playername, i),
        old = GetString(stored.old, i),
        year = GetString(stored.year, i),
        guanzhi = GetString(stored.guanzhi, i),
        isplaying = GetBool(stored.isplaying, i),
        savepath = GetString(stored.savepath, i),
    })];

    static string GetString(List<string> list, int index) => list.ElementAtOrDefault(index) ?? "";

    static int GetInt(List<int> list, int index) => list.ElementAtOrDefault(index);

    static bool GetBool(List<bool> list, int index) => list.ElementAtOrDefault(index);
}
