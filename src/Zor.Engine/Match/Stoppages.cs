namespace ME;

/// <summary>The time lost in each period, from which the referee adds minutes.</summary>
public sealed class Stoppages
{
    /// <summary>Both halves, and both of extra time. A shoot-out counts towards the last.</summary>
    public const int Periods = 4;

    private const int MostMinutes = 6;

    private readonly List<cStoppage>[] periods =
    [
        [],
        [],
        [],
        [],
    ];

    public void recordStoppage(float t, float len, int period) => Of(period).Add(new(t, len));

    /// <summary>The seconds lost in a period up to a match time.</summary>
    public float getStoppageTime(float t, int period)
    {
        float sum = 0f;
        foreach (var stoppage in Of(period))
        {
            if (stoppage.t > t)
                break;
            sum += stoppage.len;
        }
        return sum;
    }

    public int getStoppageMinutes(float t, int period) => Math.Min((int)MathF.Round((getStoppageTime(t, period) + 30f) / 60f), MostMinutes);

    /// <summary>Writes down how many stoppages each period has, so that later ones can be taken back.</summary>
    public void Keep(int[] counts)
    {
        for (int i = 0; i < periods.Length; i++)
            counts[i] = periods[i].Count;
    }

    public void Restore(int[] counts)
    {
        for (int i = 0; i < periods.Length; i++)
            periods[i].RemoveRange(counts[i], periods[i].Count - counts[i]);
    }

    private List<cStoppage> Of(int period) => periods[Math.Clamp(period, 0, periods.Length - 1)];
}
