namespace Zor.World;

/// <summary>The sessions of the user's squad.</summary>
[Pending("Training: there are no sessions.")]
public static partial class Training
{
    /// <summary>The development days that the next session gives a player.</summary>
    public static float GetTrainingIncrease(PlayerData player, int[] drills) => 0;
}
