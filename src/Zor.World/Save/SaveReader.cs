using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Zor.World;

/// <summary>Reads the values of a save, in the order in which they were written.</summary>
public sealed class SaveReader(byte[] content)
{
    /// <summary>
    /// The most entries that a list may have even if fewer bytes follow: records without fields take no space in the file.
    /// </summary>
    private const int MostEmptyRecords = 256;

    private int position;

    /// <summary>The version of the file format.</summary>
    public int Version { get; set; } = Save.CurrentVersion;

    public bool IsAtEnd => position == content.Length;

    public T Read<T>() => SaveCodec<T>.Default.Read(this);

    /// <summary>Reads into an existing object.</summary>
    public void ReadInto<T>(T target) => SaveCodec<T>.Default.ReadInto(this, target);

    /// <summary>Reads a text that may be missing; then the file contains a certain word instead.</summary>
    public string? ReadText(string missing, string? back) => Read<string>() is var text && text == missing ? back : text;

    /// <summary>Reads a record that may be missing. A flag before it is true when it is.</summary>
    public T? ReadOptional<T>()
        where T : class => Read<bool>() ? null : Read<T>();

    internal T ReadPlain<T>()
        where T : unmanaged => MemoryMarshal.Read<T>(Take(Unsafe.SizeOf<T>()));

    internal void ReadBytes(Span<byte> target) => Take(target.Length).CopyTo(target);

    internal string ReadText() => Encoding.UTF8.GetString(Take(ReadPlain<int>()));

    /// <summary>Skips these bytes if they come next, and tells whether they did.</summary>
    internal bool Skip(ReadOnlySpan<byte> bytes)
    {
        bool found = content.AsSpan(position).StartsWith(bytes);
        position += found ? bytes.Length : 0;
        return found;
    }

    internal int ReadCount()
    {
        int count = ReadPlain<int>();
        if (count < 0 || count > Math.Max(content.Length - position, MostEmptyRecords))
            throw new SaveFileException($"A list of {count} entries cannot be.");
        return count;
    }

    private ReadOnlySpan<byte> Take(int bytes)
    {
        if (bytes < 0 || bytes > content.Length - position)
            throw new SaveFileException("The record ends too early.");
        position += bytes;
        return content.AsSpan(position - bytes, bytes);
    }
}
