namespace Zor.World;

/// <summary>Averages over a part of a squad.</summary>
public sealed class TransferProfileItem
{
    public AverageValue AverageTotalAge { get; set; } = new();

    public AverageValue AverageTotalPotential { get; set; } = new();

    public AverageValue AverageTotalRating { get; set; } = new();
}
