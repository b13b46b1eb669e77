using System.Buffers.Binary;

namespace Zor.World;

/// <summary>Looks at the first bytes of a picture file, which say what it is and how large.</summary>
internal static class PictureHeader
{
    private const int MostBytes = 2 << 20,
        WidestSide = 2048;

    /// <summary>The key of the text that says why a file can't be shown; nothing for a PNG or JPEG picture of a fitting size.</summary>
    public static string? FaultOf(string path)
    {
        using var file = File.OpenRead(path);
        if (file.Length > MostBytes)
            return "pack-fault-size";
        byte[] bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        var (width, height) = SizeOf(bytes);
        return width <= 0 || height <= 0 ? "pack-fault-picture"
            : Math.Max(width, height) > WidestSide ? "pack-fault-size"
            : null;
    }

    private static (int Width, int Height) SizeOf(ReadOnlySpan<byte> file)
    {
        if (file.Length > 24 && file is [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10, ..])
            return (BinaryPrimitives.ReadInt32BigEndian(file[16..]), BinaryPrimitives.ReadInt32BigEndian(file[20..]));
        return file is [0xFF, 0xD8, ..] ? SizeOfJpeg(file) : default;
    }

    // Segments with their lengths, of which one that begins a frame holds the size.
    private static (int Width, int Height) SizeOfJpeg(ReadOnlySpan<byte> file)
    {
        for (int at = 2; at + 9 < file.Length && file[at] == 0xFF; )
        {
            byte kind = file[at + 1];
            if (kind is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC))
                return (BinaryPrimitives.ReadUInt16BigEndian(file[(at + 7)..]), BinaryPrimitives.ReadUInt16BigEndian(file[(at + 5)..]));
            at += 2 + BinaryPrimitives.ReadUInt16BigEndian(file[(at + 2)..]);
        }
        return default;
    }
}
