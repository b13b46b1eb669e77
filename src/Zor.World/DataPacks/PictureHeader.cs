using System.Buffers.Binary;

namespace Zor.World;

/// <summary>Reads the first bytes of a picture file, which tell its format and its size.</summary>
internal static class PictureHeader
{
    private const int MostBytes = 2 << 20,
        WidestSide = 2048;

    /// <summary>How many parts of a file are searched for its size. Cameras write a few dozen before it.</summary>
    private const int MostSegments = 200;

    /// <summary>The key of the text that says why a file can't be shown; null for a PNG or JPEG picture of a suitable size.</summary>
    public static TextKey? FaultOf(string path)
    {
        long length = new FileInfo(path).Length;
        // A device or a pipe has the length 0, and reading it would never end.
        if (length == 0)
            return "pack-fault-picture";
        if (length > MostBytes)
            return "pack-fault-size";
        using var file = GameFiles.OpenRead(path);
        var (width, height) = SizeOf(file);
        return width <= 0 || height <= 0 ? "pack-fault-picture"
            : Math.Max(width, height) > WidestSide ? "pack-fault-size"
            : !HasEnd(file) ? "pack-fault-cut"
            : null;
    }

    /// <summary>Whether the rest of the file contains the mark that ends a picture. Some programs write more behind that mark.</summary>
    private static bool HasEnd(FileStream file)
    {
        const int UsualRest = 1 << 10;
        long head = file.Position;
        file.Position = 0;
        ReadOnlySpan<byte> end = file.ReadByte() == 0x89 ? "IEND"u8 : [0xFF, 0xD9];
        return HasFrom(Math.Max(head, file.Length - UsualRest), end) || HasFrom(head, end);

        bool HasFrom(long place, ReadOnlySpan<byte> mark)
        {
            file.Position = place;
            byte[] rest = new byte[file.Length - place];
            return rest.AsSpan(0, file.ReadAtLeast(rest, rest.Length, throwOnEndOfStream: false)).IndexOf(mark) >= 0;
        }
    }

    private static (int Width, int Height) SizeOf(FileStream file)
    {
        Span<byte> head = stackalloc byte[25];
        head = head[..file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false)];
        if (head.Length == 25 && head is [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10, ..])
            return (BinaryPrimitives.ReadInt32BigEndian(head[16..]), BinaryPrimitives.ReadInt32BigEndian(head[20..]));
        return head is [0xFF, 0xD8, ..] ? SizeOfJpeg(file) : default;
    }

    // The file consists of segments, each with its length. The one that begins a frame holds the size.
    private static (int Width, int Height) SizeOfJpeg(FileStream file)
    {
        Span<byte> segment = stackalloc byte[9];
        file.Position = 2;
        for (int i = 0; i < MostSegments; i++)
        {
            if (file.ReadAtLeast(segment, segment.Length, throwOnEndOfStream: false) < segment.Length || segment[0] != 0xFF)
                break;
            if (segment[1] is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC))
                return (BinaryPrimitives.ReadUInt16BigEndian(segment[7..]), BinaryPrimitives.ReadUInt16BigEndian(segment[5..]));
            file.Position += 2 + BinaryPrimitives.ReadUInt16BigEndian(segment[2..]) - segment.Length;
        }
        return default;
    }
}
