namespace Fenggu.Tables;

/// <summary>The saved tables at one moment. It shares nothing with them, so any thread may turn it into a file's bytes.</summary>
public sealed class SaveImage
{
    readonly byte[] tables;

    internal SaveImage(byte[] tables) => this.tables = tables;

    /// <summary>Compressed and guarded by a checksum: what <see cref="Database.LoadImage"/> takes.</summary>
    public byte[] ToBytes() => Envelope.Save.Seal(tables);

    /// <exception cref="InvalidDataException">The bytes are not a whole save.</exception>
    public static void Verify(byte[] bytes) => Envelope.Save.Verify(bytes);
}
