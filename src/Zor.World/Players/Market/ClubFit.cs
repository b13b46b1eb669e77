namespace Zor.World;

/// <summary>How well a club that bids for a player suits him.</summary>
public static class ClubFit
{
    private const int TalksToClub = PlayerData.PlayerTalkToClubRequiredScore;
    private const int GoesOnLoan = PlayerData.PlayerAcceptLoanScore;
    private const int HighestDesiredRating = 93;
    private const int FirstConcession = 1;
    private const int LastConcession = 5;
    private const int DaysOfPatience = 14;
    private const int MostAboveLowerClub = 1;
    private const int MostBelowDesired = 2;
    private const int MostAboveFreeAgentsClub = 5;

    /// <summary>
    /// How well the club suits the player: 45 when he would talk about a transfer, 40 when he would only go there on loan, else 0.
    /// </summary>
    public static int Score(PlayerData player, short biddingClubID)
    {
        var bidder = Game.clubData(biddingClubID)!;
        int rating = player.RatingQuick;
        int bidderRating = bidder.AverageRating;
        if (player.IsFreeAgent)
            return bidderRating > rating - MostAboveFreeAgentsClub ? TalksToClub : 0;
        var owner = Game.clubData(player.ParentClubId)!;
        int ownerRating = owner.AverageRating;
        bool fits =
            bidder.transferTier <= owner.transferTier
            || bidderRating >= ownerRating
            || bidder.transferTier == owner.transferTier + 1 && (player.SquadStatus != ePlayerSquadStatus.KeyPlayer || player.Age >= 30)
            || MaximumSkill(bidder) >= (IsGrowing(player) ? player.SupposedPotential : rating)
            || bidderRating > ownerRating - 3 && WantsMoreThanHisClubGives(player)
            || !IsTalentOfHisClub(player, ownerRating)
                && (
                    bidderRating >= ownerRating - 6 && RanksAtMost(player, ePlayerSquadStatus.Rotation)
                    || bidderRating >= ownerRating - 9 && RanksAtMost(player, ePlayerSquadStatus.Backup)
                )
            || rating <= bidderRating && owner.IsUserManaged;
        // The user decides himself how far down and how far away he looks.
        bool comes = bidder.IsUserManaged || IsWorthTheWay(player, bidder) && !GoesDown(player, bidder);
        return fits && comes ? TalksToClub
            : bidderRating > ownerRating - 5 || MaximumSkill(bidder) >= rating ? GoesOnLoan
            : 0;
    }

    /// <summary>
    /// Whether a move would take a player from a better first division to a lower division, although he is too good for the new club. He
    /// only does that for the user.
    /// </summary>
    public static bool GoesDown(PlayerData player, Club club) =>
        !club.IsUserManaged
        && !club.League.IsTopDivision
        && player.RatingQuick > club.AverageRating + MostAboveLowerClub
        && Game.clubData(player.ParentClubId) is { League.IsTopDivision: true } owner
        && LeagueData.GetRatingQuick(owner.LeagueID) > LeagueData.GetRatingQuick(club.LeagueID);

    /// <summary>By how many points a club is better than the one that he hopes for; below 0 it is worse.</summary>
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

    /// <summary>
    /// Whether he would join a club. It may be a little worse than he hopes for, and worse still if the user's reputation attracts him.
    /// </summary>
    public static bool IsWilling(PlayerData player, short clubID) =>
        AboveDesired(player, clubID) > -MostBelowDesired - PointsOfName(Game.clubData(clubID)!) && Score(player, clubID) >= TalksToClub;

    /// <summary>By how many points better players come to the club because of the user's reputation.</summary>
    public static int PointsOfName(Club club) =>
        club.IsUserManaged && UserManagerProfileController.UserHasTrait(ManagerTraitArea.TopTalent)
            ? ManagerTraitData.TopTalentRatings[UserManagerProfileController.GetCurrentTraitLevel(ManagerTraitArea.TopTalent)]
            : 0;

    /// <summary>
    /// Whether a player without a club joins one that the user does not manage. At first he waits for a good offer, then he accepts a club
    /// that is worse by one point more every other week, and at last any.
    /// </summary>
    public static bool Joins(PlayerData player, Club club)
    {
        var since = TransfersController.GetInstance().UnattachedPlayerManager.FreeSince(player.Id);
        int concession = FirstConcession + (int)(Game.GetInstance().CurrentDate - since).TotalDays / DaysOfPatience;
        return concession >= LastConcession
            || Math.Min((int)player.RatingQuick, HighestDesiredRating) - club.AverageRating < concession && IsWorthTheWay(player, club);
    }

    /// <inheritdoc cref="SoughtPlayer.IsThinkableFor"/>
    public static bool IsThinkable(PlayerData player, Club club) => new SoughtPlayer(player).IsThinkableFor(club);

    /// <inheritdoc cref="SoughtPlayer.IsWorthTheWay(Club)"/>
    private static bool IsWorthTheWay(PlayerData player, Club club) => new SoughtPlayer(player).IsWorthTheWay(club);

    private static int MaximumSkill(Club club) =>
        TransfersController.GetInstance().TransferTierList.Tier(club.transferTier).MaximumSkill + PointsOfName(club);

    private static bool WantsMoreThanHisClubGives(PlayerData player) =>
        player.TransferWantedReason is not (ePlayerWantsTransferReason.Null or ePlayerWantsTransferReason.BiggerClub);

    /// <summary>Whether the player still develops: then his potential decides which clubs suit him.</summary>
    private static bool IsGrowing(PlayerData player) => !player.ReachedPotential && player.Age < 24;

    private static bool IsTalentOfHisClub(PlayerData player, int clubRating) =>
        IsGrowing(player) && player.SupposedPotential >= clubRating - 1;

    private static bool RanksAtMost(PlayerData player, ePlayerSquadStatus status) =>
        PlayerSquadStatus.Compare(player.SquadStatus, status) <= 0;
}
