namespace Fenggu.Game;

/// <summary>The one door to everything that outlives the program: a life in its slot, and the values shared by all lives.</summary>
public static partial class DB
{
    static readonly PerLife<bool> savesHeld = new();

    /// <summary>For simulations: a save runs its checks and writes nothing.</summary>
    public static bool SavingOff { get; set; }

    public static bool SavesHeld => savesHeld.Value;

    /// <summary>From here on nothing is saved, whoever asks: a year that is half settled could not be taken up again.</summary>
    public static void HoldSaves() => savesHeld.Value = true;

    public static void ReleaseSaves() => savesHeld.Value = false;

    /// <summary>Takes the image of the running life now; the disk gets it off the frame.</summary>
    public static void Save()
    {
        CheckBeforeSave();
        if (SavingOff || SavesHeld) return;
        var slots = LoadCunDang();
        var slot = DescribeLife(slots);
        // The image goes first, so that the list never tells of a save that did not reach the disk.
        DataFolder.Current.Write([new DataFile(slot.savepath, Catalogue.Database.MakeImage().ToBytes), .. FilesOf(slots)]);
        SaveMail();
    }

    /// <summary>Saves and waits for the disk, before the life is left. False when the save is not there.</summary>
    public static bool SaveAndWait()
    {
        DataFolder.Current.Flush();
        Save();
        return DataFolder.Current.Flush() && !SavingOff && !SavesHeld;
    }

    public static void CheckBeforeSave()
    {
        GameChengJiu.CheckAll();
        GameJiYaoManager.CheckJiYao();
    }

    /// <summary>
    /// A file that is missing or damaged gives way to the one before it. Where that is no better the tables stay as they were;
    /// a whole file without a life clears them.
    /// </summary>
    public static LoadResult Load(int slotid)
    {
        DataFolder.Current.Flush();
        var result = Read(GetCunDang(slotid), image => Catalogue.Database.LoadImage(image));
        if (result.HasLife() && !BeginLoadedLife(slotid)) result = LoadResult.Damaged;
        LoadMail();
        return result;
    }

    /// <summary>Whether a slot's file is there and whole, without loading it.</summary>
    public static LoadResult Inspect(CunDang slot) => Read(slot, SaveImage.Verify);

    public static bool HasLife(this LoadResult result) => result is LoadResult.Loaded or LoadResult.Restored;

    public static void Clear()
    {
        Catalogue.Database.Clear();
        Session.Renew();
    }

    static bool BeginLoadedLife(int slotid)
    {
        Session.Renew();
        if (Option.Exists && ZhuJue.Exists)
        {
            // The file may come from another slot, whose life it must not be saved over.
            Option.I.f_slotid = slotid;
            return true;
        }
        Clear();
        return false;
    }

    static LoadResult Read(CunDang slot, Action<byte[]> take)
    {
        var last = Read(slot, DataFolder.Current.Read, take);
        return last != LoadResult.Loaded && Read(slot, DataFolder.Current.ReadPrevious, take) == LoadResult.Loaded ? LoadResult.Restored : last;
    }

    static LoadResult Read(CunDang slot, Func<string, byte[]?> read, Action<byte[]> take)
    {
        try
        {
            if (!IsSlotFile(slot.savepath) || read(slot.savepath) is not { } image) return LoadResult.Missing;
            // The store takes no bytes for "no save", which here would start a life on the shipped tables.
            if (image.Length == 0) return LoadResult.Damaged;
            take(image);
            return LoadResult.Loaded;
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            Log.Warning($"The save {slot.savepath} can't be read: {error.Message}");
            return LoadResult.Damaged;
        }
    }
}

/// <summary>`Restored`: the last save was lost or damaged, and the one before it stands in.</summary>
public enum LoadResult { Loaded, Restored, Missing, Damaged }
