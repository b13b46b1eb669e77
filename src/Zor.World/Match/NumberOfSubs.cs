namespace Zor.World;

/// <summary>How many players each side of a match may replace.</summary>
public static class NumberOfSubs
{
    public const int maxSubsForFixture = 5;

    public static int GetMaxSubsInGame() => maxSubsForFixture;
}
