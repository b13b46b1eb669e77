namespace Zor.World;

public partial class TransfersController
{
    /// <summary>The daily round: loans end, and once a month clubs that are short of players help themselves among those without a club.</summary>
    /// <returns>Whether the user has an offer to answer.</returns>
    public bool Process()
    {
        LoanManager.ReturnManager.Process();
        if (Game.GetInstance().CurrentDate is { DayOfWeek: DayOfWeek.Saturday, Day: <= 7 })
            foreach (var club in Game.GetInstance().g_ClubData.Values)
                club.SquadHealthCheck(null, false);
        return false;
    }

    /// <summary>Windows are closed, and have no last day.</summary>
    public bool ProcessLastDayOfTransferWindow() => false;

    public void SendMessages()
    {
    }

    /// <summary>Nobody bids before there is a market.</summary>
    public bool ManagedClubCanReceiveBid => false;

    /// <summary>Nobody sells before there is a market.</summary>
    public int TryBuyAPlayer(Club biddingClubData, PlayerPosition playerPosition) => 0;

    public void BidForManagedPlayer() => TransferBidManager.BidsForManagedPlayersThisTurn++;

    /// <summary>Nobody looks at the user's players before there is a market.</summary>
    public List<short> PartnerClubs(short clubId, int minAverageRating) => [];
}
