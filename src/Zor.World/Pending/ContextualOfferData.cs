namespace Zor.World;

/// <summary>Offers of the shop that fit what has just happened in a career.</summary>
[Pending("The shop's offers of the month: none is made.")]
public static class ContextualOfferData
{
    public static void TriggerOffer() { }
}
