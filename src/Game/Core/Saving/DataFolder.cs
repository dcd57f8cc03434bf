namespace Fenggu.Game;

/// <summary>Where everything that outlives the program is kept: slot files, the slot list, the key-value store, past lives.</summary>
public abstract class DataFolder
{
    KeyStore? keys;

    public static DataFolder Current { get; private set; } = new MemoryFolder();

    /// <summary>A write has failed. Raised on the thread that writes.</summary>
    public event Action? Failed;

    /// <summary>Where the player finds it.</summary>
    public abstract string Place { get; }

    internal KeyStore Keys => keys ??= new KeyStore(this);

    public static void Use(DataFolder folder)
    {
        Current.Flush();
        Current = folder;
    }

    /// <summary>A name read from a file may have been tampered with: only plain names can't lead out of the folder.</summary>
    public static bool IsPlainName(string name) =>
        name.Length is > 0 and <= 64 && name.All(c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-');

    public abstract string PathOf(string name);

    /// <summary>The file as last written, or null when there is none. Throws an IOException when it can't be read.</summary>
    public abstract byte[]? Read(string name);

    /// <summary>The file as it was before the last write, or null.</summary>
    public abstract byte[]? ReadPrevious(string name);

    /// <summary>Replaces files, in order. When there is no room for one, all stay as they were.</summary>
    public abstract void Write(params DataFile[] files);

    /// <summary>Waits until everything is written. False when a write since the last wait failed and none made up for it.</summary>
    public virtual bool Flush() => true;

    /// <summary>After a write that failed: the shared values are read again from what did reach the folder.</summary>
    internal void ForgetKeys() => keys = null;

    protected void ReportFailure() => Failed?.Invoke();
}

/// <summary>A file to be written. Its bytes may be made late, on the thread that writes them.</summary>
public sealed class DataFile(string name, Func<byte[]> make)
{
    readonly Lazy<byte[]> bytes = new(make);

    public DataFile(string name, byte[] bytes) : this(name, () => bytes)
    {
    }

    public string Name => name;

    public byte[] Bytes => bytes.Value;
}
