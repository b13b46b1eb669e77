namespace Zor.World;

/// <summary>Finds the players in a club's best side who should be replaced, and checks who would be better.</summary>
public static class TeamPlayerStrengths
{
    private const int YearsThatMatter = 5;

    public static TransferTarget? GetWeakestFirstTeamPlayer(short clubId, bool orStrongest) =>
        TeamPlayerStrengthsRating.GetWeakestFirstTeamPlayer(clubId, orStrongest);

    public static TransferTarget? GetStrongestFirstTeamPlayer(short clubId) => GetWeakestFirstTeamPlayer(clubId, true);

    public static TransferTarget? GetOldestFirstTeamPlayer(short clubId, bool orYoungest) =>
        TeamPlayerStrengthsAge.GetOldestFirstTeamPlayer(clubId, orYoungest);

    /// <summary>The positions that the club's formation needs.</summary>
    internal static FormationHelper FormationOf(short clubId) => FormationHelperFactory.GetFormationHelper(Team.PreferredFormation(clubId));

    /// <summary>Whether a player is better than the one to be replaced, and plays in the same position.</summary>
    public static bool CheckIfBetter(TransferTarget target, PlayerData playerData) =>
        (target.PositionInFormation & playerData.PositionMask) != 0 && playerData.CacheRating > target.PlayerToReplace!.CacheRating;

    public static bool IsGoodReplacement(PlayerData playerData, short clubToId)
    {
        if (GetWeakestFirstTeamPlayer(clubToId, false) is { } weakest && CheckIfBetter(weakest, playerData))
            return true;
        return GetOldestFirstTeamPlayer(clubToId, false) is { } oldest
            && oldest.Age - playerData.Age > YearsThatMatter
            && CheckIfBetter(oldest, playerData);
    }
}
