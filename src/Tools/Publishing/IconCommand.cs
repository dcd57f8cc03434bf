using Fenggu.Graphics;
using SkiaSharp;

namespace Fenggu.Tools;

/// <summary>Writes the game's seal in the format that Windows reads from a program's file. The build calls it.</summary>
sealed class IconCommand : IDevCommand
{
    static readonly int[] Sizes = [16, 20, 24, 32, 40, 48, 64, 128, 256];

    public string Name => "icon";

    public string Usage => "--out FILE  writes the program's icon (.ico)";

    public int Run(Arguments arguments)
    {
        var file = arguments.Text("out") ?? throw new UsageException("icon needs --out FILE");
        byte[][] pictures = [.. Sizes.Select(Picture)];
        using var icon = new BinaryWriter(File.Create(file));
        foreach (var number in (ReadOnlySpan<int>)[0, 1, Sizes.Length]) icon.Write((short)number);
        var position = 6 + 16 * Sizes.Length;
        foreach (var (size, picture) in Sizes.Zip(pictures))
        {
            icon.Write((byte)size);   // 256 is written as 0
            icon.Write((byte)size);
            icon.Write((short)0);
            icon.Write((short)1);
            icon.Write((short)32);
            icon.Write(picture.Length);
            icon.Write(position);
            position += picture.Length;
        }
        foreach (var picture in pictures) icon.Write(picture);
        return 0;
    }

    static byte[] Picture(int size)
    {
        using var painted = ProgramIcon.Paint(size);
        return painted.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }
}
