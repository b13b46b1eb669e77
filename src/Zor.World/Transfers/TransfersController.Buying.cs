namespace Zor.World;

/// <remarks>How clubs that the user does not manage buy.</remarks>
public partial class TransfersController
{
    /// <summary>While the user has fewer players, other clubs pass over those that he has put up for sale.</summary>
    public const int SquadOfUserThatSells = 25;

    private const int MostBidsToUser = 5;
    private const byte Star = 90;

    /// <summary>Whether clubs may bid for the user's players: not if he has many bids already or his squad is small.</summary>
    public bool ManagedClubCanReceiveBid =>
        TransferBidManager.BidsForManagedPlayersThisTurn <= MostBidsToUser
        && Game.CurrentUserClub is { } user
        && user.Club.squad.Count >= SquadOfUserThatSells;

    public void BidForManagedPlayer() => TransferBidManager.BidsForManagedPlayersThisTurn++;

    public static bool WillBuyFromAssociation(int assocId, int partnerAssocId) =>
        assocId == partnerAssocId || Game.GetInstance().g_CountryData[assocId].WillBuyFromAssociation(partnerAssocId);

    /// <summary>Buys a player for a club that needs one at once.</summary>
    /// <returns>The player's id, 0 for nobody.</returns>
    public int TryBuyAPlayer(Club biddingClubData, PlayerPosition playerPosition)
    {
        SellingClubs.BuildList(biddingClubData.League);
        biddingClubData.profile.CalculateRequiredRatingBands(biddingClubData);
        return FindAndBidForSuitablePlayer(biddingClubData, playerPosition);
    }

    /// <summary>Clubs of the countries in this career that may buy from a club, and whose average rating is high enough.</summary>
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
        // The list is copied: a transfer may let the selling club search for a replacement, which fills the same list.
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
        // These tests come first, since it takes longest to work out his price.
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
        // His price can be above his value, so it is compared with the budget again.
        if (deal.Amount > club.FreeTransferBudget || !player.EarnsEnoughAt(club) || !deal.CompletePossibleUndisclosedDeal(true))
            return false;
        if (deal.ClubBidToData is { WillSellPlayers: false } seller)
            SellingClubs.RemoveClub(seller.ID);
        return true;
    }

    /// <summary>
    /// Whether the player's club has already played today. A club that is short of players before its own match must not get him then.
    /// </summary>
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
