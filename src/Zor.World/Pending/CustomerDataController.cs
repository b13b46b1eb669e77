namespace Zor.World;

/// <summary>What the user's account holds.</summary>
[Pending("The account: nobody has credits, so nothing is offered for them.")]
public static class CustomerDataController
{
    public static int Credits { get; set; }

    public static bool HasEnoughCredits(int cost) => Credits >= cost;
}
