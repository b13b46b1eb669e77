namespace Zor.Tools;

/// <summary>The lowest, highest and average value of one figure, with the other figure at those moments.</summary>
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

    /// <summary>Starts again. The lowest and highest readings stay until the next ones come.</summary>
    public void Reset() => (min, max, count, total) = (ulong.MaxValue, 0, 0, 0);
}
