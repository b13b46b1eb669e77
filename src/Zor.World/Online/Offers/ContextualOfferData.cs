namespace Zor.World;

/// <summary>Offers that fit what has just happened in a career.</summary>
public static class ContextualOfferData
{
    private const int HighCreditThreshold = 1250,
        RatingGain = 5;

    /// <summary>Shows the user an offer in some months, drawn by chance.</summary>
    public static void TriggerOffer()
    {
        if (AccountChance.Now().Int(100) <= (OnlineServices.RemoteConfig?.ContextualOfferOccurrenceRate ?? 0))
            Shell.Current.ShowModal(GameModal.ContextualOffer);
    }

    /// <summary>The offers that suit the career now. It reads the world, so the calendar must not be running.</summary>
    public static List<ContextualOffer> GetEligibleOffers()
    {
        var offers = new List<ContextualOffer>();
        if (Game.CurrentUserClub == null)
            return offers;
        if (RecommendedCash != null)
            offers.Add(ContextualOffer.LowCashHighOutgoings);
        if (Game.GetInstance().IsCreateClubSave && CustomerDataController.HasEnoughCredits(HighCreditThreshold))
            offers.Add(ContextualOffer.CaCHighCredits);
        if (CanBuild())
            offers.Add(ContextualOffer.HighCashLowFacilities);
        if (CustomerDataController.HasEnoughCredits(HighCreditThreshold) && HasBetterPlayer())
            offers.Add(ContextualOffer.HighCreditsLowTeamRating);
        return offers;
    }

    /// <summary>The pack of money that covers the next week's costs; null when the club can pay them itself.</summary>
    public static string? RecommendedCash
    {
        get
        {
            var club = Game.GetInstance().CurrentManagedClub;
            double missing = new FinanceReport(null).OutgoingsDetail.WeeklyOutgoings - club.Balance;
            return missing > 0 ? CustomerDataController.CustomerDataHolder.Metadata.InGameItems.GetRecommendedCashProduct(missing) : null;
        }
    }

    /// <summary>Whether the club can pay for a better facility. A facility under construction ends the search.</summary>
    private static bool CanBuild()
    {
        double balance = Game.GetInstance().CurrentManagedClub.Balance;
        foreach (var facility in Enum.GetValues<Facility>())
        {
            if (Facilities.IsFacilityInProgress(facility))
                return false;
            if (Facilities.GetNextLevel(facility) is { } next && Facilities.GetNextLevelCost(facility, next.Level) <= balance)
                return true;
        }
        return false;
    }

    private static bool HasBetterPlayer()
    {
        int weakest = Game.CurrentUserClubData!.LowestRatedTop15Player?.GetRating() ?? byte.MaxValue;
        return SpotlightController
            .GetPlayers(SpotlightRow.Main)
            .Exists(player =>
                player.GetRating() >= weakest + RatingGain
                && CustomerDataController.HasEnoughCredits(SpotlightController.GetPlayerCost(player, discount: true))
            );
    }
}
