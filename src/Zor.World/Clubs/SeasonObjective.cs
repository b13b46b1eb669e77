namespace Zor.World;

/// <summary>What a board expects of a season.</summary>
public enum SeasonObjective
{
    ChallengeForTitle = 0,
    Playoffs = 1,
    TopHalfTable = 2,
    MidTable = 3,
    BattleRelegation = 4,
}
