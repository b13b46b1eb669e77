namespace Zor.World;

/// <summary>The week's moves on the market.</summary>
[Pending("The transfer market: there is nothing to count.")]
public sealed class TransferTransactions
{
    public void Update()
    {
    }
}
