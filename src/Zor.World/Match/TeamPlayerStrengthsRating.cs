namespace Zor.World;

/// <summary>The weakest and the strongest of a side.</summary>
public static class TeamPlayerStrengthsRating
{
    private const int KeepersAndDefenders = (int)(PlayerPosition.GK | PlayerPosition.Def);

    /// <summary>The weakest or the strongest starter; null only for a club without players.</summary>
    public static TransferTarget? GetWeakestFirstTeamPlayer(short clubId, bool orStrongest)
    {
        var team = new Team(clubId);
        if (team.IsPicked)
            return WeakestPlayer(team, TeamPlayerStrengths.FormationOf(clubId), orStrongest);
        var squad = Game.clubData(clubId)!.squad.playerData;
        Debug.Assert(squad.Count > 0, "Club does not have any players");
        var player = orStrongest ? squad.MaxBy(one => one.RatingQuick) : squad.MinBy(one => one.RatingQuick);
        return player == null
            ? null
            : new TransferTarget
            {
                PlayerToReplace = player,
                PositionInFormation = player.Position,
                Reason = eTargetReason.WeakFirstTeam,
            };
    }

    /// <summary>The weakest starter; of equally weak players the older one.</summary>
    public static TransferTarget WeakestPlayer(Team team, FormationHelper formationHelper, bool orStrongest)
    {
        int sign = orStrongest ? -1 : 1;
        int place = Enumerable.Range(0, team.teamPlayers.Count).MinBy(i => (sign * Score(team.teamPlayers[i]), -team.teamPlayers[i].Age));
        var player = team.teamPlayers[place];
        return new TransferTarget
        {
            PlayerToReplace = player,
            AdjustedRating = Score(player),
            Age = player.Age,
            PositionInFormation = formationHelper.formationPositions[place],
            Reason = eTargetReason.WeakFirstTeam,
        };
    }

    public static TransferTarget StrongestPlayer(Team team, FormationHelper formationHelper) => WeakestPlayer(team, formationHelper, true);

    private static int Score(PlayerData player)
    {
        int trend = player.RatingState switch
        {
            PlayerRatingState.INCREASING => 1,
            PlayerRatingState.DECLINING => -1,
            _ => 0,
        };
        return player.TransferRating + trend + ((player.Position & KeepersAndDefenders) != 0 ? 1 : 0);
    }
}
