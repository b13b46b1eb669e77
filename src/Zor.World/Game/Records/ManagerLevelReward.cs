namespace Zor.World;

/// <summary>What a new manager level brings.</summary>
public sealed class ManagerLevelReward
{
    public int ClubPoints { get; set; }

    public int Cash { get; set; }

    public int Credits { get; set; }

    public int[] Boosts { get; set; } = [];
}
