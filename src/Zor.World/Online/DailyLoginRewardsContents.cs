namespace Zor.World;

/// <summary>What one reward gives.</summary>
public class DailyLoginRewardsContents
{
    public long Credits { get; set; }

    public long Boosts { get; set; }

    /// <summary>The amount before it is scaled to the user's club.</summary>
    public long CashToAdd { get; set; }
}
