using System.Buffers.Binary;

namespace ME;

/// <summary>Writes the compact stream that <see cref="StateReader"/> reads: whole numbers with the high byte first, places in sixteenths of a metre.</summary>
public sealed class StateWriter
{
    private readonly List<byte> written = [];

    public byte[] ToArray() => [.. written];

    public void Byte(int value) => written.Add((byte)value);

    public void Team(TeamID value) => Byte(value == TeamID.AWAY ? 1 : 0);

    public void Word(int value)
    {
        Byte(value >> 8);
        Byte(value);
    }

    public void Float(float value)
    {
        Span<byte> bytes = stackalloc byte[4];
        BinaryPrimitives.WriteSingleLittleEndian(bytes, value);
        foreach (byte part in bytes)
            written.Add(part);
    }

    /// <summary>A share or a small amount, in hundredths.</summary>
    public void Half(float value) => Word((int)MathF.Round(Math.Clamp(value, 0f, 655f) * 100f));

    /// <summary>A height or the like, in halves of a metre.</summary>
    public void Coord(float value) => Byte((int)MathF.Round((Math.Clamp(value, -64f, 63.5f) + 64f) * 2f));

    public void V2d(v3d value)
    {
        int x = Sixteenths(value.vx),
            y = Sixteenths(value.vy);
        Byte(((x & 15) << 4) | (y & 15));
        Byte(x >> 4);
        Byte(y >> 4);
    }

    public void V3d(v3d value)
    {
        V2d(value);
        Coord(value.vz);
    }

    /// <summary>How far a value is above -128, the lowest that can be written, in sixteenths.</summary>
    private static int Sixteenths(float value) => (int)MathF.Round((Math.Clamp(value, -128f, 127.9375f) + 128f) * 16f);
}
