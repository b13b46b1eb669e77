using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace ME;

/// <summary>
/// How far drag lets a ball of 1 m/s get, for eight moments at a time. Players look ahead along many flights in the same steps of time, so
/// answers are kept and used again; a new one takes the place of an older one.
/// </summary>
public sealed class DragTable
{
    private const int Bits = 7;

    private readonly Row[] known = new Row[1 << Bits];

    public DragTable() => Array.Fill(known, new(float.NaN, default, default));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector256<float> Way(float drag, Vector256<float> times)
    {
        uint place = BitConverter.SingleToUInt32Bits(times.ToScalar()) * 2654435769u + BitConverter.SingleToUInt32Bits(drag) * 2246822519u;
        ref var row = ref known[place >> (32 - Bits)];
        if (row.drag != drag || row.times != times)
            row = WorkOut(drag, times);
        return row.ways;
    }

    /// <summary>
    /// How far drag lets a ball of 1 m/s get in a single moment. That is not kept, because the same moment hardly comes twice.
    /// </summary>
    public static float Way(float drag, float time) => (1f - Trig.PowE(-drag * time)) / drag;

    private static Row WorkOut(float drag, Vector256<float> times)
    {
        Span<float> ways = stackalloc float[Vector256<float>.Count];
        for (int i = 0; i < ways.Length; i++)
            ways[i] = Way(drag, times[i]);
        return new(drag, times, Vector256.Create(ways));
    }

    private readonly record struct Row(float drag, Vector256<float> times, Vector256<float> ways);
}
