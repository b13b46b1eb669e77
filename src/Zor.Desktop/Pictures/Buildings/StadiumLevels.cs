namespace Zor.Desktop;

/// <summary>How large a ground is drawn.</summary>
public static class StadiumLevels
{
    private static readonly int[] Seats = [8_000, 16_000, 26_000, 40_000, 58_000];

    /// <summary>From 1 to 6, by the seats.</summary>
    public static int Of(int seats) => 1 + Seats.Count(least => seats >= least);
}
