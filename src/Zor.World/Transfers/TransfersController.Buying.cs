namespace Zor.World;

/// <remarks>How clubs that the user does not manage buy.</remarks>
public partial class TransfersController
{
    private const int MostBidsToUser = 5;
    private const int SquadOfUserThatSells = 25;
    private const byte Star = 90;

    /// <summary>The user is not overrun with bids, nor asked for players whom he needs.</summary>
    public bool ManagedClubCanReceiveBid =>
        TransferBidManager.BidsForManagedPlayersThisTurn <= MostBidsToUser
        && Game.CurrentUserClub is { } user
        && user.Club.squad.Count >= SquadOfUserThatSells;

    public void BidForManagedPlayer() => TransferBidManager.BidsForManagedPlayersThisTurn++;

    public static bool WillBuyFromAssociation(int assocId, int partnerAssocId) =>
        assocId == partnerAssocId || Game.GetInstance().g_CountryData[assocId].WillBuyFromAssociation(partnerAssocId);

    /// <summary>For a club that needs somebody now.</summary>
    /// <returns>The player's id, 0 for nobody.</returns>
    public int TryBuyAPlayer(Club biddingClubData, PlayerPosition playerPosition)
    {
        SellingClubs.BuildList(biddingClubData.League);
        biddingClubData.profile.CalculateRequiredRatingBands(biddingClubData);
        return FindAndBidForSuitablePlayer(biddingClubData, playerPosition);
    }

    /// <summary>Clubs of the chosen countries, at least as good as asked for, that may buy from a club.</summary>
    public static List<short> PartnerClubs(short clubId, int minAverageRating)
    {
        var game = Game.GetInstance();
        short league = Game.clubData(clubId)!.LeagueID;
        return game
            .ChosenCountries.Where(id => WillBuyFromAssociation(Home.ID, id) && game.g_association[id].IsTransferWindowOpen)
            .SelectMany(Association.GetAllLeagues)
            .SelectMany(buyers => buyers.AddValidTransferPartnerClubs(minAverageRating, league, clubId))
            .ToList();
    }

    private int FindAndBidForSuitablePlayer(Club club, PlayerPosition playerPosition)
    {
        int freeAgent = UnattachedPlayerManager.TrySignPlayer(club, playerPosition);
        if (freeAgent != 0)
            return freeAgent;
        PlayersSuitableForClub.CreateTransferTargetListForClub(club, SellingClubs.ClubIdList);
        // A deal may make the seller look for a replacement at once, in the same list.
        foreach (int id in PlayersSuitableForClub.SuitablePlayerIds.ToArray())
            if (
                Game.playerData(id) is var player
                && (player.Position & (int)playerPosition) != 0
                && ConsiderMakingBidForPlayer(player, club)
            )
                return id;
        return 0;
    }

    private bool ConsiderMakingBidForPlayer(PlayerData player, Club club)
    {
        // His price takes the longest to find out.
        if (
            player.HasPlayedForClub(club.ID)
            || ClubFit.GoesDown(player, club)
            || !ClubFit.IsThinkable(player, club)
            || !club.CanBidForPlayer(player)
            || HasPlayedToday(player)
        )
            return false;
        Debug.Assert(!player.IsRetiring, "Nobody buys a man who retires");
        var deal = CreateTransferBidForPlayerFromClub(player, club);
        if (player.IsAtUserClub)
            return ConsiderMakingBidForManagedClubPlayer(deal);
        if (!club.TransferTierData.IsPlayerSuitableForClub(player, club) || !RefusedBidHistoryList.ShouldAllowBid(player.Id, deal.Amount))
            return false;
        if (player.CacheRating >= Star || player.IsOnShortList)
            return TransferBidManager.PlaceTransferBid(deal);
        // He may cost more than he is worth.
        if (deal.Amount > club.FreeTransferBudget || !player.EarnsEnoughAt(club) || !deal.CompletePossibleUndisclosedDeal(true))
            return false;
        if (deal.ClubBidToData is { WillSellPlayers: false } seller)
            SellingClubs.RemoveClub(seller.ID);
        return true;
    }

    /// <summary>A club that lacks a man at the hour of its match must not get one who has been on another pitch at that hour.</summary>
    private static bool HasPlayedToday(PlayerData player) =>
        Today.Hour > Game.TransfersProcessedHourOfDay
        && player.HasClub
        && Game.GetInstance().g_season.Schedule.MatchesAround(player.ClubId, Today, 0).Any(match => match.IsPlayed);

    private TransferPlayer CreateTransferBidForPlayerFromClub(PlayerData player, Club club)
    {
        var contract = new PlayerContract();
        contract.Generate(player, club, 2);
        var bid = new TransferBase
        {
            Type =
                IsFreeAgent(player.Id) ? eType.FreeAgent
                : player.Status == ePlayerStatus.RESPAWNED ? eType.Respawn
                : eType.Transfer,
            PlayerId = player.Id,
            ClubBidFromId = club.ID,
            ClubBidToId = player.ClubId,
            Amount = RoundedBidAmount(player.RequiredTransferBidAmount(true)),
        };
        return new TransferPlayer(bid, new ContractInfo { Wage = contract.Wage, ExpiryDate = contract.ExpiryDate });
    }

    private bool ConsiderMakingBidForManagedClubPlayer(TransferPlayer deal)
    {
        if (!ManagedClubCanReceiveBid)
            return false;
        TransferBidManager.PlaceTransferBid(deal);
        return true;
    }
}
