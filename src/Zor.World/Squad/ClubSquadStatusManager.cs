namespace Zor.World;

/// <summary>
/// Works out the squad status of every player of a club, by rating, by the strongest eleven, and for young players by potential.
/// </summary>
public sealed class ClubSquadStatusManager
{
    /// <summary>The highest age at which a player can have a youngster's status.</summary>
    public const int MaxAgeForYouthPlayerStatus = 22;

    private const int MinSquadGoalKeepers = 3;

    // The least and most players with each status. First team and rotation may exceed the most while the squad is smaller than the last
    // number.
    private static readonly (int Least, int Most, int SquadCap) KeyPlayers = (3, 4, 0),
        FirstTeam = (4, 5, 11),
        Rotation = (6, 8, 25),
        Squad = (22, 25, 0);

    private readonly Team strongestTeam = new();
    private bool hasStrongestTeam;
    private ClubSquadStatusProfile profile = new(0);

    /// <summary>The players, the best first. Those before <see cref="next"/> have a status already.</summary>
    private List<PlayerData> players = [];

    private int next;

    public ClubSquadStatusProfile CalculateAllPlayerSquadStatusesForClub(short clubID)
    {
        var club = Game.GetInstance().g_ClubData[clubID];
        players = club.squad.playerData;
        players.Reverse();
        next = 0;
        hasStrongestTeam = strongestTeam.PickBestTeamIgnoreAvailability(club);
        profile = new ClubSquadStatusProfile(players.Count);
        while (next < players.Count && QualifiesForStatus(players[next], ePlayerSquadStatus.KeyPlayer, KeyPlayers))
            profile.AddPlayer(players[next++], ePlayerSquadStatus.KeyPlayer);
        SetFirstTeamPlayers();
        SetRotationPlayers();
        SetBackUpPlayers();
        foreach (var player in Waiting().ToList())
            profile.AddPlayer(
                player,
                player.Age <= MaxAgeForYouthPlayerStatus ? Young(player)
                    : player.IsGoalKeeper && profile.GoalKeeperCount < MinSquadGoalKeepers ? ePlayerSquadStatus.Backup
                    : ePlayerSquadStatus.NotNeeded
            );
        return profile;
    }

    /// <summary>The status that a new player would get at a club with its present squad.</summary>
    public ePlayerSquadStatus GetProjectedSquadStatusForNewPlayer(short clubID, PlayerData playerData)
    {
        var squad = CalculateAllPlayerSquadStatusesForClub(clubID);
        int rating = playerData.RatingQuick;
        return rating >= squad.KeyPlayerProfile.MinRating ? ePlayerSquadStatus.KeyPlayer
            : rating >= squad.FirstTeamPlayerProfile.MinRating ? ePlayerSquadStatus.FirstTeam
            : rating >= squad.RotationPlayerProfile.MinRating ? ePlayerSquadStatus.Rotation
            : playerData.Age > MaxAgeForYouthPlayerStatus ? ePlayerSquadStatus.Backup
            : Young(playerData);
    }

    private void SetFirstTeamPlayers()
    {
        if (!hasStrongestTeam)
        {
            while (next < players.Count && QualifiesForStatus(players[next], ePlayerSquadStatus.FirstTeam, FirstTeam))
                profile.AddPlayer(players[next++], ePlayerSquadStatus.FirstTeam);
            return;
        }
        // Substitutes are skipped here and get a lower status later.
        foreach (var player in players.Skip(next).Where(player => Array.IndexOf(strongestTeam.lineup, player.Id) < Team.Starters))
        {
            if (!QualifiesForStatus(player, ePlayerSquadStatus.FirstTeam, FirstTeam))
                break;
            profile.AddPlayer(player, ePlayerSquadStatus.FirstTeam);
        }
        if (profile.GoalKeeperCount == 0)
            profile.AddPlayer(Game.playerData(strongestTeam.lineup[0]), ePlayerSquadStatus.FirstTeam);
    }

    private void SetRotationPlayers()
    {
        if (hasStrongestTeam)
            foreach (int id in strongestTeam.lineup.Take(Team.Starters).Where(id => !profile.PlayerSquadStatus.ContainsKey(id)))
                SetRotationPlayer(Game.playerData(id));
        while (NextWaiting() is { } player && QualifiesForStatus(player, ePlayerSquadStatus.Rotation, Rotation))
            SetRotationPlayer(player);
    }

    private void SetRotationPlayer(PlayerData player) =>
        profile.AddPlayer(player, player.IsGoalKeeper ? ePlayerSquadStatus.Backup : ePlayerSquadStatus.Rotation);

    private void SetBackUpPlayers()
    {
        while (
            NextWaiting() is { } player
            && (profile.SquadCount < Squad.Least || profile.SquadCount < Squad.Most && player.RatingQuick == profile.LastAddedPlayerRating)
        )
            profile.AddPlayer(player, player.Age > MaxAgeForYouthPlayerStatus ? ePlayerSquadStatus.Backup : Young(player));
    }

    private ePlayerSquadStatus Young(PlayerData player) =>
        player.SupposedPotential >= profile.FirstTeamPlayerProfile.MinRating
            ? ePlayerSquadStatus.HotProspect
            : ePlayerSquadStatus.Youngster;

    /// <summary>
    /// Whether a player gets the status: there is a place left, or he is as good as the weakest player who has it and the limits allow one
    /// more.
    /// </summary>
    private bool QualifiesForStatus(PlayerData player, ePlayerSquadStatus status, (int Least, int Most, int SquadCap) room)
    {
        var holders = profile.GetTypeProfile(status)!;
        return holders.Count < room.Least
            || (holders.Count < room.Most || profile.SquadCount < room.SquadCap) && player.RatingQuick == holders.MinRating;
    }

    private IEnumerable<PlayerData> Waiting() => players.Skip(next).Where(player => !profile.PlayerSquadStatus.ContainsKey(player.Id));

    private PlayerData? NextWaiting()
    {
        while (next < players.Count && profile.PlayerSquadStatus.ContainsKey(players[next].Id))
            next++;
        return next < players.Count ? players[next] : null;
    }
}
