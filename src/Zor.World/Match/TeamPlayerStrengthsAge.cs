namespace Zor.World;

/// <summary>The oldest and the youngest of a side.</summary>
public static class TeamPlayerStrengthsAge
{
    /// <summary>The oldest or the youngest starter; null only for a club without players.</summary>
    public static TransferTarget? GetOldestFirstTeamPlayer(short clubId, bool orYoungest)
    {
        var team = new Team(clubId);
        if (team.IsPicked)
            return OldestPlayer(team, TeamPlayerStrengths.FormationOf(clubId), orYoungest);
        var squad = Game.clubData(clubId)!.squad.playerData;
        Debug.Assert(squad.Count > 0, "Club does not have any players");
        return Oldest(squad, orYoungest) is { } player ? Target(player, player.Position) : null;
    }

    public static TransferTarget OldestPlayer(Team strongestTeam, FormationHelper formationHelper, bool orYoungest)
    {
        var player = Oldest(strongestTeam.teamPlayers, orYoungest)!;
        return Target(player, formationHelper.formationPositions[strongestTeam.teamPlayers.IndexOf(player)]);
    }

    /// <summary>The average age of the starters; 0 for a club that cannot field a side.</summary>
    public static int AverageAge(short clubId)
    {
        var players = new Team(clubId).teamPlayers;
        return players.Count == 0 ? 0 : players.Sum(player => player.Age) / players.Count;
    }

    private static PlayerData? Oldest(List<PlayerData> players, bool orYoungest) =>
        orYoungest ? players.MinBy(player => player.Age) : players.MaxBy(player => player.Age);

    private static TransferTarget Target(PlayerData player, int position) =>
        new()
        {
            PlayerToReplace = player,
            AdjustedRating = player.TransferRating,
            Age = player.Age,
            PositionInFormation = position,
            Reason = eTargetReason.OldFirstTeam,
        };
}
