namespace Zor.World;

/// <summary>Which of the reported players the user wants to see. 0 stands for any.</summary>
public sealed class ScoutReportFilter
{
    private const int Band = 10;
    private const int ValueSteps = 5;

    public int minAge { get; set; }

    public int maxAge { get; set; }

    /// <summary>The position that he plays best.</summary>
    public int position { get; set; }

    public double minValue { get; set; }

    public double maxValue { get; set; }

    /// <summary>The lowest rating of a band of ten.</summary>
    public int rating { get; set; }

    /// <summary>The lowest value of the band in which his least expected potential lies.</summary>
    public int potential { get; set; }

    /// <summary>Whether he would join the club; null for any.</summary>
    public bool? interested { get; set; }

    public int Count =>
        new[]
        {
            minAge != 0,
            maxAge != 0,
            position != 0,
            minValue > 0,
            maxValue > 0,
            rating != 0,
            potential != 0,
            interested != null,
        }.Count(isSet => isSet);

    /// <summary>Six round values between the cheapest and the dearest of the reported players.</summary>
    public static double[] ValueBands(double cheapest, double dearest)
    {
        double low = Math.Floor(cheapest / StepOf(cheapest)) * StepOf(cheapest),
            high = Math.Ceiling(dearest / StepOf(dearest)) * StepOf(dearest);
        return [.. Enumerable.Range(0, ValueSteps + 1).Select(step => low + (high - low) / ValueSteps * step)];
    }

    public bool Fits(PlayerData player, ScoutSearchPlayer report) =>
        (minAge == 0 || player.Age >= minAge)
        && (maxAge == 0 || player.Age <= maxAge)
        && (position == 0 || player.PreferredPosition == position)
        && (minValue <= 0 || player.Value >= minValue)
        && (maxValue <= 0 || player.Value <= maxValue)
        && (rating == 0 || player.DisplayRating >= rating && player.DisplayRating < rating + Band)
        && (potential == 0 || report.lowerPotential >= potential && report.lowerPotential < potential + Band)
        && (interested == null || player.IsWillingToTransferToClub(Game.GetCurrentUserClubID()) == interested);

    private static double StepOf(double value) =>
        value switch
        {
            > 10_000_000 => 10_000_000,
            > 1_000_000 => 1_000_000,
            > 100_000 => 100_000,
            _ => 1,
        };
}
