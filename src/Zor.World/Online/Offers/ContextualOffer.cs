namespace Zor.World;

/// <summary>What the shop or the club has for a user in his place.</summary>
public enum ContextualOffer
{
    /// <summary>The next week costs more than the club has.</summary>
    LowCashHighOutgoings,

    /// <summary>There are credits for a badge and kits that the user's own club could wear.</summary>
    CaCHighCredits,

    /// <summary>A facility could grow, and nobody builds.</summary>
    HighCashLowFacilities,

    /// <summary>Somebody in the spotlight is much better than the weakest of the best fifteen.</summary>
    HighCreditsLowTeamRating,
}
