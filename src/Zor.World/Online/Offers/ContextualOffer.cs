namespace Zor.World;

/// <summary>Offers of the shop or the club that suit the user's present situation.</summary>
public enum ContextualOffer
{
    /// <summary>The next week costs more than the club has.</summary>
    LowCashHighOutgoings,

    /// <summary>The user has enough credits for a badge and kits for his own club.</summary>
    CaCHighCredits,

    /// <summary>The club can pay for a better facility, and nothing is being built.</summary>
    HighCashLowFacilities,

    /// <summary>The shop's spotlight has a player who is much better than the weakest of the club's best fifteen.</summary>
    HighCreditsLowTeamRating,
}
