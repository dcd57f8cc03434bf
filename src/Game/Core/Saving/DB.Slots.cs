namespace Fenggu.Game;

// The slot list. It is stored twice: its own file counts, the copy in the key-value store steps in when that is
// damaged or lost. Were it taken for empty, the next save would write over the copy and orphan every other slot.
public static partial class DB
{
    public static List<CunDang> LoadCunDang()
    {
        try
        {
            return CunDang2Manager.Load() ?? SpareCopy;
        }
        catch (IOException error)
        {
            Log.Warning($"The slot list can't be read, its copy is used: {error.Message}");
            return SpareCopy;
        }
    }

    public static CunDang GetCunDang(int slotid) => LoadCunDang().Find(slot => slot.slotid == slotid) ?? new CunDang();

    /// <summary>Lists the running life as it is now.</summary>
    public static CunDang SaveCunDang()
    {
        var slots = LoadCunDang();
        var slot = DescribeLife(slots);
        DataFolder.Current.Write(FilesOf(slots));
        return slot;
    }

    /// <summary>Takes a slot off the list. Its file stays.</summary>
    public static void DeleteCunDang(int slotid)
    {
        var slots = LoadCunDang();
        var index = slots.FindIndex(slot => slot.slotid == slotid);
        if (index < 0) return;
        slots.RemoveAt(index);
        DataFolder.Current.Write(FilesOf(slots));
    }

    /// <summary>Ends the life in the tables: its record, its points and the freeing of its slot reach the disk together, or none does.</summary>
    public static bool Settle(DataFile[] record, int points)
    {
        var folder = DataFolder.Current;
        folder.Flush();
        var slots = LoadCunDang();
        slots.RemoveAll(slot => slot.slotid == Option.I.f_slotid);
        Keys.With(DBKey.LiLianPoint, LoadKeyToInt(DBKey.LiLianPoint) + points);
        folder.Write([.. record, .. FilesOf(slots)]);
        if (folder.Flush()) return true;
        folder.ForgetKeys();
        return false;
    }

    /// <summary>Makes the slot-list file from the copy. Without a slot in that, a list that is there stays: it may be all that is left.</summary>
    public static void CreateCunDangs2() => CunDang2Manager.Save(SpareCopy is [_, ..] copy ? copy : LoadCunDang());

    /// <summary>Empties the copy; the slot-list file stays.</summary>
    public static void ResetCunDangs() => Keys.Store(DBKey.CunDangs, KeyStoreType_CunDang.Write([]));

    public static string getSavePath(CunDang cunDang) => DataFolder.Current.PathOf(NameFile(cunDang));

    static List<CunDang> SpareCopy => KeyStoreType_CunDang.Read(Keys[DBKey.CunDangs]);

    static string NameFile(CunDang slot)
    {
        if (!IsSlotFile(slot.savepath)) slot.savepath = ID.create();
        return slot.savepath;
    }

    // A damaged or tampered list must not make a save land on a file outside the folder, nor on one of the folder's other files.
    static bool IsSlotFile(string name) => DataFolder.IsPlainName(name) && name.Length > 16 && name.All(char.IsAsciiDigit);

    static DataFile[] FilesOf(List<CunDang> slots) =>
        [CunDang2Manager.FileOf(slots), Keys.With(DBKey.CunDangs, KeyStoreType_CunDang.Write(slots))];

    static CunDang DescribeLife(List<CunDang> slots)
    {
        var option = Option.I;
        var player = ZhuJue.I;
        var slot = slots.Find(listed => listed.slotid == option.f_slotid);
        if (slot == null)
        {
            slot = new CunDang { slotid = option.f_slotid, uid = option.f_name };
            slots.Add(slot);
        }
        NameFile(slot);
        var date = new GameDay(option.f_nian, option.f_day);
        slot.playername = player.FullName();
        slot.touxiang = player.f_touxiang;
        slot.old = $"{player.f_old}岁";
        slot.year = $"{date.year}年{date.month}月{date.day}日{option.f_jijie}";
        slot.guanzhi = OfficeText(player);
        return slot;
    }

    static string OfficeText(M_S_WuJiang player) => player.f_shenfen switch
    {
        ShenFen.君主 => "君主",
        ShenFen.太守 => $"{player.f_guanzhi}·{M_G_City.GetEntity(player.f_suoshu)?.f_showname}太守",
        _ => player.f_guanzhi,
    };
}
