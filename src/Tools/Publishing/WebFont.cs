using System.Buffers.Binary;
using System.IO.Compression;
using System.Numerics;

namespace Fenggu.Tools;

/// <summary>A font packed for the web (WOFF), which no system reads from a file: the tables of a common font, each compressed.</summary>
static class WebFont
{
    const int PackedHead = 44, PackedEntry = 20, Head = 12, Entry = 16;

    /// <summary>The common font in it; any other file as it is.</summary>
    public static byte[] Unpacked(byte[] file)
    {
        if (!file.AsSpan().StartsWith("wOFF"u8)) return file;
        var count = BinaryPrimitives.ReadUInt16BigEndian(file.AsSpan(12));
        var font = new MemoryStream();
        font.Write(file.AsSpan(4, 4));
        Span<byte> search = stackalloc byte[8];
        var step = 1 << BitOperations.Log2(count);
        BinaryPrimitives.WriteUInt16BigEndian(search, count);
        BinaryPrimitives.WriteUInt16BigEndian(search[2..], (ushort)(step * Entry));
        BinaryPrimitives.WriteUInt16BigEndian(search[4..], (ushort)BitOperations.Log2((uint)step));
        BinaryPrimitives.WriteUInt16BigEndian(search[6..], (ushort)((count - step) * Entry));
        font.Write(search);

        var position = Head + count * Entry;
        var tables = new MemoryStream();
        for (var i = 0; i < count; i++)
        {
            var entry = file.AsSpan(PackedHead + i * PackedEntry, PackedEntry);
            var start = Number(entry, 4);
            var packed = Number(entry, 8);
            var length = Number(entry, 12);
            font.Write(entry[..4]);
            font.Write(entry[16..]);
            Write(font, position + (int)tables.Length);
            Write(font, length);
            var table = new MemoryStream(file, start, packed);
            (packed < length ? new ZLibStream(table, CompressionMode.Decompress) : (Stream)table).CopyTo(tables);
            tables.SetLength((tables.Length + 3) & ~3);
            tables.Position = tables.Length;
        }
        tables.WriteTo(font);
        return font.ToArray();
    }

    static int Number(Span<byte> entry, int offset) => (int)BinaryPrimitives.ReadUInt32BigEndian(entry[offset..]);

    static void Write(Stream font, int number)
    {
        Span<byte> bytes = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(bytes, number);
        font.Write(bytes);
    }
}
