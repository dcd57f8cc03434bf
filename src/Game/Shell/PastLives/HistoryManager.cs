namespace Fenggu.Game;

/// <summary>Reads and writes the past lives: an index, and one file a life. They outlast the slots they were played in.</summary>
public static class HistoryManager
{
    static string IndexName => DBKey.HistoryList.ToKeyString();

    /// <summary>Records the life in the tables. Its slot must still be listed.</summary>
    public static void AddLife(string guanzhi, float point) => DataFolder.Current.Write(FilesOfLife(guanzhi, point));

    public static DataFile[] FilesOfLife(string guanzhi, float point)
    {
        var life = Describe(guanzhi, point);
        foreach (var line in life.lives) line.desc = NoColor(line.desc);
        var info = new HistoryInfo
        {
            file = "h" + ID.create(), showname = life.xing + life.ming, touxiang = life.touxiang,
            old = life.old, point = point, time = life.time, dbfile = life.dbfile,
        };
        // The life goes first, so that the index never names a file that wasn't written.
        return [Records.File(info.file, life), .. IndexWith(info)];
    }

    public static HistoryList LoadList()
    {
        var index = Read<HistoryList>(IndexName);
        index.list.RemoveAll(info => info is null);
        return index;
    }

    public static void SaveList(HistoryInfo info) => DataFolder.Current.Write(IndexWith(info));

    public static void ClearList() => DataFolder.Current.Write(Records.File(IndexName, new HistoryList()));

    /// <summary>An empty life when the file is missing or damaged.</summary>
    public static History Load(string filename)
    {
        var life = Read<History>(filename);
        life.lives.RemoveAll(line => line is null);
        return life;
    }

    public static void SaveHistory(string filename, History history) => DataFolder.Current.Write(Records.File(filename, history));

    /// <summary>The text without the chronicle's colours and those of the rarities.</summary>
    public static string NoColor(string f_desc)
    {
        Color[] colors = [Ink.Good, Ink.Bad, Ink.Name, .. Enum.GetValues<Rare>().Select(rare => rare.DarkColor())];
        return colors.Aggregate(f_desc.Replace("</color>", ""), (text, color) => text.Replace($"<color={color.Hex}>", ""));
    }

    /// <summary>The life in the tables as a record, its chronicle still in colour.</summary>
    public static History Describe(string guanzhi, float point)
    {
        var player = ZhuJue.I;
        var abilities = player.GetNengLi();
        return new History
        {
            xing = player.f_xing, ming = player.f_ming, zi = player.f_zi, sex = player.f_sex,
            guanzhi = guanzhi, touxiang = player.f_touxiang, old = player.f_old, point = point,
            dbfile = DB.GetCunDang(Option.I.f_slotid).savepath,
            junshi = abilities.f_r_junshi.total, neizheng = abilities.f_r_neizheng.total, moulue = abilities.f_r_moulue.total,
            wencai = abilities.f_r_wencai.total, wuyi = abilities.f_r_wuyi.total,
            lives = [.. M_S_Life.All.Select(HistoryLife.Of)], time = WallClock.FileTime,
        };
    }

    /// <summary>A damaged index is put aside first: it may name lives that the one before it lacks.</summary>
    static DataFile[] IndexWith(HistoryInfo info)
    {
        var index = Records.File(IndexName, new HistoryList { list = [.. LoadList().list, info] });
        return Bytes(DataFolder.Current.Read, IndexName) is { } old && Parse<HistoryList>(old) == null
            ? [new DataFile($"{IndexName}-damaged-{ID.create()}", old), index]
            : [index];
    }

    static T Read<T>(string name) where T : class, new() =>
        Parse<T>(Bytes(DataFolder.Current.Read, name)) ?? Parse<T>(Bytes(DataFolder.Current.ReadPrevious, name)) ?? new T();

    static byte[]? Bytes(Func<string, byte[]?> read, string name) => Attempt(() => read(name));

    static T? Parse<T>(byte[]? bytes) where T : class => bytes == null ? null : Attempt(() => Records.Read<T>(bytes));

    static T? Attempt<T>(Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (IOException error)
        {
            Log.Warning($"A file of the past lives can't be read: {error.Message}");
            return null;
        }
    }
}
