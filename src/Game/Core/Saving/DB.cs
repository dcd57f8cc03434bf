namespace Fenggu.Game;

/// <summary>The one door to everything that outlives the program: a life in its slot, and the values shared by all lives.</summary>
public static partial class DB
{
    /// <summary>For simulations: a save runs its checks and writes nothing.</summary>
    public static bool SavingOff { get; set; }

    public static bool SavesHeld => Session.State<Hold>().IsOn;

    /// <summary>From here on nothing is saved, whoever asks: a year that is half settled could not be taken up again.</summary>
    public static void HoldSaves() => Session.State<Hold>().IsOn = true;

    public static void ReleaseSaves() => Session.State<Hold>().IsOn = false;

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
        return DataFolder.Current.Flush();
    }

    public static void CheckBeforeSave()
    {
        GameChengJiu.Check(ChengJiu.宝物);
        GameChengJiu.Check(ChengJiu.资金);
        GameJiYaoManager.CheckJiYao();
    }

    /// <summary>A file that is missing or damaged leaves the tables as they were; a whole one without a life clears them.</summary>
    public static LoadResult Load(int slotid)
    {
        DataFolder.Current.Flush();
        var result = Read(GetCunDang(slotid), Catalogue.Database.LoadImage);
        if (result == LoadResult.Loaded) result = BeginLoadedLife();
        LoadMail();
        return result;
    }

    /// <summary>Whether a slot's file is there and whole, without loading it.</summary>
    public static LoadResult Inspect(CunDang slot) => Read(slot, SaveImage.Verify);

    public static void Clear()
    {
        Catalogue.Database.Clear();
        Session.Renew();
    }

    static LoadResult BeginLoadedLife()
    {
        Session.Renew();
        if (Option.Exists && ZhuJue.Exists) return LoadResult.Loaded;
        Clear();
        return LoadResult.Damaged;
    }

    static LoadResult Read(CunDang slot, Action<byte[]> take)
    {
        try
        {
            if (!IsSlotFile(slot.savepath) || DataFolder.Current.Read(slot.savepath) is not { } image) return LoadResult.Missing;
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

    sealed class Hold
    {
        public bool IsOn;
    }
}

public enum LoadResult { Loaded, Missing, Damaged }
