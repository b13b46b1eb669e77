/*
 * Turns a player's place in his squad, and from place 13 on also his age, into a status.
 * InitNewGame writes the statuses of all clubs, while later refreshes go through RefreshClub.
 * Statuses and the projection for newcomers share OfPlace, so a changed limit affects both.
 */
namespace Zor.World;

/// <summary>Decides who counts how much in a squad.</summary>
[Pending("Squad statuses: a player's place by rating alone decides, not his position, his age or his promise.")]
public sealed class SquadStatusManager
{
    /// <summary>
    /// Has to match the upper limit of Rotation: with 15 here, youths at places 13 and 14 would
    /// become Backup.
    /// </summary>
    private const int FirstPlaceOfYouth = 13;

    /// <summary>The user finds nobody at his club who is not needed.</summary>
    public void InitNewGame()
    {
        // Here the user's own squad gets real statuses too; RefreshClub later changes only what
        // those players expect.
        var game = Game.GetInstance();
        foreach (var club in game.g_ClubData.Values)
            foreach (var (player, status) in Statuses(club))
                player.SquadStatus = club.ID == game.g_startClubID && status == ePlayerSquadStatus.NotNeeded ? ePlayerSquadStatus.Backup : status;
    }

    public void RefreshAllClubs()
    {
        foreach (var club in Game.GetInstance().g_ClubData.Values)
            RefreshClub(club.ID);
    }

    /// <summary>The user decides himself about his players; for them it is what they expect.</summary>
    public void RefreshClub(short clubId)
    {
        if (Game.clubData(clubId) is not { } club)
            return;
        foreach (var (player, status) in Statuses(club))
        {
            // In the user's club, a player who is banned from transfers or has no status info
            // keeps his former expectation.
            if (!club.IsUserManaged)
                player.SquadStatus = status;
            else if (!player.IsTransferBanned && player.FindStatusInfo() is { } info)
                info.ExpectedSquadStatus = status;
        }
    }

    public void RefreshAfterTransfer(short clubToID, short clubFromID)
    {
        RefreshClub(clubToID);
        RefreshClub(clubFromID);
    }

    /// <summary>The status that a newcomer would have there.</summary>
    public ePlayerSquadStatus GetProjectedSquadStatusWithinClubForNewPlayer(short clubId, PlayerData player) => OfPlace(
        Game.clubData(clubId)!.squad.playerData.Count(other => other.RatingQuick >= player.RatingQuick),
        player.Age);

    private static List<(PlayerData Player, ePlayerSquadStatus Status)> Statuses(Club club)
    {
        var squad = club.squad.playerData;
        squad.Reverse();
        return squad.Select((player, place) => (player, OfPlace(place, player.Age))).ToList();
    }

    /// <summary>
    /// The arms are tried in order, and places count from 0. A youth at place 5 is FirstTeam like
    /// anybody else, but at place 30 he is a Youngster, because his arm comes before those for
    /// Backup and NotNeeded. A newcomer's place is the number of players rated at least as high:
    /// three of them give place 3, so FirstTeam.
    /// </summary>
    private static ePlayerSquadStatus OfPlace(int place, int age) => place switch
    {
        < 3 => ePlayerSquadStatus.KeyPlayer,
        < 7 => ePlayerSquadStatus.FirstTeam,
        < 13 => ePlayerSquadStatus.Rotation,
        >= FirstPlaceOfYouth when age <= PlayerData.YouthPlayerMaxAge => ePlayerSquadStatus.Youngster,
        < 22 => ePlayerSquadStatus.Backup,
        _ => ePlayerSquadStatus.NotNeeded,
    };
}
