namespace Zor.World;

/// <summary>Average values of a part of a squad.</summary>
public sealed class TransferProfileItem
{
    public AverageValue AverageTotalAge { get; set; } = new();

    public AverageValue AverageTotalPotential { get; set; } = new();

    public AverageValue AverageTotalRating { get; set; } = new();

    public float AverageRating => AverageTotalRating.Calculate;

    public float AveragePotential => AverageTotalPotential.Calculate;

    public int AverageAge => (int)AverageTotalAge.Calculate;

    public void Add(PlayerData playerData)
    {
        AverageTotalRating.Add(playerData.CacheRating);
        AverageTotalPotential.Add(playerData.GeneratedPotential);
        AverageTotalAge.Add(playerData.Age);
    }

    public void Reset()
    {
        AverageTotalRating.Reset();
        AverageTotalPotential.Reset();
        AverageTotalAge.Reset();
    }
}
