namespace Zor.World;

/// <summary>Who counts how much in a squad.</summary>
public sealed class ClubSquadStatusProfile(int players)
{
    public OrderedDictionary<int, ePlayerSquadStatus> PlayerSquadStatus { get; } = new(players);

    public ClubSquadStatusTypeProfile KeyPlayerProfile { get; } = new();

    public ClubSquadStatusTypeProfile FirstTeamPlayerProfile { get; } = new();

    public ClubSquadStatusTypeProfile RotationPlayerProfile { get; } = new();

    public int SquadCount => PlayerSquadStatus.Count;

    public int GoalKeeperCount { get; private set; }

    public byte LastAddedPlayerRating { get; private set; }

    /// <summary>Null for a status of which no count is kept.</summary>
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
