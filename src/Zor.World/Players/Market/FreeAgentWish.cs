namespace Zor.World;

/// <summary>What keeps a man without a club from joining one.</summary>
public enum FreeAgentWish
{
    None,

    /// <summary>He will be content with it if nobody better calls in the next weeks.</summary>
    BetterOffer,

    BetterClub,

    /// <summary>He would have to move for a wage on which he can't live.</summary>
    LivingWage,
}
