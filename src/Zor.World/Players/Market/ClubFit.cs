namespace Zor.World;

/// <summary>How well a club that bids for a player fits his standing.</summary>
public static class ClubFit
{
    private const int TalksToClub = PlayerData.PlayerTalkToClubRequiredScore;
    private const int GoesOnLoan = PlayerData.PlayerAcceptLoanScore;
    private const int HighestDesiredRating = 93;

    /// <summary>45 when he talks to the club, 40 when he would go there on loan, else 0.</summary>
    public static int Score(PlayerData player, short biddingClubID)
    {
        var bidder = Game.clubData(biddingClubID)!;
        int rating = player.RatingQuick;
        int bidderRating = bidder.AverageRating;
        if (player.IsFreeAgent)
            return bidderRating > rating - 5 ? TalksToClub : 0;
        var owner = Game.clubData(player.ParentClubId)!;
        int ownerRating = owner.AverageRating;
        bool fits =
            bidder.transferTier <= owner.transferTier
            || bidderRating >= ownerRating
            || bidder.transferTier == owner.transferTier + 1 && (player.SquadStatus != ePlayerSquadStatus.KeyPlayer || player.Age >= 30)
            || MaximumSkill(bidder) >= rating
            || bidderRating > ownerRating - 3 && WantsMoreThanHisClubGives(player)
            || !IsTalentOfHisClub(player, ownerRating)
                && (
                    bidderRating >= ownerRating - 6 && RanksAtMost(player, ePlayerSquadStatus.Rotation)
                    || bidderRating >= ownerRating - 9 && RanksAtMost(player, ePlayerSquadStatus.Backup)
                )
            || rating <= bidderRating && owner.IsUserManaged;
        return fits ? TalksToClub
            : bidderRating > ownerRating - 5 ? GoesOnLoan
            : 0;
    }

    /// <summary>By how much a club is better than the one that he dreams of; below 0 it is worse.</summary>
    public static float AboveDesired(PlayerData player, short clubID)
    {
        float clubRating = Game.clubData(clubID)!.AverageRatingPrecise;
        int desired =
            player.InDecline ? player.RatingQuick - 3
            : clubRating > player.RatingQuick ? player.RatingQuick
            : player.SupposedPotential;
        desired = Math.Min(desired, HighestDesiredRating);
        desired += player.Ambition switch
        {
            AttributeDiscreteValue.Low => -3,
            AttributeDiscreteValue.Medium => -1,
            _ => 1,
        };
        desired -= (int)player.Loyalty;
        return clubRating >= HighestDesiredRating && clubRating < desired ? 0 : clubRating - desired;
    }

    private static int MaximumSkill(Club club) =>
        TransfersController.GetInstance().TransferTierList.Tier(club.transferTier).MaximumSkill
        + (
            club.IsUserManaged && UserManagerProfileController.UserHasTrait(ManagerTraitArea.TopTalent)
                ? ManagerTraitData.TopTalentRatings[UserManagerProfileController.GetCurrentTraitLevel(ManagerTraitArea.TopTalent)]
                : 0
        );

    private static bool WantsMoreThanHisClubGives(PlayerData player) =>
        player.TransferWantedReason is not (ePlayerWantsTransferReason.Null or ePlayerWantsTransferReason.BiggerClub);

    private static bool IsTalentOfHisClub(PlayerData player, int clubRating) =>
        !player.ReachedPotential && player.SupposedPotential >= clubRating - 1 && player.Age < 24;

    private static bool RanksAtMost(PlayerData player, ePlayerSquadStatus status) =>
        PlayerSquadStatus.Compare(player.SquadStatus, status) <= 0;
}
