using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Zor.World;

/// <summary>Writes the values of a save, one after the other.</summary>
/// <param name="file">
/// The file to which they are written continuously, so that a career is not in memory twice. Without a file they stay in <see
/// cref="Written"/>.
/// </param>
public sealed class SaveWriter(Stream? file = null)
{
    private readonly IncrementalHash? sum = file == null ? null : IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
    private byte[] buffer = new byte[1 << 16];
    private int length,
        gone;

    public ReadOnlySpan<byte> Written => buffer.AsSpan(0, length);

    /// <summary>Writes the remaining values to the file.</summary>
    /// <returns>The length of all values in bytes, and their check sum.</returns>
    public (int Length, byte[] Sum) End()
    {
        Flush();
        using (sum)
            return (gone, sum!.GetHashAndReset());
    }

    public void Write<T>(T value) => SaveCodec<T>.Default.Write(this, value);

    /// <summary>
    /// Writes a value of a record. If it is null, the whole save has to fail, since all values after it would be read wrongly.
    /// </summary>
    public void WriteField<T>(T value, string field)
    {
        if (value is null)
            throw new InvalidOperationException($"{field} holds nothing and cannot be saved.");
        Write(value);
    }

    /// <summary>Writes a record that may be missing. A flag before it is true when it is.</summary>
    public void WriteOptional<T>(T? value)
        where T : class
    {
        Write(value == null);
        if (value != null)
            Write(value);
    }

    internal void WritePlain<T>(T value)
        where T : unmanaged
    {
        MemoryMarshal.Write(Room(Unsafe.SizeOf<T>()), in value);
    }

    internal void WriteText(string text)
    {
        int bytes = Encoding.UTF8.GetByteCount(text);
        WritePlain(bytes);
        Encoding.UTF8.GetBytes(text, Room(bytes));
    }

    internal void WriteBytes(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Room(bytes.Length));

    private Span<byte> Room(int bytes)
    {
        if (length + bytes > buffer.Length && file != null)
            Flush();
        if (length + bytes > buffer.Length)
            Array.Resize(ref buffer, Math.Max(buffer.Length * 2, length + bytes));
        length += bytes;
        return buffer.AsSpan(length - bytes, bytes);
    }

    private void Flush()
    {
        sum!.AppendData(Written);
        file!.Write(Written);
        gone = checked(gone + length);
        length = 0;
    }
}
