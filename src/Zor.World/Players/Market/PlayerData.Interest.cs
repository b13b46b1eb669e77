namespace Zor.World;

public partial class PlayerData
{
    /// <summary>Clubs that the user does not manage and that would buy him.</summary>
    public List<Club> GetInterestedUnmanagedClubsForPlayer(short playerClubId, List<short>? partnerClubs)
    {
        if (IsTransferBanned)
            return [];
        var wish = new TierWish(this);
        var candidates = CandidatesNear(
            partnerClubs ?? Association.GetClubList(AssociationID),
            WillMoveOverseas,
            5,
            Math.Max(HighestTierAbroad, (int)(ClubData?.transferTier ?? 0))
        );
        return candidates.FindAll(club =>
            club.ID != ClubId
            && !club.IsUserManaged
            && club.transferTier > 0
            && wish.Fits(Market.TransferTierList.Tier(club.transferTier))
            && !Market.TransferBidManager.HasUnprocessedBidFromClub(Id, club.ID)
        );
    }

    /// <summary>
    /// Clubs that the user does not manage and that would borrow him, in random order. Only clubs with matches can give him any.
    /// </summary>
    public List<Club> GetInterestedUnmanagedClubsLoanPlayer(short playerClubId, List<short>? partnerClubs)
    {
        if (IsRetiring || IsOnLoan || Game.GetInstance().CurrentDate.Date < WantedOnLoanFrom)
            return [];
        var owner = Game.clubData(playerClubId)!;
        var wish = new TierWish(this);
        var candidates = CandidatesNear(
            partnerClubs ?? Association.GetClubList(owner.AssociationID),
            OverseasMoveAppropriate(owner),
            3,
            HighestTierAbroad
        );
        var interested = candidates.FindAll(club =>
            !club.IsUserManaged
            && club.IsClubPlayable
            && club.transferTier > 0
            && wish.FitsOnLoan(Market.TransferTierList.Tier(club.transferTier))
            && !Market.LoanManager.HasMadeLoanBid(Id, club.ID)
        );
        interested.Shuffle();
        return interested;
    }

    /// <summary>The given clubs. For a player who would go abroad, clubs all over the world are added, and mostly replace them.</summary>
    private static List<Club> CandidatesNear(List<short> clubs, bool goesAbroad, int draw, int tier)
    {
        var candidates = new List<short>(clubs);
        if (goesAbroad)
        {
            if (Game.GetInstance().Random.GetRand(draw) < (draw + 1) / 2)
                candidates.Clear();
            candidates.AddRange(ClubList.GetAllClubsTransferTier(tier));
        }
        return candidates.ConvertAll(id => Game.clubData(id)!);
    }
}
