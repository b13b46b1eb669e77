using System.Runtime.CompilerServices;

namespace ME;

/// <summary>
/// How far drag lets a ball of 1 m/s get. Men look ahead along one flight after another in the same steps of time, so most answers have been
/// worked out before; one that has not takes the place of an older one.
/// </summary>
public sealed class DragTable
{
    private const int Bits = 10;

    private readonly Entry[] known = new Entry[1 << Bits];

    public DragTable() => Array.Fill(known, new(float.NaN, 0f, 0f));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Way(float drag, float time)
    {
        uint place = BitConverter.SingleToUInt32Bits(time) * 2654435769u + BitConverter.SingleToUInt32Bits(drag) * 2246822519u;
        ref var entry = ref known[place >> (32 - Bits)];
        if (entry.drag != drag || entry.time != time)
            entry = new(drag, time, (1f - Trig.PowE(-drag * time)) / drag);
        return entry.way;
    }

    private readonly record struct Entry(float drag, float time, float way);
}
