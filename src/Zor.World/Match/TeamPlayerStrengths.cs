namespace Zor.World;

/// <summary>Who of a club's best side should be replaced, and by whom.</summary>
public static class TeamPlayerStrengths
{
    private const int YearsThatMatter = 5;

    public static TransferTarget? GetWeakestFirstTeamPlayer(short clubId, bool orStrongest) =>
        TeamPlayerStrengthsRating.GetWeakestFirstTeamPlayer(clubId, orStrongest);

    public static TransferTarget? GetStrongestFirstTeamPlayer(short clubId) => GetWeakestFirstTeamPlayer(clubId, true);

    public static TransferTarget? GetOldestFirstTeamPlayer(short clubId, bool orYoungest) =>
        TeamPlayerStrengthsAge.GetOldestFirstTeamPlayer(clubId, orYoungest);

    /// <summary>What the club's formation asks for.</summary>
    internal static FormationHelper FormationOf(short clubId) => FormationHelperFactory.GetFormationHelper(Team.PickFormation(clubId));

    /// <summary>Whether he plays where the other one does, and better.</summary>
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
