using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Zor.World;

/// <summary>Takes the values of a save, one after the other.</summary>
/// <param name="file">Where they go as they come, so that a career is never in memory twice; without one they stay in <see cref="Written"/>.</param>
public sealed class SaveWriter(Stream? file = null)
{
    private readonly IncrementalHash? sum = file == null ? null : IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
    private byte[] buffer = new byte[1 << 16];
    private int length,
        gone;

    public ReadOnlySpan<byte> Written => buffer.AsSpan(0, length);

    /// <summary>Brings the last values into the file.</summary>
    /// <returns>How many bytes all of them take, and their check sum.</returns>
    public (int Length, byte[] Sum) End()
    {
        Flush();
        using (sum)
            return (gone, sum!.GetHashAndReset());
    }

    public void Write<T>(T value) => SaveCodec<T>.Default.Write(this, value);

    /// <summary>A field that holds nothing would shift everything behind it, so that the whole save has to fail.</summary>
    public void WriteField<T>(T value, string field)
    {
        if (value is null)
            throw new InvalidOperationException($"{field} holds nothing and cannot be saved.");
        Write(value);
    }

    /// <summary>A record after a mark that is true when there is none.</summary>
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
