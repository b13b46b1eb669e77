namespace Zor.World;

/// <remarks>Bids of other clubs for the user's players.</remarks>
public partial class TransferListManager
{
    private const int ManagedClubMaximumBidsPerRun = 6;
    private const int ManagedClubChanceBidsPerRun = 6;
    private const int MostTries = 6;
    private const int PartnerStops = 24;

    /// <summary>By how many points a player may be weaker than the average of a club that bids for him.</summary>
    private const int MostBelowSide = 10;

    private static RNG Random => Game.GetInstance().Random;

    /// <summary>True with a chance of one in seven.</summary>
    private static bool IsDrawn => Random.GetRand(0, ManagedClubChanceBidsPerRun) == 2;

    /// <summary>Lets clubs bid for the user's players. Runs every day.</summary>
    public void ProcessManagedClubTransferListedPlayers()
    {
        if (Market.ManagedClubCanReceiveBid)
            OfferListedPlayers();
        // While the user has no club there is no squad.
        if (IsDrawn && Game.CurrentUserClubData is { squad.Count: > 0 })
            MakeBidForUnmanagedClubNonListedPlayer();
        if (IsDrawn)
            Market.LoanManager.BidForUnmanagedClubListedPlayers();
    }

    private void OfferListedPlayers()
    {
        foreach (int id in TransferList.List.ToArray())
        {
            if (Game.playerData(id).IsFreeAgent)
            {
                Debug.Assert(false, "Player is a free agent");
                RemovePlayerFromTransferList(id);
                return;
            }
            if (IsDrawn)
                ConsiderMakingBidForPlayer(id);
            if (Market.TransferBidManager.BidsForManagedPlayersThisTurn >= ManagedClubMaximumBidsPerRun)
                return;
        }
    }

    /// <summary>Lets clubs bid that want the player. If there are none, some clubs from leagues that buy in his league may try.</summary>
    private static void ConsiderMakingBidForPlayer(int playerId)
    {
        var player = Game.playerData(playerId);
        var bids = Market.TransferBidManager;
        if (player.IsInjured || bids.HasUnprocessedBid(playerId))
            return;
        var interested = InterestedIn(player, false);
        if (interested.Count > 0)
        {
            bids.FindClubToBidForPlay(player, interested, Random.GetRand(MostTries));
            return;
        }
        var partners = TransfersController.PartnerClubs(Game.GetCurrentUserClubID(), RatingBandingGroup.MinAverageRating(player));
        partners.RemoveAll(club => Game.clubData(club)!.AverageRating > player.RatingQuick + MostBelowSide);
        partners.Shuffle();
        foreach (short club in partners)
            if (bids.TryBidForPlayer(playerId, club) && Random.GetRand(100) <= PartnerStops)
                return;
    }

    /// <summary>Lets a club bid for a player who is not for sale. Only clubs that could sign him now do so.</summary>
    private static void MakeBidForUnmanagedClubNonListedPlayer()
    {
        var squad = Game.CurrentUserClubData!.squad;
        var player = Game.playerData(squad.players[Random.GetRand(squad.Count)]);
        if (player.IsBidable && InterestedIn(player, true).FindAll(club => club.IsTransferWindowOpen) is { Count: > 0 } interested)
            Market.TransferBidManager.FindClubToBidForPlay(player, interested, 1);
    }

    private static List<Club> InterestedIn(PlayerData player, bool runConcernChecks)
    {
        var interested = new InterestedUnmanagedClubsForPlayer();
        interested.Process(player, 0, runConcernChecks, null);
        return interested.ClubsInterested;
    }
}
