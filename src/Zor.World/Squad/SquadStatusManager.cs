namespace Zor.World;

/// <summary>
/// Decides when the statuses of a squad are worked out. For the user's players the results are only what they expect, since he has agreed
/// on their real statuses with them.
/// </summary>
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

    /// <param name="initNewGame">Whether a career begins. Then nobody at the user's club has the status of not being needed.</param>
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

    /// <summary>Works out the statuses of a club. Does nothing for 0, which stands for no club.</summary>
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

    /// <summary>
    /// Sets what the user's players expect. New signings keep expecting what they were promised. Players back from a loan have no status
    /// yet and get the one they deserve.
    /// </summary>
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

    /// <summary>The status that a new player would get at a club.</summary>
    public ePlayerSquadStatus GetProjectedSquadStatusWithinClubForNewPlayer(short clubID, PlayerData transferPlayerData) =>
        clubStatusManager.GetProjectedSquadStatusForNewPlayer(clubID, transferPlayerData);

    /// <summary>Only the user himself can tell one of his players that he is not needed.</summary>
    private static ePlayerSquadStatus AtLeastBackup(ePlayerSquadStatus status) =>
        status == ePlayerSquadStatus.NotNeeded ? ePlayerSquadStatus.Backup : status;
}
