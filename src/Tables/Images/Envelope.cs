using System.Buffers.Binary;
using System.IO.Compression;
using System.Numerics;

namespace Fenggu.Tables;

/// <summary>What surrounds an image in a file: a mark with the format's version, the image's length, a checksum, the image deflated.</summary>
sealed class Envelope(byte[] mark)
{
    const int HeaderLength = 16, LargestImage = 16 << 20;

    public static readonly Envelope Save = new([.. "FengguS1"u8]), Pack = new([.. "FengguP1"u8]), Record = new([.. "FengguR1"u8]);

    public byte[] Seal(byte[] image)
    {
        var file = new MemoryStream();
        file.Write(new byte[HeaderLength]);
        using (var deflate = new DeflateStream(file, CompressionLevel.Optimal, leaveOpen: true)) deflate.Write(image);
        var bytes = file.ToArray();
        mark.CopyTo(bytes, 0);
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(8), image.Length);
        BinaryPrimitives.WriteUInt32LittleEndian(bytes.AsSpan(12), Checksum(bytes));
        return bytes;
    }

    /// <summary>Checks mark and checksum without unpacking, and returns the image's length.</summary>
    public int Verify(byte[] bytes)
    {
        if (bytes.Length < HeaderLength || !bytes.AsSpan().StartsWith(mark))
            throw new InvalidDataException("The file is not of this game, or of a later version.");
        var length = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(8));
        if (BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(12)) != Checksum(bytes) || length is < 0 or > LargestImage)
            throw new InvalidDataException("The file is damaged.");
        return length;
    }

    public bool Holds(byte[] bytes) => bytes.Length >= HeaderLength && bytes.AsSpan().StartsWith(mark)
        && BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(12)) == Checksum(bytes);

    public byte[] Open(byte[] bytes)
    {
        var length = Verify(bytes);
        var image = new byte[length];
        using var deflate = new DeflateStream(new MemoryStream(bytes, HeaderLength, bytes.Length - HeaderLength), CompressionMode.Decompress);
        return deflate.ReadAtLeast(image, length, throwOnEndOfStream: false) == length
            ? image
            : throw new InvalidDataException("The file is cut short.");
    }

    static uint Checksum(byte[] file)
    {
        var sum = BitOperations.Crc32C(uint.MaxValue, BinaryPrimitives.ReadUInt32LittleEndian(file.AsSpan(8)));
        var rest = file.AsSpan(HeaderLength);
        for (; rest.Length >= 8; rest = rest[8..]) sum = BitOperations.Crc32C(sum, BinaryPrimitives.ReadUInt64LittleEndian(rest));
        foreach (var b in rest) sum = BitOperations.Crc32C(sum, b);
        return sum;
    }
}
