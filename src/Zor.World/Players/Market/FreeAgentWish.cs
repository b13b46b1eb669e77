namespace Zor.World;

/// <summary>Why a player without a club does not join one.</summary>
public enum FreeAgentWish
{
    None,

    /// <summary>He waits for something better, and will accept in a few weeks if it does not come.</summary>
    BetterOffer,

    BetterClub,

    /// <summary>He would have to move far away for a wage that he cannot live on.</summary>
    LivingWage,
}
