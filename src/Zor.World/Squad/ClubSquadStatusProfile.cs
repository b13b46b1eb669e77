namespace Zor.World;

/// <summary>The statuses of a squad's players.</summary>
public sealed class ClubSquadStatusProfile(int players)
{
    public OrderedDictionary<int, ePlayerSquadStatus> PlayerSquadStatus { get; } = new(players);

    public ClubSquadStatusTypeProfile KeyPlayerProfile { get; } = new();

    public ClubSquadStatusTypeProfile FirstTeamPlayerProfile { get; } = new();

    public ClubSquadStatusTypeProfile RotationPlayerProfile { get; } = new();

    public int SquadCount => PlayerSquadStatus.Count;

    public int GoalKeeperCount { get; private set; }

    public byte LastAddedPlayerRating { get; private set; }

    /// <summary>The count for a status; null for one that is not counted.</summary>
    public ClubSquadStatusTypeProfile? GetTypeProfile(ePlayerSquadStatus status) =>
        status switch
        {
            ePlayerSquadStatus.KeyPlayer => KeyPlayerProfile,
            ePlayerSquadStatus.FirstTeam => FirstTeamPlayerProfile,
            ePlayerSquadStatus.Rotation => RotationPlayerProfile,
            _ => null,
        };

    public void AddPlayer(PlayerData player, ePlayerSquadStatus status)
    {
        PlayerSquadStatus[player.Id] = status;
        GetTypeProfile(status)?.AddPlayer(player.RatingQuick);
        if (player.IsGoalKeeper)
            GoalKeeperCount++;
        LastAddedPlayerRating = player.RatingQuick;
    }
}
