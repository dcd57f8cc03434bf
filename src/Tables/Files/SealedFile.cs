namespace Fenggu.Tables;

/// <summary>Gives the small JSON files the checksum that saves have: one wrong digit would be valid JSON too.</summary>
public static class SealedFile
{
    public static byte[] Seal(byte[] json) => Envelope.Record.Seal(json);

    /// <summary>The first release wrote bare JSON, which is taken as it is.</summary>
    /// <exception cref="IOException">The file is damaged.</exception>
    public static byte[] Open(byte[] file)
    {
        try
        {
            return file is [(byte)'{', ..] ? file : Envelope.Record.Open(file);
        }
        catch (InvalidDataException damage)
        {
            throw new IOException(damage.Message, damage);
        }
    }

    /// <summary>Whether the bytes are a save or a small file with its checksum right.</summary>
    public static bool IsWhole(byte[] file) => Envelope.Save.Holds(file) || Envelope.Record.Holds(file);
}
