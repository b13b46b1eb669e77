namespace Zor.World;

/// <summary>What the user can see of his opponent's changes during a match.</summary>
[Pending("The opponent's changes in a running match: he makes none.")]
public static class TacticsOpposition
{
    public static bool HasPlayerBeenSubbedOff(int playerId) => false;

    /// <param name="ind">A place of the line-up.</param>
    public static bool HasPlayerBeenSentOff(int ind) => false;
}
