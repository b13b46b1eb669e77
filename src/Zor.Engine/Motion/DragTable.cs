using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace ME;

/// <summary>
/// How far drag lets a ball of 1 m/s get. Men look ahead along one flight after another in the same steps of time, so most answers have been
/// worked out before; one that has not takes the place of an older one.
/// </summary>
public sealed class DragTable
{
    private const int Bits = 10;

    /// <summary>One row is worth eight entries.</summary>
    private const int RowBits = Bits - 3;

    private readonly Entry[] known = new Entry[1 << Bits];
    private readonly Row[] knownRows = new Row[1 << RowBits];

    public DragTable()
    {
        Array.Fill(known, new(float.NaN, 0f, 0f));
        Array.Fill(knownRows, new(float.NaN, default, default));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Way(float drag, float time)
    {
        ref var entry = ref known[Place(drag, time) >> (32 - Bits)];
        if (entry.drag != drag || entry.time != time)
            entry = new(drag, time, WorkOut(drag, time));
        return entry.way;
    }

    /// <summary>The same for eight moments in a row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector256<float> Way(float drag, Vector256<float> times)
    {
        ref var row = ref knownRows[Place(drag, times.ToScalar()) >> (32 - RowBits)];
        if (row.drag != drag || row.times != times)
            row = WorkOut(drag, times);
        return row.ways;
    }

    private static uint Place(float drag, float time) =>
        BitConverter.SingleToUInt32Bits(time) * 2654435769u + BitConverter.SingleToUInt32Bits(drag) * 2246822519u;

    private static float WorkOut(float drag, float time) => (1f - Trig.PowE(-drag * time)) / drag;

    private static Row WorkOut(float drag, Vector256<float> times)
    {
        Span<float> ways = stackalloc float[Vector256<float>.Count];
        for (int i = 0; i < ways.Length; i++)
            ways[i] = WorkOut(drag, times[i]);
        return new(drag, times, Vector256.Create(ways));
    }

    private readonly record struct Entry(float drag, float time, float way);

    private readonly record struct Row(float drag, Vector256<float> times, Vector256<float> ways);
}
