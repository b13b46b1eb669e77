/*
 * Accepts a club's purchases, sales and period ends without recording them, so the order of calls
 * does not matter.
 */
namespace Zor.World;

/// <summary>What a club has bought and sold.</summary>
[Pending("The transfer market: no account is kept of it.")]
public sealed class TransferTransactionsManager
{
    public void IncomingPlayerAction(PlayerData playerData, int amount)
    {
    }

    public void OutgoingPlayerAction(PlayerData playerData, int amount)
    {
    }

    public void PeriodEnded(Club club)
    {
    }
}
