namespace Zor.World;

/// <summary>Decides when the statuses of a squad are worked out anew. At the user's club they are only what players expect: he has agreed others with them.</summary>
public sealed class SquadStatusManager
{
    private readonly ClubSquadStatusManager clubStatusManager = new();

    private static IEnumerable<short> LeagueClubs => Game.GetInstance().g_LeagueData.Values.SelectMany(league => league.ClubIDs);

    public void InitNewGame()
    {
        foreach (short club in LeagueClubs)
        {
            SetSquadStatusesForClubPlayers(club, true);
            Game.clubData(club)!.PopulateTransferList();
        }
    }

    /// <param name="initNewGame">The user finds nobody at his first club who is not needed.</param>
    public void SetSquadStatusesForClubPlayers(short clubID, bool initNewGame)
    {
        bool isStartClub = initNewGame && clubID == Game.GetInstance().g_startClubID;
        foreach (var (id, status) in clubStatusManager.CalculateAllPlayerSquadStatusesForClub(clubID).PlayerSquadStatus)
            Game.playerData(id).SquadStatus = isStartClub ? AtLeastBackup(status) : status;
    }

    public void RefreshAllClubs()
    {
        foreach (short club in LeagueClubs)
            RefreshClub(club);
    }

    /// <summary>Nothing happens for a free agent's club, 0.</summary>
    public void RefreshClub(short clubID)
    {
        if (Game.clubData(clubID) is not { } club)
            return;
        if (Game.IsUserClub(clubID))
        {
            SetExpectedSquadStatusesForManagedClub();
        }
        else
        {
            SetSquadStatusesForClubPlayers(clubID, false);
            club.PopulateTransferList();
        }
        PlayerConcernsScheduler.Instance.AddToPriorityQueue(ConcernType.SquadStatus, clubID);
    }

    public void RefreshAfterTransfer(short clubToID, short clubFromID)
    {
        RefreshClub(clubToID);
        RefreshClub(clubFromID);
    }

    /// <summary>Whoever has just come goes on expecting what he was promised. Who is back from a loan has been told nothing, and takes up what he deserves.</summary>
    public void SetExpectedSquadStatusesForManagedClub()
    {
        foreach (
            var (id, status) in clubStatusManager.CalculateAllPlayerSquadStatusesForClub(Game.GetCurrentUserClubID()).PlayerSquadStatus
        )
        {
            var player = Game.playerData(id);
            if (player.SquadStatus == ePlayerSquadStatus.None)
                player.AgreeContractSquadStatus(AtLeastBackup(status));
            if (!player.IsTransferBanned && player.FindStatusInfo() is { } info)
                info.ExpectedSquadStatus = status;
        }
    }

    /// <summary>The status that a newcomer would have there.</summary>
    public ePlayerSquadStatus GetProjectedSquadStatusWithinClubForNewPlayer(short clubID, PlayerData transferPlayerData) =>
        clubStatusManager.GetProjectedSquadStatusForNewPlayer(clubID, transferPlayerData);

    /// <summary>Only the user tells a player of his that nobody needs him.</summary>
    private static ePlayerSquadStatus AtLeastBackup(ePlayerSquadStatus status) =>
        status == ePlayerSquadStatus.NotNeeded ? ePlayerSquadStatus.Backup : status;
}
