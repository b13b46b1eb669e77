using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Zor.World;

/// <summary>A file made of records. Each has a name and a check sum, so that damage is found before the record is used.</summary>
internal static class SaveFile
{
    private const int LongestTag = 64;

    private static ReadOnlySpan<byte> Mark => "ZORSAVE1"u8;

    public static void Write(string path, params (string Tag, Action<SaveWriter> Fill)[] records) => Write(path, () => { }, records);

    /// <param name="ready">Called when everything is written, before the old file is replaced. If it throws, the old file stays.</param>
    public static void Write(string path, Action ready, params (string Tag, Action<SaveWriter> Fill)[] records) =>
        WholeFile.Write(
            path,
            stream =>
            {
                using var file = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
                file.Write(Mark);
                foreach (var (tag, fill) in records)
                {
                    file.Write(tag);
                    // Length and check sum stand before the values but are known only after them, so their place is kept free.
                    long head = stream.Position;
                    file.Write(0);
                    file.Write(new byte[SHA256.HashSizeInBytes]);
                    var record = new SaveWriter(stream);
                    fill(record);
                    var (length, sum) = record.End();
                    stream.Position = head;
                    file.Write(length);
                    file.Write(sum);
                    stream.Seek(0, SeekOrigin.End);
                }
                ready();
            }
        );

    /// <exception cref="SaveFileException">The record is damaged or missing.</exception>
    public static SaveReader Read(string path, string tag)
    {
        SaveReader? record;
        try
        {
            record = ReadInOrder(path, tag);
        }
        // The damage may lie elsewhere in the file, so the record is searched for.
        catch (SaveFileException) when (Search(GameFiles.ReadAllBytes(path), tag) is { } found)
        {
            record = found;
        }
        return record ?? throw new SaveFileException($"The record \"{tag}\" is missing.");
    }

    /// <returns>Null when the file has no such record.</returns>
    private static SaveReader? ReadInOrder(string path, string tag)
    {
        try
        {
            using var stream = GameFiles.OpenRead(path);
            using var file = new BinaryReader(stream, Encoding.UTF8);
            if (!file.ReadBytes(Mark.Length).AsSpan().SequenceEqual(Mark))
                throw new SaveFileException("This is no save.");
            while (stream.Position < stream.Length)
            {
                string found = ReadTag(file);
                int length = file.ReadInt32();
                byte[] sum = file.ReadBytes(SHA256.HashSizeInBytes);
                if (length < 0 || length > stream.Length - stream.Position)
                    throw new SaveFileException($"The record \"{tag}\" is cut.");
                if (found != tag)
                {
                    stream.Position += length;
                    continue;
                }
                byte[] content = file.ReadBytes(length);
                return SHA256.HashData(content).AsSpan().SequenceEqual(sum)
                    ? new SaveReader(content)
                    : throw new SaveFileException($"The record \"{tag}\" is damaged.");
            }
            return null;
        }
        catch (Exception fault) when (fault is EndOfStreamException or DecoderFallbackException or FormatException)
        {
            throw new SaveFileException("The file ends too early.", fault);
        }
    }

    /// <summary>
    /// Searches the whole file for an undamaged record, when the records before it or the first one of this name are damaged.
    /// </summary>
    private static SaveReader? Search(ReadOnlySpan<byte> file, string tag)
    {
        ReadOnlySpan<byte> start = [(byte)tag.Length, .. Encoding.UTF8.GetBytes(tag)];
        for (int next = file.IndexOf(start); next >= 0; next = file.IndexOf(start))
        {
            file = file[(next + start.Length)..];
            if (file.Length < sizeof(int) + SHA256.HashSizeInBytes)
                return null;
            int length = BinaryPrimitives.ReadInt32LittleEndian(file);
            var sum = file.Slice(sizeof(int), SHA256.HashSizeInBytes);
            var rest = file[(sizeof(int) + SHA256.HashSizeInBytes)..];
            if (length >= 0 && length <= rest.Length && SHA256.HashData(rest[..length]).AsSpan().SequenceEqual(sum))
                return new SaveReader(rest[..length].ToArray());
        }
        return null;
    }

    private static string ReadTag(BinaryReader file)
    {
        int length = file.Read7BitEncodedInt();
        return length is > 0 and <= LongestTag
            ? Encoding.UTF8.GetString(file.ReadBytes(length))
            : throw new SaveFileException("A tag is damaged.");
    }
}
