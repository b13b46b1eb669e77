namespace Zor.Tools;

/// <summary>Least, most and mean of one figure, and what the other was at that moment.</summary>
public sealed class MemoryTracker(string name)
{
    private ulong min = ulong.MaxValue,
        max,
        count,
        total;

    public string Name => name;

    public MemoryReadings MinReadings { get; private set; }

    public MemoryReadings MaxReadings { get; private set; }

    public ulong Average => count == 0 ? 0 : total / count;

    public void Add(ulong reading, MemoryReadings readings)
    {
        if (reading == 0)
            return;
        if (reading < min)
            (min, MinReadings) = (reading, readings);
        if (reading > max)
            (max, MaxReadings) = (reading, readings);
        count++;
        total += reading;
    }

    /// <summary>Begins anew; the extremes keep their readings until the next ones come.</summary>
    public void Reset() => (min, max, count, total) = (ulong.MaxValue, 0, 0, 0);
}
